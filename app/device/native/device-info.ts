import { DeviceInfo } from '../device-info';
import { calling } from './plugin';

export class NativeDeviceInfo extends DeviceInfo {
  protected readonly plugin = () => import('@capacitor/device');

  async getModel(): Promise<string> {
    const { Device } = await this.plugin();
    return (await calling(Device.getInfo())).model;
  }

  async getIdentifier(): Promise<string> {
    const { Device } = await this.plugin();
    return (await calling(Device.getId())).identifier;
  }
}
