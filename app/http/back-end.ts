import { environment } from '../framework/environment';

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** What a call sends along: most need `json`, some also name the insurer's company. */
export const headers = { json, company: { ...json, 'iv-compania-K': 'K' } } as const;

/** The address of an operation of the business back end, such as "login/getMediatorData". */
export function operation(path: string): string {
  return `${environment.host}${environment.commonServicesPath}portalapc/${path}`;
}
