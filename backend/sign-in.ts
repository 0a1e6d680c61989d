import { randomUUID } from 'node:crypto';
import type {
  AgentProfileRequest,
  AgentProfileResponse,
  AgentScope,
  ScopeFilterRequest,
  ScopeFilterResponse,
} from '../app/services/session/agent-code.records.ts';
import type {
  DocumentTokenRequest,
  DocumentTokenResponse,
  LoginRequest,
  LoginResponse,
  PermissionRequest,
  PermissionResponse,
  UserPermissionRequest,
  UserPermissionResponse,
} from '../app/services/session/sign-in.records.ts';
import { operation, publicOperation, Refusal } from './operation.ts';
import { mediators, SAMPLE_PASSWORD, users } from './sample/users.ts';
import type { User } from './sample/users.ts';

/** A session says whose it is, so that it outlives a restart. */
export function isSession(token: string): boolean {
  return users.some(({ code }) => token.startsWith(`${code}-`));
}

export const signIn = {
  'portalapc/login/login': publicOperation(
    { company: 'Q', user: 'AGT0001', password: SAMPLE_PASSWORD },
    ({ user, password }: LoginRequest): LoginResponse => {
      const known = users.some(({ code }) => code === user.toUpperCase());
      if (!known || password !== SAMPLE_PASSWORD) return { sesion: 'null' };
      return { sesion: `${user.toUpperCase()}-${randomUUID()}` };
    },
  ),

  'portalapc/login/getDocumentToken': operation(
    {
      reqId: 'AGT0001',
      reqData: { authControllerId: 'UPLDAP', password: SAMPLE_PASSWORD },
    } satisfies DocumentTokenRequest,
    (): DocumentTokenResponse => ({ resData: { statusToken: randomUUID() } }),
  ),

  'portalapc/login/operationAllowed': operation(
    { userCode: 'AGT0001', operation: 'X8KAPDOW' },
    ({ userCode, operation }: PermissionRequest): PermissionResponse => ({
      data: { permission: String(userOf(userCode).permissions.includes(operation)) },
    }),
  ),

  'portalapc/login/getAgentProfile': operation(
    { userCod: 'AGT0001' },
    ({ userCod }: AgentProfileRequest): AgentProfileResponse => {
      const { type, scopes, name } = userOf(userCod);
      return { data: { perfil: { tipo: type }, ambitos: scopes, wpropi: name, wsocia: '' } };
    },
  ),

  'portalapc/login/getScopes': operation(
    { codigoCompanyia: 'Q' },
    (filter: ScopeFilterRequest): ScopeFilterResponse => {
      const conditions = Object.entries(filter) as [keyof AgentScope, string][];
      const found = mediators.filter((scope) => conditions.every(([field, code]) => scope[field] === code));
      const lookedUp = filter.codigoMediador;
      if (found.length === 0 && lookedUp) {
        return { ambitos: [{ ...mediators[0], codigoMediador: lookedUp, nombreMediador: null }] };
      }
      return { ambitos: found };
    },
  ),

  'portalapc/login/userHasPermission': operation(
    { userId: 'AGT0001', permissionId: 'TVISIT', productId: 'ZENTO' },
    ({ userId }: UserPermissionRequest): UserPermissionResponse => ({
      hasPermission: userOf(userId).type === 'AG' ? 'S' : 'N',
    }),
  ),

  'portalapc/login/clientVisibleToMediator': operation({}, () => ({ visible: true })),
};

function userOf(code: string): User {
  const user = users.find((candidate) => candidate.code === code.toUpperCase());
  if (!user) throw new Refusal(6, `There is no user "${code}".`);
  return user;
}
