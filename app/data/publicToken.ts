import { GET_TOKEN_FAILED, GET_TOKEN_SUCCESS } from '../core/actionTypes';
import { sessionOf } from '../core/store/session';
import type { AppThunk } from '../core/store/types';
import { record, text } from './answers/readers';
import { mayHaveEnded } from './answers/reply';
import { Http, type Reply } from './http';

export interface TokenState {
  /** The app's own token, for what is asked without a signed-in user; empty until fetched. */
  token: string;
}

export type TokenAction = { type: typeof GET_TOKEN_SUCCESS; token: string } | { type: typeof GET_TOKEN_FAILED };

const initialState: TokenState = { token: '' };

export function token(state = initialState, action: TokenAction): TokenState {
  switch (action.type) {
    case GET_TOKEN_SUCCESS:
      return { ...state, token: action.token };
    default:
      return state;
  }
}

type Fetched = Reply<{ token: string }>;

let fetching: Promise<Fetched> | undefined;

/** Fetches a new public token, once for all who ask meanwhile. A failure keeps the old one. */
export const getToken = (): AppThunk<Promise<Fetched>> => (dispatch) => {
  fetching ??= Http.get('token', {}, { reads: record({ token: text }) })
    .then((reply) => {
      if (reply.ok && reply.data.token) dispatch({ type: GET_TOKEN_SUCCESS, token: reply.data.token });
      else dispatch({ type: GET_TOKEN_FAILED });
      return reply;
    })
    .finally(() => {
      fetching = undefined;
    });
  return fetching;
};

/** Makes a request with the public token; when the server no longer takes it, once more with a new one. */
export const withPublicToken =
  <T>(request: (token: string) => Promise<Reply<T>>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch, getState) => {
    const current = () => getState().token.token;
    if (!current()) {
      const fetched = await dispatch(getToken());
      if (!fetched.ok) return fetched; // whoever waits need not wait as long again for a refusal
    }
    const used = current();
    const reply = await request(used);
    const isRefused = (!reply.ok && reply.why === 'signed-out') || mayHaveEnded(reply);
    if (!isRefused) return reply;
    if (current() === used) await dispatch(getToken());
    return current() === used ? reply : request(current());
  };

/** Makes a request that is open to everybody: with the signed-in user's token, or with the public one. */
export const withAnyToken =
  <T>(request: (token: string) => Promise<Reply<T>>): AppThunk<Promise<Reply<T>>> =>
  (dispatch, getState) => {
    const session = sessionOf(getState());
    return session ? request(session.token) : dispatch(withPublicToken(request));
  };
