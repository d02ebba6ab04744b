import type { RootState } from './types';

export interface Session {
  userId: number;
  token: string;
}

/** The signed-in user's id and token; undefined when nobody is signed in. */
export function sessionOf(state: RootState): Session | undefined {
  const { payload } = state.login;
  return payload ? payload : undefined;
}

/**
 * The same for requests that are only made while somebody is signed in. Should nobody be, the server refuses the empty
 * token.
 */
export function signedIn(state: RootState): Session {
  return sessionOf(state) ?? { userId: 0, token: '' };
}
