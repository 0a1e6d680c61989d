import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { Biometrics } from '../biometrics';
import { Camera } from '../camera';
import { DeviceInfo } from '../device-info';
import { DevicePlatform } from '../device-platform';
import { Files } from '../files';
import { InAppBrowser } from '../in-app-browser';
import { KeyValueStore } from '../key-value-store';
import { OtherApps } from '../other-apps';
import { provideDevice } from '../provide-device';
import { Push } from '../push';
import { SecureStores } from '../secure-stores';
import type { DeviceState } from './steerable-device';

/** Starts the app's device layer as a page load does. */
function start(device?: Partial<DeviceState>) {
  Object.assign(window, { device });
  TestBed.resetTestingModule().configureTestingModule({ providers: provideDevice() });
  const get = TestBed.inject.bind(TestBed);
  get(DevicePlatform);
  return { get };
}

beforeEach(() => localStorage.clear());

it('keeps over a reload what a phone keeps over a restart', async () => {
  let app = start({ kind: 'iphone', screenLock: true });
  window.device.set({ biometrics: 'FACE', enrolled: true });
  await app.get(KeyValueStore).set('landingDate', '1/2/2026');
  await (await app.get(SecureStores).create('orlinda')).set('loginUser', 'AGT0001');
  await app.get(Biometrics).save('AGT0001', 'secret');

  app = start({ kind: 'iphone', screenLock: true });
  expect(await app.get(KeyValueStore).get('landingDate')).toBe('1/2/2026');
  expect(await (await app.get(SecureStores).create('orlinda')).get('loginUser')).toBe('AGT0001');
  expect(await app.get(Biometrics).verify('AGT0001', 'Acceso')).toBe('secret');

  await app.get(KeyValueStore).clear();
  await expect(app.get(KeyValueStore).get('landingDate')).rejects.toMatchObject({ code: 2 });
  expect(await app.get(Biometrics).has('AGT0001')).toBe(true);
});

it('starts in a browser that keeps nothing', () => {
  const denied = vi.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new DOMException('Denied', 'SecurityError');
  });
  expect(() => start()).not.toThrow();
  denied.mockRestore();
});

it('is a plain browser until a test says otherwise', async () => {
  const app = start();
  expect(app.get(DevicePlatform).isNative()).toBe(false);
  await expect(app.get(SecureStores).create('orlinda')).rejects.toMatchObject({ code: 'NO_SCREEN_LOCK' });
  await expect(app.get(Biometrics).save('AGT0001', 'secret')).rejects.toMatchObject({ code: -106 });
});

it('is known by an identifier of its own, which a reload keeps', async () => {
  const identifier = () => start().get(DeviceInfo).getIdentifier();
  const first = await identifier();
  expect(await identifier()).toBe(first);
  localStorage.clear();
  expect(await identifier()).not.toBe(first);
});

it('lets a test hold the secure store back', async () => {
  const app = start({ kind: 'android-phone', screenLock: true, secureStore: 'held' });
  let isCreated = false;
  const store = app
    .get(SecureStores)
    .create('orlinda')
    .then(() => (isCreated = true));
  await new Promise((resolve) => setTimeout(resolve));
  expect(isCreated).toBe(false);
  window.device.set({ secureStore: 'works' });
  expect(await store).toBe(true);
});

it('answers the camera with a test’s file, and a cancelled choice with a failure', async () => {
  const app = start({ kind: 'iphone' });
  window.device.answerWith(new File(['four'], 'foto.jpg', { type: 'image/jpeg' }));
  const url = await app.get(Camera).takePicture();
  expect(await app.get(Files).getInfo(url)).toEqual({ name: 'foto.jpg', size: 4 });
  window.device.answerWith(null);
  await expect(app.get(Files).choosePdf()).rejects.toMatchObject({ code: 'CANCELLED' });
});

it('pushes notifications only between start and stop', async () => {
  const push = start({ kind: 'ipad' }).get(Push);
  const titles: string[] = [];
  push.notification.subscribe(({ title }) => titles.push(title));
  const deliver = (title: string) => window.device.deliver({ title, message: '', additionalData: {} });
  deliver('before');
  const registration = firstValueFrom(push.registration);
  await push.start();
  await registration;
  deliver('between');
  await push.stop();
  deliver('after');
  expect(titles).toEqual(['between']);
});

it('notes what a played phone opens instead of opening it', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const app = start({ kind: 'iphone' });
  const page = app.get(InAppBrowser).open('https://host/');
  const loaded: string[] = [];
  page.loadStop.subscribe(({ url }) => loaded.push(url));
  window.device.windows[0].loadStop.next({ url: 'https://host/' });
  expect(loaded).toEqual(['https://host/']);
  expect(window.device.opened).toEqual([{ with: 'in-app browser', what: 'https://host/' }]);
  expect(open).not.toHaveBeenCalled();

  window.device.set({ kind: null });
  void app.get(OtherApps).launch('https://host/');
  expect(open).toHaveBeenCalledOnce();
});
