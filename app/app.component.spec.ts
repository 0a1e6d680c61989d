import { CUSTOM_ELEMENTS_SCHEMA } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { ComponentFixture } from '@angular/core/testing';
import { provideRouter, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Subject } from 'rxjs';
import { AppComponent } from './app.component';
import { DevicePlatform, Keyboard, SplashScreen, StatusBar } from './device';
import type { PlatformName, PushPayload } from './device';
import { FirstScreen } from './framework/first-screen';
import { AuthService } from './services/session/auth.service';
import { DataStorageService } from './services/phone/data-storage.service';
import { GoogleAnalyticsService } from './services/screens/google-analytics.service';
import { OverlaysService } from './services/overlays/overlays.service';
import { PushNotificationService } from './services/notifications/push-notification.service';
import { SecureStorageService } from './services/phone/secure-storage.service';
import { StickyBoxComponent } from './sticky-box.component';

const clickEvent = new Subject<{ name: 'showAlertNotification'; payload: PushPayload }>();
const sessionEnds = new Subject<void>();
const trackEventHandler = vi.fn();
const navigateForward = vi.fn();

const taskNotification: PushPayload = {
  title: 'Tarea nueva',
  message: 'Visita a Ana Gil',
  additionalData: {
    taskid: 'A/7',
    codTypeTask: 'OP',
    titleBackground: 'Tienes una tarea',
    messageBackground: 'Visita',
  },
};

let root: ComponentFixture<AppComponent>;

async function start(platform: PlatformName) {
  TestBed.configureTestingModule({
    declarations: [AppComponent],
    imports: [StickyBoxComponent],
    schemas: [CUSTOM_ELEMENTS_SCHEMA],
    providers: [
      {
        provide: DevicePlatform,
        useValue: { ready: async () => undefined, is: (name: string) => name === platform },
      },
      { provide: StatusBar, useValue: { setColor: vi.fn() } },
      { provide: SplashScreen, useValue: { hide: vi.fn() } },
      { provide: Keyboard, useValue: { shown: new Subject() } },
      { provide: DataStorageService, useValue: { getStorage: async () => 'false' } },
      { provide: SecureStorageService, useValue: {} },
      { provide: FirstScreen, useValue: { drawn: Promise.resolve() } },
      { provide: AuthService, useValue: { userLabel: '(AGT0001)', onLogout: () => sessionEnds } },
      { provide: GoogleAnalyticsService, useValue: { initializeGATracking: vi.fn(), trackEventHandler } },
      { provide: PushNotificationService, useValue: { clickEvent } },
      { provide: OverlaysService, useValue: { closeMenu: async () => undefined } },
      { provide: NavController, useValue: { navigateForward } },
      provideRouter([{ path: '**', children: [] }]),
    ],
  });
  root = TestBed.createComponent(AppComponent);
  await root.whenStable();
}

async function arrive(payload: PushPayload) {
  clickEvent.next({ name: 'showAlertNotification', payload });
  await root.whenStable();
}

const notice = () => root.nativeElement.querySelector('app-sticky-box') as HTMLElement | null;
const lines = () => [...notice()!.querySelectorAll('strong, span')].map((line) => line.textContent);

async function tap(selector: string) {
  notice()!.querySelector<HTMLElement>(selector)!.click();
  await root.whenStable();
}

beforeEach(() => vi.clearAllMocks());

it.each([
  ['ios', taskNotification, ['Tarea nueva', 'Visita a Ana Gil']],
  ['android', taskNotification, ['Tienes una tarea', 'Visita']],
  ['android', { title: 'Aviso', message: 'Hola' }, ['Aviso', 'Hola']],
] as const)('on %s the notice shows %j', async (platform, notification, expected) => {
  await start(platform);
  await arrive(notification);
  expect(lines()).toEqual(expected);
});

it('a tap on the latest notice opens its task', async () => {
  await start('ios');
  await arrive({ title: 'Aviso', message: 'Hola' });
  await arrive(taskNotification);
  await tap('.texts');
  expect(navigateForward).toHaveBeenCalledExactlyOnceWith('/main/task-detail/A%2F7/OP/true');
  expect(trackEventHandler).toHaveBeenLastCalledWith('Abrir tarea notificación', '(AGT0001)', 'App');
  expect(notice()).toBeNull();
});

it.each([
  ['the close icon', taskNotification, '.close'],
  ['a notice without a task', { title: 'Aviso', message: 'Hola' }, '.texts'],
])('a tap on %s only closes the notice', async (_, notification, target) => {
  await start('ios');
  await arrive(notification);
  await tap(target);
  expect(notice()).toBeNull();
  expect(navigateForward).not.toHaveBeenCalled();
  expect(trackEventHandler).toHaveBeenCalledTimes(1);
});

it.each(['/login', '/agent-code'])('a notice waits while %s is open', async (address) => {
  await start('ios');
  const router = TestBed.inject(Router);
  await router.navigateByUrl(address);
  await arrive(taskNotification);
  expect(notice()).toBeNull();
  await router.navigateByUrl('/landing');
  await root.whenStable();
  expect(notice()).not.toBeNull();
});

it('a notice goes with the session that it was for', async () => {
  await start('ios');
  await arrive(taskNotification);
  sessionEnds.next();
  await root.whenStable();
  expect(notice()).toBeNull();
});
