import { HttpErrorResponse, provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ToastController } from '@ionic/angular/toast-controller';
import { firstValueFrom } from 'rxjs';
import { DeviceError, provideDevice, ServerCertificates } from '../device';
import type { DeviceFailure } from '../device';
import { ContactsService } from './contacts.service';
import { GeocodingService } from './geocoding.service';
import { PushSetupService } from './push-setup.service';
import { SERVICE_CONFIG, serviceConfig } from './service-config';
import { SslPinningService } from './ssl-pinning.service';
import { ToastErrorHandler } from './toast-error-handler';

const create = vi.fn(async () => ({ present: async () => undefined }));

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  localStorage.clear();
  Object.assign(window, { device: { kind: 'android-phone' } });
  TestBed.configureTestingModule({
    providers: [
      provideDevice(),
      provideHttpClient(),
      provideHttpClientTesting(),
      { provide: SERVICE_CONFIG, useValue: { ...serviceConfig, enablePushNotification: true } },
      { provide: ToastController, useValue: { create } },
    ],
  });
});

afterEach(() => vi.restoreAllMocks());

it('a contact is saved only when the user allows it', async () => {
  const contacts = TestBed.inject(ContactsService);
  const ana = { name: 'Ana', surname: 'Ruiz', email: [], phone: [{ type: 'mobile', number: '600000001' }] };
  await contacts.createContact(ana);
  window.device.set({ permissions: { ...window.device.now.permissions, contacts: 'refused' } });
  await expect(contacts.createContact(ana)).rejects.toThrow('refuses');
  expect(window.device.opened).toEqual([{ with: 'contacts', what: 'Ana Ruiz' }]);
});

describe('a server’s certificate', () => {
  const check = (enabled = true) =>
    firstValueFrom(TestBed.inject(SslPinningService).check('https://host', ['AA:BB'], enabled));

  it('is never valid where it can’t be read', async () => {
    expect(await check()).toBe(false);
  });

  it.each<[DeviceFailure | null, boolean]>([
    [null, true],
    ['CERTIFICATE_INVALID', false],
    ['CONNECTION_FAILED', false],
  ])('compared with the result %s is valid: %s', async (failure, isValid) => {
    const compare = vi.spyOn(TestBed.inject(ServerCertificates), 'compare').mockImplementation(async () => {
      if (failure) throw new DeviceError(failure, 'Not trusted');
    });
    expect(await check()).toBe(isValid);
    expect(await check(false)).toBe(false);
    expect(compare).toHaveBeenCalledOnce();
  });
});

it('only the usual failures of calls become toasts, as plain text', async () => {
  const handler = TestBed.inject(ToastErrorHandler);
  for (const status of [502, 404])
    handler.handleError(new HttpErrorResponse({ status, error: { message: '<b>Nada</b>' } }));
  handler.handleError(new Error('Other'));
  await vi.waitFor(() => expect(create).toHaveBeenCalled());
  expect(create.mock.calls).toEqual([
    [
      {
        message: '404 - &#60;b&#62;Nada&#60;/b&#62;',
        duration: 500,
        position: 'bottom',
        buttons: [{ side: 'end', text: 'Close' }],
      },
    ],
  ]);
});

describe('an address', () => {
  const answering = <T>(found: Promise<T>, body: object): Promise<T> => {
    const isSearch = ({ url }: { url: string }) => url.endsWith('/maps/api/geocode/json');
    TestBed.inject(HttpTestingController).expectOne(isSearch).flush(body);
    return found;
  };
  const find = () => TestBed.inject(GeocodingService).addressFromCoordinates(41.4, 2.2);

  it('is read from its parts', async () => {
    const part = (type: string, long_name: string, short_name = '') => ({
      types: ['political', type],
      long_name,
      short_name,
    });
    const address_components = [part('locality', 'Barcelona'), part('country', 'España', 'ES')];
    const result = { formatted_address: 'Barcelona, España', address_components };
    expect(await answering(find(), { status: 'OK', results: [result] })).toEqual({
      streetNumber: '',
      street: '',
      town: 'Barcelona',
      postalCode: '',
      country: 'España',
      countryCode: 'ES',
      lat: 41.4,
      lng: 2.2,
      formattedAddress: 'Barcelona, España',
    });
  });

  it('that the service refuses to look up is not an unknown one', async () => {
    expect(await answering(find(), { status: 'ZERO_RESULTS', results: [] })).toMatchObject({ town: '' });
    await expect(answering(find(), { status: 'REQUEST_DENIED', results: [] })).rejects.toThrow('DENIED');
  });
});

it('push notifications are passed on up to the first failure', async () => {
  const push = TestBed.inject(PushSetupService);
  expect(await push.init()).toBe(true);
  expect(push.registration).not.toBe('');
  const arrived: unknown[] = [];
  push.notificationSubject.subscribe({
    next: (notification) => arrived.push(notification),
    complete: () => arrived.push('end'),
  });
  const notification = { title: 'Aviso', message: 'Hoy' };
  window.device.deliver(notification);
  window.device.set({ pushFailure: 'No network' });
  await push.pushInstance.start();
  expect(arrived).toEqual([notification, { error: true, data: expect.any(DeviceError) }, 'end']);
});
