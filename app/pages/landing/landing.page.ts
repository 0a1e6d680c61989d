import { Component, effect, ElementRef, inject, linkedSignal, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, map, of } from 'rxjs';
import { environment } from '../../framework/environment';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { BannersService } from '../../services/links/banners.service';
import type { Banner } from '../../services/links/links.records';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { TwModule } from '../../shared/tw.module';

/** In milliseconds. */
const sliderOptions = { speed: 1000, delay: 8000 };

const fixedBanners = [1, 2, 3].map((number) => ({
  image: `assets/img/banner${number}-mediador.png`,
  link: '',
}));

/** Greets the agent once a day. */
@Component({
  selector: 'app-landing',
  imports: [IonContent, IonFooter, IonHeader, IonTitle, IonToolbar, TranslatePipe, TwModule],
  templateUrl: './landing.page.html',
  styleUrl: './landing.page.css',
})
export class LandingPage {
  private readonly ssoService = inject(SsoService);
  private readonly analytics = new ScreenAnalytics('Banners');
  private readonly router = inject(Router);

  protected readonly agentName = inject(AgentCodeService).getCurrentAgentName();
  protected readonly sliders = linkedSignal<readonly Banner[]>(
    environment.production
      ? toSignal(
          inject(BannersService)
            .getBanners()
            .pipe(
              map(({ bannerImagesUrl }) => bannerImagesUrl ?? []),
              catchError(() => of([])),
            ),
          { initialValue: [] },
        )
      : signal(fixedBanners),
  );
  private readonly carousel = viewChild<unknown, ElementRef<HTMLTwSwiperElement>>('carousel', {
    read: ElementRef,
  });

  constructor() {
    this.analytics.enter();
    effect((onCleanup) => {
      const carousel = this.carousel()?.nativeElement;
      if (carousel) onCleanup(advance(carousel));
    });
  }

  /** Without its picture nobody knows what a banner is about. */
  protected leaveOut(broken: Banner): void {
    this.sliders.update((banners) => banners.filter((banner) => banner !== broken));
  }

  protected openLink(link: string | null): void {
    if (link === null) return;
    this.analytics.event('Abrir banner', link);
    this.ssoService.openWithToken(link);
  }

  protected goToMainPage(): void {
    void this.router.navigateByUrl('/main', { replaceUrl: true });
  }
}

/** Shows one banner after the other; a swipe starts the time of the next one anew. Gives what ends it. */
function advance(carousel: HTMLTwSwiperElement): () => void {
  let next: ReturnType<typeof setTimeout>;
  let isOver = false;
  void carousel.componentOnReady().then(async () => {
    const swiper = await carousel.getSwiperController();
    const wait = (): void => {
      clearTimeout(next);
      if (!isOver) next = setTimeout(() => swiper.slideNext(sliderOptions.speed), sliderOptions.delay);
    };
    swiper.on('slideChange', wait);
    wait();
  });
  return () => {
    isOver = true;
    clearTimeout(next);
  };
}
