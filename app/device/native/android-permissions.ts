import type { Permissions, PermissionStatus } from 'cordova-plugin-android-permissions/www/permissions';
import { inject } from '@angular/core';
import { type AndroidPermission, AndroidPermissions } from '../android-permissions';
import { DeviceError } from '../device-error';
import { DevicePlatform } from '../device-platform';
import { calling } from './plugin';

declare const cordova: { plugins: { permissions: Permissions } };

const names = {
  phone: ['android.permission.CALL_PHONE'],
  contacts: ['android.permission.READ_CONTACTS', 'android.permission.WRITE_CONTACTS'],
};

export class NativeAndroidPermissions extends AndroidPermissions {
  private readonly platform = inject(DevicePlatform);
  protected readonly plugin = () => import('@capacitor/filesystem');

  async check(permission: AndroidPermission): Promise<boolean> {
    this.refuseOutsideAndroid();
    if (permission === 'storage') {
      // This plugin knows the versions of Android on which an app may write without being asked.
      const { Filesystem } = await this.plugin();
      return (await calling(Filesystem.checkPermissions())).publicStorage === 'granted';
    }
    const answers = await Promise.all(
      names[permission].map((name) =>
        answered((resolve, reject) => cordova.plugins.permissions.checkPermission(name, resolve, reject)),
      ),
    );
    return answers.every(Boolean);
  }

  async request(permission: AndroidPermission): Promise<boolean> {
    this.refuseOutsideAndroid();
    if (permission === 'storage') {
      const { Filesystem } = await this.plugin();
      return (await calling(Filesystem.requestPermissions())).publicStorage === 'granted';
    }
    return answered((resolve, reject) =>
      cordova.plugins.permissions.requestPermissions(names[permission], resolve, reject),
    );
  }

  private refuseOutsideAndroid(): void {
    if (!this.platform.is('android'))
      throw new DeviceError('UNAVAILABLE', 'Only Android has these permissions');
  }
}

async function answered(
  ask: (resolve: (status: PermissionStatus) => void, reject: () => void) => void,
): Promise<boolean> {
  const answer = new Promise<PermissionStatus>((resolve, reject) => {
    ask(resolve, () => reject(new Error('Android gave no answer about a permission')));
  });
  return (await calling(answer)).hasPermission;
}
