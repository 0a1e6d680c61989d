import {
  Component,
  ElementRef,
  inject,
  Injector,
  runInInjectionContext,
  signal,
  viewChild,
} from '@angular/core';
import type { AfterViewInit } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { isActive, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { addIcons } from 'ionicons';
import { delay, filter } from 'rxjs';
import { DevicePlatform, Keyboard, SplashScreen, StatusBar } from './device';
import type { PushPayload } from './device';
import { FirstScreen } from './framework/first-screen';
import { AuthService } from './services/session/auth.service';
import { DataStorageService } from './services/phone/data-storage.service';
import { prepareFirstStart } from './services/phone/first-start';
import { GoogleAnalyticsService } from './services/screens/google-analytics.service';
import { InputScrollService } from './services/screens/input-scroll.service';
import { LoadingService } from './services/overlays/loading.service';
import type { Loader } from './services/overlays/loading.service';
import { OverlaysService } from './services/overlays/overlays.service';
import { PushNotificationService } from './services/notifications/push-notification.service';
import { ScreenAnalytics } from './services/screens/screen-analytics';
import { SecureStorageService } from './services/phone/secure-storage.service';

/** Holds every other screen, the loader over all of them and the notice of an arriving notification. */
@Component({
  selector: 'app-root',
  standalone: false,
  templateUrl: './app.component.html',
})
export class AppComponent implements AfterViewInit {
  private readonly platform = inject(DevicePlatform);
  private readonly statusBar = inject(StatusBar);
  private readonly splashScreen = inject(SplashScreen);
  private readonly dataStorageService = inject(DataStorageService);
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly loadingService = inject(LoadingService);
  private readonly inputScrollService = inject(InputScrollService);
  private readonly analytics = new ScreenAnalytics('App');
  private readonly navigation = inject(NavController);
  private readonly injector = inject(Injector);
  protected readonly firstScreen = inject(FirstScreen);

  private readonly loader = viewChild.required<ElementRef<Loader>>('loader');

  /** The notification that arrived last, until its notice is tapped or the session ends. */
  protected readonly notificationData = signal<PushPayload | null>(null);
  /** Nobody reads a client's name before signing in. */
  protected readonly isSigningIn = isActive('/login', inject(Router));
  /** A task opens for the agent who is chosen there. */
  protected readonly isChoosingAgent = isActive('/agent-code', inject(Router));

  constructor() {
    void this.initializeApp();
    void this.firstScreen.drawn.then(() => runInInjectionContext(this.injector, () => this.startServices()));
  }

  ngAfterViewInit(): void {
    this.loadingService.registerGlobalLoader(this.loader().nativeElement);
  }

  /** A notification without a task has nothing to open: a tap only closes its notice. */
  protected async openDetailTask({ additionalData }: PushPayload): Promise<void> {
    this.closeStickyBox();
    if (!additionalData?.taskid || !additionalData.codTypeTask) return;
    this.analytics.event('Abrir tarea notificación');
    await this.injector.get(OverlaysService).closeMenu();
    const task = [additionalData.taskid, additionalData.codTypeTask].map(encodeURIComponent).join('/');
    void this.navigation.navigateForward(`/main/task-detail/${task}/true`);
  }

  protected closeStickyBox(): void {
    this.notificationData.set(null);
  }

  private async initializeApp(): Promise<void> {
    try {
      await this.platform.ready();
    } catch (error) {
      console.log('Platform error: ', error);
      return;
    }
    void this.statusBar.setColor('#c5281c');
    void this.splashScreen.hide();
    await prepareFirstStart(this.dataStorageService, this.secureStorageService);
  }

  private startServices(): void {
    inject(GoogleAnalyticsService).initializeGATracking();
    inject(OverlaysService);
    // ion-icon finds no name with an underscore in it.
    addIcons({ 'corvanta-search': 'assets/img/icons/f11-search-r.svg' });

    inject(PushNotificationService)
      .clickEvent.pipe(takeUntilDestroyed())
      .subscribe(({ payload }) => this.showNotification(payload));
    // What arrives at the sign-in screen outlives a try that fails there.
    inject(AuthService)
      .onLogout()
      .pipe(
        filter(() => !this.isSigningIn()),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.closeStickyBox());
    inject(Keyboard)
      .shown.pipe(delay(10), takeUntilDestroyed())
      .subscribe(() => this.scrollToField());
  }

  private showNotification(notification: PushPayload): void {
    this.analytics.event('Entrada de notificación');
    const { titleBackground, messageBackground } = notification.additionalData ?? {};
    this.notificationData.set(
      this.platform.is('ios')
        ? notification
        : {
            ...notification,
            title: titleBackground ?? notification.title,
            message: messageBackground ?? notification.message,
          },
    );
  }

  private scrollToField(): void {
    try {
      this.inputScrollService.scroll();
    } catch {
      // The screen registered no field.
    }
  }
}
