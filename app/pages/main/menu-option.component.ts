import { Component, computed, inject, input } from '@angular/core';
import { isActive, Router } from '@angular/router';
import { BadgeComponent } from './badge.component';

/** One row of the side menu; it is lit while its screen, or one below it, is open. */
@Component({
  selector: 'app-menu-option',
  imports: [BadgeComponent],
  template: `
    <button type="button" [class.lit]="isLit()" [class.logout]="logout()">
      <span class="label">{{ label() }}</span>
      @if (badge()) {
        <app-badge [badge]="badge()" />
      }
    </button>
  `,
  styleUrl: './menu-option.component.css',
})
export class MenuOptionComponent {
  private readonly router = inject(Router);

  readonly label = input('');
  readonly badge = input('');
  /** A route, or the name of something outside the app. */
  readonly url = input('');
  readonly logout = input(false);

  protected readonly isLit = computed(
    () => this.url().startsWith('/') && isActive(this.url(), this.router)(),
  );
}
