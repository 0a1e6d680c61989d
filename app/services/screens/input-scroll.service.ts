import { Injectable } from '@angular/core';

/** A screen's content area, such as `IonContent`. */
export interface ScrollArea {
  getScrollElement(): Promise<HTMLElement>;
  scrollToPoint(x: number, y: number, duration: number): Promise<void>;
}

/** Keeps the field that a screen registered visible above the keyboard. */
@Injectable({ providedIn: 'root' })
export class InputScrollService {
  private element?: HTMLElement;
  private container?: ScrollArea;

  setElement(element: HTMLElement): void {
    this.element = element;
  }

  setContainer(container: ScrollArea): void {
    this.container = container;
  }

  reset(): void {
    this.element = undefined;
    this.container = undefined;
  }

  scroll(): void {
    const { element, container } = this;
    if (!element) throw new Error('Element not setted');
    if (!container) throw new Error('Container not setted');
    setTimeout(() => void showLowerEdge(element, container), 1);
  }
}

async function showLowerEdge(field: HTMLElement, area: ScrollArea): Promise<void> {
  const { scrollTop, clientHeight } = await area.getScrollElement();
  const hidden = field.offsetTop + field.offsetHeight - (scrollTop + clientHeight);
  if (hidden > 0) await area.scrollToPoint(0, scrollTop + hidden, 0);
}
