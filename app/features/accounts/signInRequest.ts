import type { Session } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { number, record, text } from '../../data/answers/readers';
import { ownUuid } from '../../data/deviceRegister';
import { Http, type Reply } from '../../data/http';
import { phoneId } from '../../platform/model';

export interface SignIn {
  email: string;
  /** Empty for a person whom the identity provider has confirmed, and for one who has forgotten it. */
  password: string;
  /** "LOGIN" for the sign-in screens, else what a sign-up was made for. */
  parent?: string;
  auth0Verified?: 0 | 1;
}

const session = record<Session>({ userId: number, token: text });

/** Only asks the server; what follows a sign-in is up to the caller. */
export const askForSession =
  ({ email, password, auth0Verified }: SignIn): AppThunk<Promise<Reply<Session>>> =>
  async (dispatch, getState) => {
    const uuid = dispatch(ownUuid(await phoneId()));
    const { token, user } = getState();
    const body = {
      email: email.trim(),
      password: password.trim(),
      uuid,
      lang: user.language || 'en',
      auth0_verified: auth0Verified ?? 0,
    };
    return Http.post('login', body, { token: token.token, reads: session, arrived: null });
  };
