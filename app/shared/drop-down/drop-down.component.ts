import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  contentChild,
  ElementRef,
  inject,
  input,
  linkedSignal,
  model,
  output,
  viewChild,
  type TemplateRef,
} from '@angular/core';
import { uniqueId } from '../unique-id';

/** A row to choose. */
export interface DropDownOption {
  text: string;
  selected?: boolean;
  disabled?: boolean;
}

/**
 * What the widgets share that choose from a panel: a text box, and under it, while `open`, the rows of `options` or else
 * the template `#panel` placed inside. An element with the attribute `fieldEnd` takes the place of the arrow at the end
 * of the box.
 */
@Component({
  selector: 'app-drop-down',
  imports: [NgTemplateOutlet],
  templateUrl: './drop-down.component.html',
  styleUrls: ['../widget.css', '../field.css', './drop-down.component.css', './options.css'],
  host: {
    '(document:click)': 'clickout($event)',
    '(keydown.escape)': 'escape($event)',
    '(focusout)': 'leave($event)',
  },
})
export class DropDownComponent {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly options = input<readonly DropDownOption[]>();
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly type = input('text');
  /** What is chosen. The box shows it unless the user types there to find something else. */
  readonly text = input.required<string>();
  readonly readonly = input(false);
  /** The first letter typed takes the place of what is chosen, which else would be all there is to find. */
  readonly typedAnew = input(false);
  readonly disabled = input(false);
  readonly invalid = input(false);
  /** The picture shown in place of the arrow. */
  readonly icon = input<string>();
  readonly open = model(false);

  readonly typed = output<string>();
  /** The user has gone elsewhere, and not only into the panel. */
  readonly left = output();
  /** The position of the chosen row. */
  readonly picked = output<number>();

  protected readonly panelId = uniqueId();
  protected readonly content = contentChild<TemplateRef<void>>('panel');
  protected readonly isShown = computed(() => this.open() && this.options()?.length !== 0);
  /** The row that the keys have reached. */
  protected readonly active = linkedSignal({
    source: () => this.isShown() && this.options(),
    computation: (options) => (options ? options.findIndex(({ selected }) => selected) : -1),
  });
  private readonly box = viewChild.required<ElementRef<HTMLInputElement>>('box');
  private readonly panel = viewChild<ElementRef<HTMLElement>>('panel');

  constructor() {
    afterRenderEffect((onCleanup) => {
      const panel = this.panel()?.nativeElement;
      if (panel) onCleanup(this.keepInSight(panel));
    });
    afterRenderEffect(() => {
      const row = this.panel()?.nativeElement.querySelector(`#${this.panelId}-${this.active()}`);
      row?.scrollIntoView({ block: 'nearest' });
    });
    // What was typed for a search that has ended stands only in the box itself.
    afterRenderEffect(() => {
      if (!this.open()) this.nativeInput.value = this.text();
    });
  }

  get nativeInput(): HTMLInputElement {
    return this.box().nativeElement;
  }

  /** A list opens at a tap on its box; a picker opens and closes, as its box is mostly read. */
  protected tapBox(): void {
    this.open.set(!!this.options() || !this.open());
    if (this.typedAnew()) this.nativeInput.select();
  }

  protected edit(text: string): void {
    if (this.options()) this.open.set(true);
    this.typed.emit(text);
  }

  /** The focus stays in the box while the keys move through the rows. */
  protected press(event: KeyboardEvent): void {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    const isChoice = event.key === 'Enter' || (event.key === ' ' && this.readonly());
    const rows = this.options() ?? [];
    if (!this.isShown() && (step || (isChoice && this.readonly()))) this.open.set(true);
    else if (step && rows.length > 0)
      this.active.update((row) => Math.max(0, Math.min(row + step, rows.length - 1)));
    else if (isChoice && rows[this.active()] && !rows[this.active()].disabled)
      this.picked.emit(this.active());
    else return;
    event.preventDefault();
    event.stopPropagation();
  }

  /** What closes at the key keeps it for itself. */
  protected escape(event: Event): void {
    if (this.isShown()) event.preventDefault();
    this.close();
  }

  protected leave({ relatedTarget }: FocusEvent): void {
    if (relatedTarget && !this.host.contains(relatedTarget as Node)) this.close();
  }

  /** Elements inside may be gone by now: the way that the tap took tells where it was. */
  protected clickout(event: Event): void {
    if (!event.composedPath().includes(this.host)) this.close();
  }

  private close(): void {
    if (!this.open()) return;
    this.open.set(false);
    this.left.emit();
  }

  /** Scrolls to the panel when it opens, and again when the keyboard has taken its room. */
  private keepInSight(panel: HTMLElement): () => void {
    const observer = new ResizeObserver(() => {
      // To the box too, where there is room for both. At once: a screen that scrolls as well would stop a smooth scroll.
      for (const part of [this.host, panel]) part.scrollIntoView({ block: 'nearest' });
    });
    observer.observe(panel);
    const area = this.host.closest('ion-content');
    if (area) observer.observe(area);
    return () => observer.disconnect();
  }
}
