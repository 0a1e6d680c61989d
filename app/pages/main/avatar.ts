import { environment } from '../../framework/environment';

export const EMPTY_AVATAR = 'assets/img/icons/avatar-empty.svg';

/** A picture's address arrives without its scheme: on our own back end it is that of the back end, elsewhere https. */
export function avatarAddress(url: string): string {
  if (!url) return EMPTY_AVATAR;
  const [scheme, ownHost] = environment.host.split(/(?=\/\/)/);
  return (url.startsWith(ownHost) ? scheme : 'https:') + url;
}
