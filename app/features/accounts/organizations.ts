import type { AppThunk } from '../../core/store/types';
import { inDataOrNot } from '../../data/answers/readers';
import { Http, type Reply } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import { nextStep } from './firstStep';
import { type DomainInfo, domainInfo } from './userRecords';

// What the server knows about the organisation behind an e-mail address.

/** Asks how the address signs in, and whether it has an account. */
export const verifyDomain =
  (email: string): AppThunk<Promise<Reply<DomainInfo>>> =>
  (dispatch) => {
    const reads = inDataOrNot(domainInfo);
    return dispatch(
      withPublicToken((token) => Http.post('users/b2b/verifydomain', { email }, { token, reads, arrived: null })),
    );
  };

/** Has the server check the identity provider's access token. Even its good answers are refusals, told apart by their codes. */
export const verifyAuth =
  (body: { email: string; auth0_token: string }): AppThunk<Promise<Reply>> =>
  (dispatch) =>
    dispatch(withPublicToken((token) => Http.post('users/b2b/verifyauth', body, { token, arrived: null })));

interface MailedCode {
  email: string;
  company_id?: number;
}

/** Proves an address by its mailed code, which counts once. The account can sign in from then on. */
export const verifyCode =
  (body: MailedCode & { code: string }): AppThunk<Promise<Reply>> =>
  (dispatch) => {
    const arrived = async () => nextStep(await dispatch(verifyDomain(body.email))).to === 'login';
    return dispatch(withPublicToken((token) => Http.post('users/b2b/verify', body, { token, arrived })));
  };

export const resendCode =
  (body: MailedCode): AppThunk<Promise<Reply>> =>
  (dispatch) =>
    dispatch(withPublicToken((token) => Http.post('users/b2b/resendcode', body, { token, arrived: null })));
