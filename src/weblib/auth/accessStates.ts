export const availableAuthStates = {
  AuthenticatedFull: 'authenticated_full',
  AuthenticatedSemi: 'authenticated_semi',
  Unauthenticated: 'unauthenticated',
} as const;

export type AccessState = (typeof availableAuthStates)[keyof typeof availableAuthStates];

const { AuthenticatedFull, AuthenticatedSemi, Unauthenticated } = availableAuthStates;

/** For the state that a page requires, those that will do. */
export const authRules: Record<AccessState, AccessState[]> = {
  [AuthenticatedFull]: [AuthenticatedFull],
  [AuthenticatedSemi]: [AuthenticatedFull, AuthenticatedSemi],
  [Unauthenticated]: [AuthenticatedFull, AuthenticatedSemi, Unauthenticated],
};

export const availableRoles = { supporter: 'supporter', causeAdmin: 'cause_admin' } as const;

/** What the REST API's header "x-auth-type" says of the visitor. */
export function authState(authType?: string | null): AccessState {
  if (authType === 'session') return AuthenticatedFull;
  if (authType === 'checkSupporter') return AuthenticatedSemi;
  return Unauthenticated;
}
