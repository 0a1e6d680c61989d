import { Component, computed, input, output } from '@angular/core';

export interface SocialItem {
  showIcon: boolean;
  /** The picture's path. */
  icon: string;
  /** The network's name. */
  alt: string;
}

/** Social networks as a row of round pictures. */
@Component({
  selector: 'app-web-social-profiles',
  template: `
    <h2 class="heading">{{ titleComponent() }}</h2>
    @for (item of socialIconsArray(); track item.alt) {
      <button type="button" (click)="checkEvent.emit(item.alt)">
        <img loading="lazy" width="24" height="24" [src]="item.icon" [alt]="item.alt" />
      </button>
    }
  `,
  styleUrl: './web-social-profiles.component.css',
})
export class WebSocialProfilesComponent {
  readonly titleComponent = input('');
  readonly socialIcons = input<readonly SocialItem[]>([]);

  readonly checkEvent = output<string>();

  protected readonly socialIconsArray = computed(() =>
    this.socialIcons().filter(({ showIcon }) => showIcon === true),
  );
}
