import { environment } from '../framework/environment';

/** The options of a call that names the insurer's company. */
export const forCompany = { headers: { 'iv-compania-K': 'K' } } as const;

/** Whether the back end has done what it was asked for. Most answers that change something tell so by their status. */
export function isAccepted(answer: { status?: string | null } | null): boolean {
  return answer?.status?.toUpperCase() === 'OK';
}

/** The address of an operation of the business back end, such as "login/getMediatorData". */
export function operation(path: string): string {
  return `${environment.host}${environment.commonServicesPath}portalapc/${path}`;
}
