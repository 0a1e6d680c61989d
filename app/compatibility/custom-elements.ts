import '@webcomponents/custom-elements';

const element = Element.prototype as Partial<Element> & { msMatchesSelector?: Element['matches'] };

element.matches ??= element.msMatchesSelector;
element.remove ??= function (this: Element) {
  this.parentNode?.removeChild(this);
};
element.closest ??= function (this: Element, selector: string) {
  return this.matches(selector) ? this : (this.parentElement?.closest(selector) ?? null);
} as Element['closest'];
