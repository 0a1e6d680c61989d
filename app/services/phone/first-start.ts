import { NativeStorageError } from '../../device';
import type { DataStorageService } from './data-storage.service';
import type { SecureStorageService } from './secure-storage.service';

/**
 * Clears what an earlier installation left in the secure store, which outlives the app on some phones.
 * That the first start is over is written last: when the app is closed meanwhile, the next start clears.
 */
export async function prepareFirstStart(
  dataStorageService: DataStorageService,
  secureStorageService: SecureStorageService,
): Promise<void> {
  try {
    await dataStorageService.getStorage('isFirstInstall');
  } catch (error) {
    await dataStorageService.keep('scheduleInfoRead', false);
    if ((error as { code?: unknown }).code === NativeStorageError.ITEM_NOT_FOUND) {
      await secureStorageService.clearStorage().catch(() => undefined);
    }
    await dataStorageService.keep('isFirstInstall', false);
  }
}
