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
    const { status } = answer;
    // An iPhone gives its parser's complaint in place of an empty answer that was declared as JSON.
    const isEmpty = status === 204 || answer.headers['content-length'] === '0';
    const content: unknown = isEmpty ? '' : answer.data;
    const read = { url: answer.url, status, headers: answer.headers, body: content };
    if (status < 200 || status > 299) throw new NativeHttpError(read);
    return read;
  }
}
