import { inject, Injectable } from '@angular/core';
import { from, map, type Observable } from 'rxjs';
import { DeviceInfo, DevicePlatform } from '../../device';

/** Tells the phones whose screen has a notch, and the identifier of this one. */
@Injectable({ providedIn: 'root' })
export class DeviceModelService {
  private readonly platform = inject(DevicePlatform);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly model = this.readModel();

  isIPhoneX(): Observable<boolean> {
    return this.isOneOf('iPhone10,3', 'iPhone10,6', 'iPhone11');
  }

  isIPhoneXR(): Observable<boolean> {
    return this.isOneOf('iPhone11,8');
  }

  isIPhoneXS(): Observable<boolean> {
    return this.isOneOf('iPhone11,2', 'iPhone11,4');
  }

  isIPhoneXI(): Observable<boolean> {
    return this.isOneOf('iPhone12,3', 'iPhone12,1', 'iPhone12,5');
  }

  getIMEI(): Promise<string> {
    return this.deviceInfo.getIdentifier();
  }

  private isOneOf(...models: string[]): Observable<boolean> {
    return from(this.model).pipe(map((model) => models.some((part) => model.includes(part))));
  }

  private async readModel(): Promise<string> {
    await this.platform.ready();
    const model = await this.deviceInfo.getModel().catch(() => '');
    console.log('Device model: ', model);
    return model;
  }
}
