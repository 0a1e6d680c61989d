import { TestBed } from '@angular/core/testing';
import { firstValueFrom, Subject } from 'rxjs';
import { DeviceError, DevicePlatform, KeyValueStore, NativeStorageError, SecureStores } from '../../device';
import { DataStorageService } from './data-storage.service';
import { prepareFirstStart } from './first-start';
import { SecureStorageService } from './secure-storage.service';

/** A phone that still holds the credentials of an earlier installation. */
function phone(readFailure: number, flags: Record<string, string> = {}) {
  const secrets = new Map([['loginUser', 'AGT0001']]);
  const store = {
    get: async (key: string) => secrets.get(key),
    clear: async () => secrets.clear(),
  };
  const creation = new Subject<typeof store>();
  TestBed.configureTestingModule({
    providers: [
      { provide: DevicePlatform, useValue: { ready: async () => undefined } },
      { provide: SecureStores, useValue: { create: () => firstValueFrom(creation) } },
      {
        provide: KeyValueStore,
        useValue: {
          get: async (key: string) => {
            if (key in flags) return flags[key];
            throw new DeviceError(readFailure, 'Not read');
          },
          set: async (key: string, value: string) => (flags[key] = value),
        },
      },
    ],
  });
  const secureStorage = TestBed.inject(SecureStorageService);
  void secureStorage.createStorage();
  const prepared = prepareFirstStart(TestBed.inject(DataStorageService), secureStorage);
  return { secrets, flags, store, creation, prepared };
}

beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => undefined));
afterEach(() => vi.restoreAllMocks());

const soon = () => new Promise((resolve) => setTimeout(resolve));

it('the first start clears old credentials, however late the secure store is there', async () => {
  const { secrets, flags, store, creation, prepared } = phone(NativeStorageError.ITEM_NOT_FOUND);
  await soon();
  expect(flags, 'an app that is closed now must clear at its next start').not.toHaveProperty(
    'isFirstInstall',
  );
  creation.next(store);
  await prepared;
  expect(secrets.size).toBe(0);
  expect(flags).toEqual({ isFirstInstall: 'false', scheduleInfoRead: 'false' });
});

it('the first start on a phone without a secure store ends all the same', async () => {
  const { flags, creation, prepared } = phone(NativeStorageError.ITEM_NOT_FOUND);
  creation.error(new DeviceError('NO_SCREEN_LOCK', 'No lock'));
  await prepared;
  expect(flags).toEqual({ isFirstInstall: 'false', scheduleInfoRead: 'false' });
  await expect(TestBed.inject(SecureStorageService).getStorage('loginUser')).rejects.toThrow();
});

it.each([
  ['a flag that can not be read', {}, { isFirstInstall: 'false', scheduleInfoRead: 'false' }],
  ['a later start', { isFirstInstall: 'false' }, { isFirstInstall: 'false' }],
])('%s leaves the credentials alone', async (_, before, after) => {
  const { secrets, flags, store, creation, prepared } = phone(NativeStorageError.JSON_ERROR, before);
  creation.next(store);
  await prepared;
  expect(secrets.size).toBe(1);
  expect(flags).toEqual(after);
});
