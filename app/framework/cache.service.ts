import { inject, Injectable } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { firstValueFrom, from } from 'rxjs';
import type { ObservableInput } from 'rxjs';
import { cacheStore } from './cache-store';
import { ConfigService } from './config.service';
import type { StorageType } from './config.service';
import { ConnectionService } from './connection.service';
import { EncryptedStorageService } from './encrypted-storage.service';
import { LoggingService } from './logging.service';

interface CacheEntry<T> {
  data: T;
  /** Seconds since 1970. */
  expires: number;
  /** Whether it outlives `expires`. */
  save: boolean;
}

const OFFLINE = 'Internet connection and cached data are not available.';

const now = () => Math.floor(Date.now() / 1000);
const isLive = ({ save, expires }: CacheEntry<unknown>) => save || now() < expires;

/** Keeps answers of the back end for a while. Lifetimes are in seconds. */
@Injectable({ providedIn: 'root' })
export class CacheService {
  private readonly config = inject(ConfigService);
  private readonly connection = inject(ConnectionService);
  private readonly logging = inject(LoggingService);
  private readonly encryptedStorage = inject(EncryptedStorageService);

  private readonly CACHE_TTL = toSignal(this.config.getDefault_ttl(), { requireSync: true });
  private readonly reloadAlways = toSignal(this.config.getReloadAlways(), { requireSync: true });
  private storageType: StorageType['type'] = 'default';

  constructor() {
    this.config
      .getType()
      .pipe(takeUntilDestroyed())
      .subscribe(({ type, skip }) => {
        if (skip) this.logging.log('CacheService', 'Skipped event');
        else this.storageType = type;
      });
  }

  getStorageType(): StorageType['type'] {
    return this.storageType;
  }

  /** Gives false when the secure store could not keep it. */
  setItem(key: string, data: unknown, ttl?: number, save?: boolean): Promise<boolean> {
    const entry = { data, expires: now() + (ttl || this.CACHE_TTL()), save: save === true };
    return this.store.set(key, JSON.stringify(entry));
  }

  /**
   * Gives the cached value, or else fetches and keeps it. `force` and a negative lifetime fetch in any case; the old
   * entry stays until the new answer is there.
   */
  async getP<T, A extends unknown[]>(
    key: string,
    fetch: (...args: A) => ObservableInput<T>,
    force = false,
    ttl?: number,
    ...args: A
  ): Promise<T> {
    const entry = await this.readUnlessForced<T>(key, force, ttl);
    if (entry && isLive(entry)) {
      this.logging.log('CacheService', 'Resource retrieved from not expired cached data.');
      return entry.data;
    }
    if (entry) {
      this.logging.log('CacheService', 'Cache expired: resource is being requested from the server.');
    } else if (await this.isConnected()) {
      this.logging.log('CacheService', 'Resource is being requested from the server.');
    } else {
      this.logging.error('CacheService', OFFLINE);
      throw new Error(OFFLINE);
    }
    try {
      const data = await firstValueFrom(from(fetch(...args)));
      this.logging.log('CacheService', `Saving resource in storage with key '${key}'.`);
      await this.setItem(key, data, ttl);
      return data;
    } catch (error) {
      this.logging.error('CacheService', 'An error occured while trying to save data to storage.');
      throw error;
    }
  }

  /** Like `getP`, with a value in place of a fetch. */
  async getObject<T>(key: string, value: T, force = false, ttl?: number): Promise<T> {
    const entry = await this.readUnlessForced<T>(key, force, ttl);
    if (entry && isLive(entry)) return entry.data;
    if (entry) this.logging.error('CacheService', 'Cache expired: resource is being requested from the obj.');
    else this.logging.log('CacheService', 'Resource retrieved from obj.');
    await this.setItem(key, value, ttl);
    return value;
  }

  /** Gives nothing for an expired entry, and fails when there is none. */
  async getItem<T>(key: string): Promise<T | undefined> {
    const entry = await this.readLive<T>(key);
    if (entry === null)
      throw new Error(
        (await this.isConnected()) ? 'The value you are searching for is not present in the Cache.' : OFFLINE,
      );
    return entry?.data;
  }

  deleteItem(key: string): Promise<boolean> {
    return this.store.remove(key);
  }

  /** Gives nothing for a key that was never stored. */
  async hasStored(key: string): Promise<boolean | undefined> {
    try {
      const entry = await this.readLive(key);
      return entry === null ? undefined : entry !== undefined;
    } catch {
      return false;
    }
  }

  /** Like `forEach` and `logCache`, leaves the secure store out. */
  async keys(): Promise<string[]> {
    return Object.keys(await this.liveData());
  }

  async forEach(callback: (value: string, key: string) => void): Promise<void> {
    for (const key of await cacheStore.keys()) callback((await cacheStore.get(key)) ?? '', key);
  }

  async logCache(): Promise<Record<string, unknown>> {
    const data = await this.liveData().catch((cause: unknown) => {
      throw new Error('Error in retriving cache keys.', { cause });
    });
    if (Object.keys(data).length === 0) throw new Error('Cache is empty');
    return data;
  }

  clean(): Promise<boolean> {
    return this.store.clear();
  }

  private get store(): Pick<typeof cacheStore, 'get' | 'set' | 'remove' | 'clear'> {
    return this.storageType === 'secure' ? this.encryptedStorage : cacheStore;
  }

  private async isConnected(): Promise<boolean> {
    await this.connection.started;
    return this.connection.hasConnection;
  }

  private async read<T>(key: string, store = this.store): Promise<CacheEntry<T> | null> {
    return JSON.parse((await store.get(key)) ?? 'null');
  }

  private async readUnlessForced<T>(key: string, force: boolean, ttl = 0): Promise<CacheEntry<T> | null> {
    return force || ttl < 0 || this.reloadAlways() ? null : this.read<T>(key);
  }

  /** Null when there is no entry; undefined when it had expired, which erases it. */
  private async readLive<T>(key: string, store = this.store): Promise<CacheEntry<T> | null | undefined> {
    const entry = await this.read<T>(key, store);
    if (!entry || isLive(entry)) return entry;
    this.logging.warn('CacheService', 'Cache expired: resource is being erased.');
    await store.remove(key);
    return undefined;
  }

  private async liveData(): Promise<Record<string, unknown>> {
    const data: Record<string, unknown> = {};
    for (const key of await cacheStore.keys()) {
      const entry = await this.readLive(key, cacheStore);
      if (entry) data[key] = entry.data;
    }
    return data;
  }
}
