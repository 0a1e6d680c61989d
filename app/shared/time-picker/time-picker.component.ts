import {
  afterRenderEffect,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { readTime } from 'library/dates';
import { BoundControl } from '../bound-control';
import { DropDownComponent } from '../drop-down/drop-down.component';

const DAY_START = '08:00';

/** An hour, typed or chosen among those that the screen offers; the screen's control holds it as "HH:mm". */
@Component({
  selector: 'app-time-picker',
  imports: [DropDownComponent],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './time-picker.component.html',
  styleUrls: ['../drop-down/options.css', './time-picker.component.css'],
  host: { '[class]': 'timePickerClass()' },
})
export class TimePickerComponent {
  protected readonly bound = inject(BoundControl);

  readonly hours = input<readonly string[]>([]);
  readonly minHour = input<string>();
  readonly maxHour = input<string>();
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly type = input('text');
  readonly timePickerClass = input('');

  readonly changeValue = output<string>();

  protected readonly panelState = signal(false);
  protected readonly text = computed(() => this.bound.value() ?? '');
  protected readonly invalid = computed(() => this.bound.invalid() && this.bound.touched());

  protected readonly cells = computed(() => {
    const first = readTime(this.minHour()) ?? 0;
    const last = readTime(this.maxHour()) ?? Infinity;
    return this.hours().map((hour) => {
      const minutes = readTime(hour) ?? 0;
      return { hour, tooEarly: minutes < first, tooLate: minutes > last };
    });
  });

  private readonly list = viewChild<ElementRef<HTMLElement>>('list');

  constructor() {
    // The list opens at the chosen hour or, without one, at the first of the working day that can be chosen.
    afterRenderEffect(() => {
      const list = this.list()?.nativeElement;
      const first = this.cells().findIndex(({ hour, tooEarly }) => hour >= DAY_START && !tooEarly);
      const cell =
        list?.querySelector<HTMLElement>('.hourSelected') ??
        list?.querySelectorAll<HTMLElement>('.hour')[first];
      if (list && cell) list.scrollTop = cell.offsetTop;
    });
  }

  protected changeHour(hour: string): void {
    this.panelState.set(false);
    this.bound.write(hour);
    this.changeValue.emit(hour);
  }
}
