import { Sharing } from '../sharing';
import { calling } from './plugin';

export class NativeSharing extends Sharing {
  protected readonly plugin = () => import('@capacitor/share');

  async share(text: string, subject: string): Promise<string | undefined> {
    const { Share } = await this.plugin();
    return (await calling(Share.share({ text, title: subject }))).activityType;
  }
}
