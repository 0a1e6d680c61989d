import { Directive, ElementRef, inject, input, output, type OnInit } from '@angular/core';
import { swipe } from 'library/gestures';

/** Tells each swipe along one axis; along the other one a finger scrolls the page: `appSwipe="sideways"`. */
@Directive({ selector: '[appSwipe]' })
export class SwipeDirective implements OnInit {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly appSwipe = input.required<'sideways' | 'upright'>();

  /** 1 to the left or up, where the next thing is pulled in from; -1 to the right or down. */
  readonly swiped = output<1 | -1>();

  ngOnInit(): void {
    const next = () => this.swiped.emit(1);
    const previous = () => this.swiped.emit(-1);
    const isSideways = this.appSwipe() === 'sideways';
    const gesture = swipe(isSideways ? { left: next, right: previous } : { up: next, down: previous });
    this.element.style.touchAction = gesture['data-touch'];
    this.element.style.setProperty('-webkit-user-select', 'none');
    for (const [name, handler] of Object.entries(gesture)) {
      if (typeof handler !== 'function') continue;
      const [, type, capture] = /^on(.+?)(Capture)?$/.exec(name)!;
      this.element.addEventListener(type.toLowerCase(), handler as EventListener, !!capture);
    }
  }
}
