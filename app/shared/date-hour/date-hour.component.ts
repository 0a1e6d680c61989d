import { Component, computed, inject, input } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { halfHours, today, writeDay, writeMoment } from 'library/dates';
import {
  dateFormatValidator,
  hourValidator,
  minDateValidator,
  minHourValidator,
} from '../../services/validators';
import { BoundControl } from '../bound-control';
import { DatePickerComponent } from '../date-picker/date-picker.component';
import { FieldErrorsComponent } from '../field-errors/field-errors.component';
import { TimePickerComponent } from '../time-picker/time-picker.component';

/** The controls of a day ("DD/MM/YYYY") and an hour (see `writeHour`) that must be given and lie ahead. */
export function dateHourControls() {
  const date = new FormControl('', [
    Validators.required,
    dateFormatValidator(),
    (control) => minDateValidator(firstDay())(control),
  ]);
  const hour = new FormControl('', [
    Validators.required,
    hourValidator(),
    (control) => minHourValidator(firstHour(date.value))(control),
  ]);
  // An hour may pass on one day and not on another.
  date.valueChanges.subscribe(() => hour.updateValueAndValidity());
  return { date, hour };
}

/** The hour as the back end reads it, "HH:mm": the control also takes a typed "9:30". */
export function writeHour(hour: string | null): string {
  return (hour ?? '').replace(/\b\d\b/g, '0$&');
}

const firstDay = () => writeDay(today(), 'MM/DD/YYYY');

/** Now, when the chosen day is today. */
function firstHour(date: string | null): string {
  return date === writeDay(today()) ? writeMoment(new Date(), 'HH:mm') : '00:00';
}

/** Asks for a day and an hour, typed or chosen, and tells what is wrong with them. */
@Component({
  selector: 'app-date-hour',
  imports: [DatePickerComponent, FieldErrorsComponent, TimePickerComponent, TranslatePipe],
  hostDirectives: [{ directive: BoundControl, inputs: ['control: date'] }],
  template: `
    <div class="field">
      <app-date-picker
        [control]="date.control()"
        [monthLetters]="3"
        [label]="dateLabel() | translate"
        [placeholder]="'CREATE_TASK.FORM.DATE.PLACEHOLDER' | translate"
        [minDate]="firstDay()"
        (changeValue)="hour().reset('')"
      />
      <app-field-errors [control]="date.control()" />
    </div>
    <div class="field">
      <app-time-picker
        [control]="hour()"
        [hours]="times"
        [label]="'CREATE_TASK.FORM.HOUR.LABEL' | translate"
        [placeholder]="'CREATE_TASK.FORM.HOUR.PLACEHOLDER' | translate"
        [minHour]="firstHour()"
      />
      <app-field-errors [control]="hour()" />
    </div>
  `,
  styles: `
    :host {
      display: block;
    }

    .field + .field {
      margin-top: 20px;
    }
  `,
})
export class DateHourComponent {
  /** Both from `dateHourControls`. A new day empties the hour, which was meant for another one. */
  protected readonly date = inject(BoundControl);
  readonly hour = input.required<FormControl>();
  /** A key of the texts. */
  readonly dateLabel = input('CREATE_TASK.FORM.DATE.LABEL');

  protected readonly firstHour = computed(() => firstHour(this.date.value()));
  protected readonly firstDay = firstDay;
  protected readonly times = halfHours;
}
