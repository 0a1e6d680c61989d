import { NativeHttp, type NativeAnswer, NativeHttpError, type NativeRequest } from '../native-http';

/** In milliseconds; without it Android waits for ever on a network that died. */
const patience = 60_000;

export class PhoneHttp extends NativeHttp {
  protected readonly plugin = () => import('@capacitor/core');

  isAvailable(): boolean {
    return true;
  }

  async request({ url, method, headers, body }: NativeRequest): Promise<NativeAnswer> {
    const { CapacitorHttp } = await this.plugin();
    const answer = await CapacitorHttp.request({
      url,
      method,
      headers,
      data: body,
      responseType: 'text',
      connectTimeout: patience,
      readTimeout: patience,
    }).catch((cause: unknown) => {
      throw new NativeHttpError(null, cause);
    });
    const { status, data } = answer;
    const read = { url: answer.url, status, headers: answer.headers, body: data as unknown };
    if (status < 200 || status > 299) throw new NativeHttpError(read);
    return read;
  }
}
