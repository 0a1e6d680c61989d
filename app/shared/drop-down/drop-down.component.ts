import { NgTemplateOutlet } from '@angular/common';
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  contentChild,
  ElementRef,
  inject,
  input,
  model,
  output,
  viewChild,
  type TemplateRef,
} from '@angular/core';
import { uniqueId } from '../unique-id';

/**
 * What the widgets share that choose from a panel: a text box, and under it, while `open`, the template `#panel` placed inside.
 * An element with the attribute `fieldEnd` takes the place of the arrow at the end of the box.
 */
@Component({
  selector: 'app-drop-down',
  imports: [NgTemplateOutlet],
  templateUrl: './drop-down.component.html',
  styleUrls: ['../field.css', './drop-down.component.css'],
  host: {
    '(document:click)': 'clickout($event)',
    '(keydown.escape)': 'open.set(false)',
  },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DropDownComponent {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /** A list opens at a tap on its box; a picker opens and closes, as its box is mostly read. */
  readonly kind = input<'list' | 'picker'>('list');
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly type = input('text');
  readonly text = input.required<string>();
  readonly readonly = input(false);
  readonly disabled = input(false);
  readonly invalid = input(false);
  /** The picture shown in place of the arrow. */
  readonly icon = input<string>();
  readonly open = model(false);

  readonly typed = output<string>();
  readonly left = output();
  readonly tappedInside = output();
  readonly tappedOutside = output();

  protected readonly panelId = uniqueId();
  protected readonly content = contentChild.required<TemplateRef<void>>('panel');
  private readonly box = viewChild.required<ElementRef<HTMLInputElement>>('box');
  private readonly panel = viewChild<ElementRef<HTMLElement>>('panel');

  constructor() {
    // At once: a screen that scrolls to the box as well would stop a smooth scroll.
    afterRenderEffect(() => this.panel()?.nativeElement.scrollIntoView({ block: 'nearest' }));
  }

  get nativeInput(): HTMLInputElement {
    return this.box().nativeElement;
  }

  protected tapBox(): void {
    this.open.set(this.kind() === 'list' || !this.open());
  }

  protected edit(text: string): void {
    if (this.kind() === 'list') this.open.set(true);
    this.typed.emit(text);
  }

  /** Elements inside may be gone by now: the way that the tap took tells where it was. */
  protected clickout(event: Event): void {
    if (event.composedPath().includes(this.host)) {
      this.tappedInside.emit();
      return;
    }
    this.open.set(false);
    this.tappedOutside.emit();
  }
}
