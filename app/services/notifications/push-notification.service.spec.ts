import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideDevice, Push, type PushPayload } from '../../device';
import { SteerableDevice } from '../../device/browser/steerable-device';
import { PushNotificationService } from './push-notification.service';

describe('PushNotificationService', () => {
  let service: PushNotificationService;
  let device: SteerableDevice;
  let arrived: PushPayload[];
  const notification = { title: 'Nueva tarea', message: 'Llama a tu cliente' };

  beforeEach(() => {
    localStorage.clear();
    Object.assign(window, { device: { kind: 'android-tablet', model: 'SM-X710' } });
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideHttpClientTesting(), provideDevice()],
    });
    device = TestBed.inject(SteerableDevice);
    service = TestBed.inject(PushNotificationService);
    arrived = [];
    service.clickEvent.subscribe(({ payload }) => arrived.push(payload));
  });

  /** The body that reaches the back end, which gives `answer`. */
  async function posted(name: string, answer: object | null): Promise<Record<string, unknown>> {
    const call = await vi.waitFor(() =>
      TestBed.inject(HttpTestingController).expectOne(({ url }) => url.endsWith(name)),
    );
    call.flush(answer, answer ? {} : { status: 500, statusText: 'Error' });
    return call.request.body;
  }

  it('hands on one notification once, after three starts', async () => {
    expect(service.getIsNotificationsInitialized()).toBe(false);
    const starts = [1, 2, 3].map(() => service.initializeNotifications('AGT0001', '01234'));
    expect(await Promise.all(starts)).toEqual([true, true, true]);
    device.deliver(notification);
    expect(arrived).toEqual([notification]);
  });

  it('starts again after a failure', async () => {
    device.set({ pushFailure: 'No connection' });
    expect(await service.initializeNotifications('AGT0001', '01234')).toBe(false);
    device.set({ pushFailure: null });
    vi.spyOn(TestBed.inject(Push), 'start').mockRejectedValueOnce(new Error('The plugin failed'));
    expect(await service.initializeNotifications('AGT0001', '01234')).toBe(false);
    expect(await service.initializeNotifications('AGT0001', '01234')).toBe(true);
  });

  it.each([{ result: '001' }, { result: '002' }])('registers the phone, answered with %o', async (answer) => {
    const alert = vi.spyOn(window, 'alert').mockImplementation(() => undefined);
    const registration = service.registerNotification('AGT0001', '01234', 'imei-1', '1');
    expect(await posted('registerDeviceHandler', answer)).toMatchObject({
      idDevice: 'registration-of-android-tablet',
      tablet: 'Y',
      modelo: 'SM-X710',
      status: '1',
    });
    expect(await registration).toEqual(answer);
    expect(alert).toHaveBeenCalledTimes(answer.result === '002' ? 1 : 0);
    alert.mockRestore();
  });

  it.each([
    [{ status: 'OK' }, 'DISABLED', 0],
    [{ status: 'KO' }, 'ERROR', 1],
    [null, 'ERROR', 1],
  ])('is switched off only when the back end agrees: %o', async (answer, outcome, notices) => {
    await service.initializeNotifications('agt0001', '01234');
    const disabled = service.disableNotifications();
    expect(await posted('manageNotificationsHandler', answer)).toMatchObject({
      userId: 'AGT0001',
      status: 0,
    });
    expect(await disabled).toBe(outcome);
    device.deliver(notification);
    expect(arrived).toHaveLength(notices);
  });
});
