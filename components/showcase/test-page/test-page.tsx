import { Component, h, State } from '@stencil/core';
import type { ClickableTextPart } from '../../core/linked-text';

/** A page to try the date input on: the range that is chosen goes to the console. */
@Component({ tag: 'test-page', styleUrl: 'test-page.css' })
export class TestPage {
  @State() arrayText: ClickableTextPart[] = [
    { text: 'Please accept the terms of use', clickableActive: true },
  ];
  @State() disable = false;
  @State() disableCheckbox = true;
  @State() open = false;

  render() {
    return (
      <tw-input-date
        label="Date"
        padding
        placeholder="dd/mm/yy"
        isRangeDate
        calendarType="date"
        rightIcon="g15-appointment"
        onEmitDate={(event) => console.log('event check: ', event)}
      />
    );
  }
}
