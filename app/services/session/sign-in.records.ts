export interface LoginRequest {
  company: 'Q';
  user: string;
  password: string;
}

export interface LoginResponse {
  /** The session token; null or the text "null" for wrong credentials. */
  sesion: string | null;
}

export interface DocumentTokenRequest {
  reqId: string;
  reqData: { authControllerId: 'UPLDAP'; password: string };
}

export interface DocumentTokenResponse {
  resData: { statusToken: string };
}

/** X8KAPDOW: use of the app; CLI00018: contact data; X8KROBIN: advertising consent; X8FCANO: client notes. */
export type PermissionOperation = 'X8KAPDOW' | 'CLI00018' | 'X8KROBIN' | 'X8FCANO';

export interface PermissionRequest {
  userCode: string;
  operation: PermissionOperation;
}

export interface PermissionResponse {
  data: { permission: string };
}

export interface UserPermissionRequest {
  userId: string;
  permissionId: 'TVISIT';
  productId: 'ZENTO';
}

export interface UserPermissionResponse {
  hasPermission: string;
}
