import { environment } from '../framework/environment';

/** The options of a call that names the insurer's company. */
export const forCompany = { headers: { 'iv-compania-K': 'K' } } as const;

/** What changes something is mostly answered with a status, and by some operations with nothing at all. */
type Outcome = { status?: string | null } | null;

/** Whether the back end says that it has done what it was asked for. */
export function isAccepted(answer: Outcome): boolean {
  return answer?.status?.toUpperCase() === 'OK';
}

/** Whether it says that it has not: for the operations that may have done it without a word. */
export function isRefused(answer: Outcome): boolean {
  return !!answer?.status && !isAccepted(answer);
}

/** The address of an operation of the business back end, such as "login/getMediatorData". */
export function operation(path: string): string {
  return `${environment.host}${environment.commonServicesPath}portalapc/${path}`;
}
