export type AndroidPermission = 'storage' | 'phone' | 'contacts';

/** Permissions that Android users grant one by one. On other platforms both operations fail with `UNAVAILABLE`. */
export abstract class AndroidPermissions {
  abstract check(permission: AndroidPermission): Promise<boolean>;
  /** Asks the user where needed, and tells whether the app now has the permission. */
  abstract request(permission: AndroidPermission): Promise<boolean>;
}
