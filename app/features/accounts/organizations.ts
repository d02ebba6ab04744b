import type { AppThunk } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import type { DomainInfo } from './userRecords';

// What the server knows about the organisation behind an e-mail address.

/** Asks how the address signs in, and whether it has an account. */
export const verifyDomain =
  (email: string): AppThunk<Promise<Reply<DomainInfo>>> =>
  async (dispatch) => {
    const reply = await dispatch(
      withPublicToken((token) =>
        Http.post<{ data?: DomainInfo } & DomainInfo>('users/b2b/verifydomain', { email }, { token }),
      ),
    );
    return reply.ok ? { ...reply, data: reply.data.data ?? reply.data } : reply;
  };

/** Codes with which the server confirms a person whom the identity provider has signed in. */
export const CONFIRMED_WITH_ACCOUNT = 1005;
export const CONFIRMED_WITHOUT_ACCOUNT = 9007;
export const SOMEONE_ELSE = 9008;

/** Has the server check the identity provider's access token. Its normal answer is a refusal with one of the codes. */
export const verifyAuth =
  (body: { email: string; auth0_token: string }): AppThunk<Promise<Reply>> =>
  (dispatch) =>
    dispatch(withPublicToken((token) => Http.post('users/b2b/verifyauth', body, { token })));

interface MailedCode {
  email: string;
  company_id?: number;
}

export const verifyCode =
  (body: MailedCode & { code: string }): AppThunk<Promise<Reply>> =>
  (dispatch) =>
    dispatch(withPublicToken((token) => Http.post('users/b2b/verify', body, { token })));

export const resendCode =
  (body: MailedCode): AppThunk<Promise<Reply>> =>
  (dispatch) =>
    dispatch(withPublicToken((token) => Http.post('users/b2b/resendcode', body, { token })));
