import {
  afterRenderEffect,
  Component,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  model,
  output,
} from '@angular/core';

/** One button of the bar, with the text that it stands for. */
export interface SimpleFilterOption {
  name: string;
  value: string;
}

/** Filters of which one applies, in a row that scrolls sideways. A tap on the one that applies counts too. */
@Component({
  selector: 'app-simple-filters',
  template: `
    @for (filter of filters(); track filter.value) {
      <button
        type="button"
        [id]="filter.value"
        [class.selected]="filter.value === filterSelected()"
        [attr.aria-pressed]="filter.value === filterSelected()"
        (click)="select(filter.value)"
      >
        {{ filter.name }}
      </button>
    }
  `,
  styleUrl: './simple-filters.component.css',
})
export class SimpleFiltersComponent {
  private readonly bar = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly filters = input<readonly SimpleFilterOption[]>([]);
  /** What the screen wants selected; the first filter when this is none of them. */
  readonly valueSelected = input<string>();
  /** What is selected. */
  readonly filterSelected = model('');

  readonly changeValue = output<string>();

  constructor() {
    effect(() => {
      const [filters, wanted] = [this.filters(), this.valueSelected()];
      const selected = filters.find(({ value }) => value && value === wanted) ?? filters.at(0);
      this.filterSelected.set(selected?.value ?? '');
    });
    const scrollToSelected = () =>
      this.bar.querySelector('.selected')?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    afterRenderEffect(() => {
      this.filterSelected();
      scrollToSelected();
    });
    // A screen that opens below another one has no size until it comes to the front.
    const sizes = new ResizeObserver(scrollToSelected);
    sizes.observe(this.bar);
    inject(DestroyRef).onDestroy(() => sizes.disconnect());
  }

  protected select(value: string): void {
    this.filterSelected.set(value);
    this.changeValue.emit(value);
  }
}
