import { Component, computed, effect, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { BoundControl } from '../bound-control';
import { uniqueId } from '../unique-id';

/**
 * A longer text with the count of characters left, or only to read. Looks, given as classes: `input`, and with it
 * `taskDetail` (without a frame) and `void` (one line high).
 */
@Component({
  selector: 'app-textarea-field',
  imports: [ReactiveFormsModule],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './textarea-field.component.html',
  styleUrls: ['../widget.css', '../field.css', './textarea-field.component.css'],
})
export class TextareaFieldComponent {
  protected readonly bound = inject(BoundControl);

  readonly label = input('');
  readonly placeholder = input('');
  readonly maxlength = input<number>();
  readonly minlength = input<number>();
  readonly required = input(false);
  readonly rows = input<number>();
  readonly cols = input<number>();
  readonly readonly = input(false);
  readonly disabledTextarea = input(false);
  readonly focus = input(false);

  readonly changeValue = output<string>();
  readonly onfocus = output();

  protected readonly id = uniqueId();
  private readonly box = viewChild<ElementRef<HTMLTextAreaElement>>('box');

  protected readonly counter = computed(() => {
    const maxlength = this.maxlength();
    return maxlength === undefined || this.readonly() ? null : maxlength - (this.bound.value()?.length ?? 0);
  });

  constructor() {
    effect(() => {
      const box = this.box()?.nativeElement;
      if (this.focus()) box?.focus();
      else box?.blur();
    });
  }

  protected currentValueChange(text: string): void {
    this.changeValue.emit(text);
    this.bound.touch();
    this.bound.tellFormChanged(text);
  }
}
