import { corrected, digitsWithin, kinds, ordered, sizeOf, type Form } from './segments';

/** The tag whose segments are typed in. */
interface Typed {
  /** The digits of each segment. */
  digits: string[];
  form(): Form;
  /** The first and the last year that can be typed. */
  years(): [number, number];
  /** The segments on the page. */
  fields(): HTMLInputElement[];
  /** The user has changed the digits. */
  edited(): void;
}

/** How the user types in segments: what a key, a pasted text or a tap does, where the focus goes, what is corrected. */
export class Typing {
  private readonly tag: Typed;
  /** What the segment with the focus held before. */
  private before = '';
  /** A tap has just brought the focus. */
  private isEntered = false;

  constructor(tag: Typed) {
    this.tag = tag;
  }

  /** At once after a key, since the next one may come before the next draw. */
  fill(): void {
    this.tag.fields().forEach((field, index) => {
      const digits = this.digitsAt(index);
      if (field.value !== digits) field.value = digits;
    });
  }

  /** Its digits are selected, so that the next one replaces them. */
  entered(index: number, field: HTMLInputElement): void {
    this.isEntered = true;
    this.before = this.digitsAt(index);
    field.select();
  }

  /** A tap puts the caret between the digits, which only the second one is meant to do. */
  tapped(field: HTMLInputElement): void {
    if (this.isEntered) field.select();
    this.isEntered = false;
  }

  /** Safari would put the caret there only after the click. */
  released(event: MouseEvent): void {
    if (this.isEntered) event.preventDefault();
  }

  /** Whether the segment holds other digits than when it was entered. */
  hasChanged(index: number): boolean {
    return this.digitsAt(index) !== this.before;
  }

  left(index: number, { relatedTarget }: FocusEvent): void {
    const digits = this.digitsAt(index);
    const isOver = !this.tag.fields().some((field) => field === relatedTarget);
    this.edit(index, [digits && digits.padStart(this.sizeAt(index), '0')], isOver);
  }

  keyPressed(index: number, event: KeyboardEvent): void {
    const { selectionStart, selectionEnd } = event.target as HTMLInputElement;
    const goesBack = event.key === 'ArrowLeft' && selectionStart === 0 && index > 0;
    const goesOn = event.key === 'ArrowRight' && selectionEnd === 2 && this.leadsOn(index);
    if ((goesBack || goesOn) && !event.shiftKey) {
      event.preventDefault();
      this.go(goesBack ? index - 1 : index + 1);
    }
  }

  /** Android names no keys, only what they are about to do. */
  beforeTyped(index: number, event: InputEvent): void {
    const { value, selectionStart } = event.target as HTMLInputElement;
    const goesBack = event.inputType === 'deleteContentBackward' && value === '' && index > 0;
    const goesOn = event.inputType === 'deleteContentForward' && selectionStart === 2 && this.leadsOn(index);
    if (goesBack || goesOn) {
      const next = goesBack ? index - 1 : index + 1;
      const digits = this.digitsAt(next);
      this.go(next);
      this.enter(next, goesBack ? digits.slice(0, -1) : digits.slice(1));
    }
    // A single sign, or a whole text: pasted, or offered by the keyboard.
    const hasSigns = event.cancelable && /\D/.test(event.data ?? '');
    if (hasSigns) this.insert(index, event.data ?? '');
    if (goesBack || goesOn || hasSigns) event.preventDefault();
  }

  typed(index: number, field: HTMLInputElement): void {
    const text = field.value.replace(/\D/g, '');
    const excess = text.length - this.sizeAt(index);
    const caret = field.selectionEnd ?? 0;
    if (excess <= 0 || caret === field.value.length) {
      this.enter(index, text);
    } else {
      // Between the digits there is no room for another one.
      this.fill();
      field.setSelectionRange(caret - excess, caret - excess);
    }
  }

  /** Replaces the whole date or time, unless the text is none. */
  private insert(index: number, text: string): void {
    const digits = digitsWithin(this.tag.form(), text);
    if (digits.every(Boolean)) this.edit(index - (index % 3), digits, true);
  }

  /** Digits that a segment has no room for go on into the next one, except from a year. */
  private enter(index: number, text: string): void {
    const size = this.sizeAt(index);
    this.edit(index, [text.slice(0, size)], index === 5 && text.length >= size);
    if (text.length <= size || !this.leadsOn(index)) return;
    this.go(index + 1);
    this.enter(index + 1, text.slice(size));
  }

  /** Changes segments from one on. A range is put into its order once its typing `isOver`. */
  private edit(index: number, texts: string[], isOver: boolean): void {
    const { tag } = this;
    const before = tag.digits.join();
    const typed = tag.digits.toSpliced(index, texts.length, ...texts);
    const digits = corrected(tag.form(), typed, tag.years());
    tag.digits = isOver ? ordered(tag.form(), digits) : digits;
    this.fill();
    if (tag.digits.join() !== before) tag.edited();
  }

  private digitsAt(index: number): string {
    return this.tag.digits[index] ?? '';
  }

  private sizeAt(index: number): number {
    return sizeOf(kinds[this.tag.form()][index]);
  }

  private leadsOn(index: number): boolean {
    return kinds[this.tag.form()][index] !== 'year' && index + 1 < this.tag.digits.length;
  }

  private go(index: number): void {
    this.tag.fields()[index]?.focus();
  }
}
