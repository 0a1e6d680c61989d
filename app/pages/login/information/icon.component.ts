import { Component, computed, input } from '@angular/core';

const basePath = 'assets/icon/';
const ext = '.svg';

/** One of the app's pictures by its name, as decoration. */
@Component({
  selector: 'app-icon',
  template: `<img alt="" loading="lazy" [src]="path()" [style.width]="size()" [style.height]="size()" />`,
  styles: ':host, img { display: block; flex: none; }',
})
export class IconComponent {
  readonly icon = input.required<string>();
  readonly size = input('32px');

  protected readonly path = computed(() => basePath + this.icon() + ext);
}
