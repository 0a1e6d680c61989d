import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { NOTHING_ENROLLED, provideDevice } from '../../device';
import { SteerableDevice } from '../../device/browser/steerable-device';
import { BiometricAuthService } from './biometric-auth.service';
import { DeviceModelService } from './device-model.service';
import { NetworkService } from './network.service';

describe('On the device', () => {
  let device: SteerableDevice;

  beforeEach(() => {
    localStorage.clear();
    Object.assign(window, { device: undefined });
    TestBed.configureTestingModule({ providers: [provideDevice()] });
    device = TestBed.inject(SteerableDevice);
  });

  it.each([
    ['iPhone10,3', [true, false, false, false]],
    ['iPhone11,8', [true, true, false, false]],
    ['iPhone11,2', [true, false, true, false]],
    ['iPhone12,5', [false, false, false, true]],
    ['iPhone10,1', [false, false, false, false]],
    ['', [false, false, false, false]],
  ])('the model "%s" is told from the others', async (model, expected) => {
    device.set({ kind: 'iphone', model });
    const service = TestBed.inject(DeviceModelService);
    const tests = [service.isIPhoneX(), service.isIPhoneXR(), service.isIPhoneXS(), service.isIPhoneXI()];
    expect(await Promise.all(tests.map((test) => firstValueFrom(test)))).toEqual(expected);
  });

  it.each([
    ['iphone', 'FACE', true, { face: true, finger: false }],
    ['iphone', 'TOUCH', true, { face: false, finger: true }],
    ['iphone', 'FACE', false, { face: false, finger: false }],
    ['android-phone', 'TOUCH', true, { face: false, finger: true }],
    ['android-phone', null, false, { face: false, finger: false }],
  ] as const)('%s with the sensor %s, enrolled: %s', async (kind, biometrics, enrolled, expected) => {
    device.set({ kind, biometrics, enrolled });
    const service = TestBed.inject(BiometricAuthService);
    await service.isAvailable();
    expect({ face: service.isFaceIDAvailable(), finger: service.isfingerPrintAvailable() }).toEqual(expected);
  });

  it('a passed check gives the password back, and failures tell their reason', async () => {
    device.set({ kind: 'iphone', biometrics: 'FACE', enrolled: false });
    const service = TestBed.inject(BiometricAuthService);
    await expect(service.saveUser('AGT0001', 'secret')).rejects.toMatchObject({ code: NOTHING_ENROLLED });
    await expect(service.verify('AGT0001', 'Acceso')).rejects.toBe(false);

    device.set({ enrolled: true });
    await service.saveUser('AGT0001', 'secret');
    expect(await service.verify('AGT0001', 'Acceso')).toBe('secret');
    device.set({ passesCheck: false });
    await expect(service.verify('AGT0001', 'Acceso')).rejects.toMatchObject({ code: 'CANCELLED' });
  });

  it('a lost connection is known at once', async () => {
    device.set({ kind: 'android-phone', network: 'wifi' });
    const service = TestBed.inject(NetworkService);
    await vi.waitFor(() => expect(service.getConnectionType()).toBe('wifi'));
    device.set({ network: 'none' });
    expect(service.getConnectionType()).toBe('none');
    expect(service.getIsDisconnected()).toBe(true);
  });
});
