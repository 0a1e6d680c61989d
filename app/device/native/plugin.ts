import type { PluginListenerHandle } from '@capacitor/core';
import { Observable } from 'rxjs';
import { DeviceError } from '../device-error';

/** Turns a plugin's failure into the layer's own; `code` where the plugin's cause doesn't matter to callers. */
export async function calling<T>(answer: Promise<T>, code?: DeviceError['code']): Promise<T> {
  try {
    return await answer;
  } catch (cause) {
    if (cause instanceof DeviceError) throw cause;
    const message = cause instanceof Error ? cause.message : String(cause);
    throw new DeviceError(code ?? (/cancel/i.test(message) ? 'CANCELLED' : 'FAILED'), message, cause);
  }
}

/** Listens to a plugin for as long as somebody is subscribed. */
export function pluginEvents<T>(
  listen: (notify: (event: T) => void) => Promise<PluginListenerHandle>,
): Observable<T> {
  return new Observable((subscriber) => {
    const listener = listen((event) => subscriber.next(event));
    listener.catch((error: unknown) => subscriber.error(error));
    return () => void listener.then((handle) => handle.remove()).catch(() => undefined);
  });
}
