import { defer, from, map, switchMap } from 'rxjs';
import { type ConnectionType, Network } from '../network';
import { calling, pluginEvents } from './plugin';

export class NativeNetwork extends Network {
  protected readonly plugin = () => import('@capacitor/network');

  readonly changes = defer(() => from(this.plugin())).pipe(
    switchMap(({ Network }) =>
      pluginEvents<{ connectionType: ConnectionType }>((notify) =>
        Network.addListener('networkStatusChange', notify),
      ),
    ),
    map(({ connectionType }) => connectionType),
  );

  async getType(): Promise<ConnectionType> {
    const { Network } = await this.plugin();
    return (await calling(Network.getStatus())).connectionType;
  }
}
