import { Component, computed, inject, type OnInit } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular/nav-controller';
import { DeviceModelService } from '../../services/phone/device-model.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { type HelpBlock, HelpCarouselComponent } from '../../shared/help-carousel/help-carousel.component';

const slides: HelpBlock[][] = [
  [
    {
      title: 'SEE_ALL_INFO.ICONS',
      rows: [
        { icon: 'assets/img/icons/filter_Funnel-512.png', text: 'SEE_ALL_INFO.FILTER_ICON' },
        { dot: true, text: 'SEE_ALL_INFO.VIEW_ICON' },
        { icon: 'md-checkmark', text: 'SEE_ALL_INFO.FINISH_ICON' },
        { icon: 'md-thumbs-up', text: 'SEE_ALL_INFO.OK_ICON' },
        { icon: 'md-thumbs-down', text: 'SEE_ALL_INFO.KO_ICON' },
      ],
    },
    {
      title: 'SEE_ALL_INFO.COLORS',
      rows: [
        { color: 'green', text: 'SEE_ALL_INFO.OPORTUNITY_COLOR' },
        { color: 'red', text: 'SEE_ALL_INFO.ALARM_COLOR' },
        { color: 'blue', text: 'SEE_ALL_INFO.NA_COLOR' },
        { color: 'white', text: 'SEE_ALL_INFO.AV_COLOR' },
      ],
    },
  ],
  [
    {
      title: 'SEE_ALL_INFO.CONCEPTS',
      rows: [{ picture: 'assets/img/see-all-block-info.png', wide: true }],
    },
    {
      title: 'SEE_ALL_INFO.SPEED_REPORT',
      rows: [
        {
          picture: 'assets/img/see-all-swipe-opalav.png',
          wide: true,
          text: 'SEE_ALL_INFO.SPEED_REPORT_DESCRIPTION',
        },
      ],
    },
  ],
  [
    {
      rows: [
        {
          picture: 'assets/img/see-all-swipe-na.png',
          wide: true,
          text: 'SEE_ALL_INFO.SPEED_REPORT_DESCRIPTION_NA',
        },
        {
          picture: 'assets/img/advanced-report.png',
          wide: true,
          text: 'SEE_ALL_INFO.OPEN_ADVANCED_REPORT',
        },
      ],
    },
  ],
];

/** Explains the list of all operations. It fills the screen, also where a camera stands in the way. */
@Component({
  selector: 'app-see-all-info',
  imports: [HelpCarouselComponent],
  template: `<app-help-carousel [slides]="slides" (continued)="close()" />`,
  host: { '[style.--top]': "isLower() ? '30px' : '0px'" },
  styles: `
    app-help-carousel {
      padding-top: max(var(--top), var(--ion-safe-area-top, 0px));
    }
  `,
})
export class SeeAllInfoPage implements OnInit {
  private readonly analytics = new ScreenAnalytics('Información todas las tareas');
  private readonly deviceModelService = inject(DeviceModelService);
  private readonly navigation = inject(NavController);

  private readonly isIPhoneXR = toSignal(this.deviceModelService.isIPhoneXR());
  private readonly isIPhoneXS = toSignal(this.deviceModelService.isIPhoneXS());
  private readonly isIPhoneXI = toSignal(this.deviceModelService.isIPhoneXI());
  protected readonly isLower = computed(() => this.isIPhoneXR() || this.isIPhoneXS() || this.isIPhoneXI());

  protected readonly slides = slides;

  ngOnInit(): void {
    this.analytics.enter();
  }

  protected close(): void {
    void this.navigation.navigateForward('/main/home/see-all/false');
  }
}
