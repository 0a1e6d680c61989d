// @ts-expect-error: the package has no types
import { JSDOM } from 'jsdom';

/** Lays one XML text over another: what both have takes the attributes of the second, what is missing is added. */
export function mergeXml(lower: string, upper: string): string {
  const [target, source] = [lower, upper].map(rootOf);
  merge(target, source);
  return `<?xml version="1.0" encoding="utf-8"?>\n${target.outerHTML}\n`;
}

function rootOf(xml: string): Element {
  return new JSDOM(xml, { contentType: 'text/xml' }).window.document.documentElement;
}

function merge(target: Element, source: Element): void {
  for (const { namespaceURI, name, value } of source.attributes)
    target.setAttributeNS(namespaceURI, name, value);
  for (const child of source.children) {
    const known = [...target.children].find((other) => isSame(other, child));
    if (known) merge(known, child);
    // With the line break and the spaces before it.
    else target.lastElementChild!.after(child.previousSibling!.cloneNode(), child.cloneNode(true));
  }
}

function isSame(one: Element, other: Element): boolean {
  return (
    one.tagName === other.tagName && one.getAttribute('android:name') === other.getAttribute('android:name')
  );
}
