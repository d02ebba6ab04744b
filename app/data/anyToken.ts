import { sessionOf } from '../core/store/session';
import type { AppThunk } from '../core/store/types';
import type { Reply } from './http';
import { withPublicToken } from './publicToken';

/** Makes a request that is open to everybody: with the signed-in user's token, or with the public one. */
export const withAnyToken =
  <T>(request: (token: string) => Promise<Reply<T>>): AppThunk<Promise<Reply<T>>> =>
  (dispatch, getState) => {
    const session = sessionOf(getState());
    return session ? request(session.token) : dispatch(withPublicToken(request));
  };
