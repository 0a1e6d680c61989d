import { NativeHttp, type NativeAnswer, NativeHttpError } from '../native-http';

export class BrowserHttp extends NativeHttp {
  isAvailable(): boolean {
    return false;
  }

  async request(): Promise<NativeAnswer> {
    throw new NativeHttpError(null);
  }
}
