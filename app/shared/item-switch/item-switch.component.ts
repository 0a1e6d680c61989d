import { Component, effect, input, linkedSignal, output } from '@angular/core';
import { IonToggle } from '@ionic/angular/ion-toggle';

export interface SwitchChange {
  detail: { checked: boolean };
}

/**
 * A setting that is on or off. It reports every move of its switch, those by the screen too, but not the position in
 * which it starts.
 */
@Component({
  selector: 'qv-item-switch',
  imports: [IonToggle],
  template: `
    <ion-toggle
      justify="space-between"
      [checked]="checked()"
      [disabled]="disabledToggle()"
      (ionChange)="checked.set($event.detail.checked)"
    >
      <span class="title">{{ title() }}</span>
      <span class="subtitle">{{ subtitle() }}</span>
    </ion-toggle>
  `,
  styleUrl: './item-switch.component.css',
  // The heading is drawn; it's no hint for the mouse.
  host: { '[attr.title]': 'null' },
})
export class ItemSwitchComponent {
  readonly title = input('');
  readonly subtitle = input('');
  readonly activeSwitch = input(false);
  readonly disabledToggle = input(false);

  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- the name that the settings screens know
  readonly onChangedSwitch = output<SwitchChange>();

  protected readonly checked = linkedSignal(() => this.activeSwitch());

  constructor() {
    let reported: boolean | undefined;
    effect(() => {
      const checked = this.checked();
      const moved = reported !== undefined && reported !== checked;
      reported = checked;
      if (moved) this.onChangedSwitch.emit({ detail: { checked } });
    });
  }
}
