import type { Language } from '../../config/strings';
import { strings } from '../../config/strings';
import { ADD_CHILD, STORE_DOMAIN_DATA } from '../../core/actionTypes';
import { resetAndNavigate, resetNavigation } from '../../core/navigation/service';
import type { Session } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inDataOrNot, maybe, number, type Reader, record } from '../../data/answers/readers';
import { reportNoAnswer, showFailure } from '../../data/failureAlerts';
import { type Failure, Http, type Reply } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import { type SyncContext, sync } from '../../data/sync/sync';
import { showAlert } from '../../platform/alert';
import { changeContentLanguage } from './contentLanguage';
import { nextStep } from './firstStep';
import { PASSWORD_MISMATCH } from './login';
import { verifyCode, verifyDomain } from './organizations';
import { _campaignNavigation, addUserSuccess } from './registration';
import { login } from './signIn';
import { askForSession } from './signInRequest';
import { acceptTerms } from './terms';
import { addingUser, addUserFailed } from './userActions';
import type { DomainInfo } from './userRecords';

export interface SignUpRecord {
  first_name: string;
  last_name: string;
  email: string;
  /** Empty for a person whom the identity provider has confirmed. */
  password: string;
  lang: Language;
  auth0_verified: 0 | 1;
  company_id?: number;
}

/** The answer's code when a verification code was mailed. */
export const CODE_MAILED = 1007;
const ADDRESS_TAKEN = 1005;

type AccountReply = Reply<{ code?: number }>;

/** Mostly the status says all. */
const reads: Reader<{ code?: number }> = (told) => inDataOrNot(record({ code: maybe(number) }))(told ?? {});

const NOT_VERIFIED = 7007;

const createAccount =
  (account: SignUpRecord): AppThunk<Promise<AccountReply>> =>
  (dispatch) => {
    const arrived = async () => {
      const { to } = nextStep(await dispatch(verifyDomain(account.email)));
      if (to === 'login' || to === 'organization') return {}; // the sign-in that follows tells whose account it is
      const session = await dispatch(askForSession(account));
      return 'code' in session && session.code === NOT_VERIFIED ? { code: CODE_MAILED } : undefined;
    };
    return dispatch(withPublicToken((token) => Http.post('users', account, { token, reads, arrived, success: 201 })));
  };

const failed =
  (text?: string): AppThunk =>
  (dispatch) => {
    dispatch(addUserFailed());
    if (text !== undefined) showAlert('', text);
  };

/** The account is there. It may be this very one, when the answer to an earlier try was lost: the password tells. */
const isTaken = (reply: Reply) => !reply.ok && 'code' in reply && reply.status < 300 && reply.code === ADDRESS_TAKEN;

const accountRefused =
  (failure: Failure): AppThunk =>
  (dispatch) => {
    dispatch(addUserFailed());
    if (!('status' in failure)) dispatch(reportNoAnswer('addUser', failure));
    else if (isTaken(failure)) showAlert('', strings('user_already_registered'));
    else showFailure(failure);
  };

/**
 * Signs up: the organisation behind the address decides how. Answers with the account reply where the address has to
 * be verified by a mailed code first.
 */
export const addUser =
  (record: SignUpRecord, parent?: string, auth0Verified: 0 | 1 = 0): AppThunk<Promise<AccountReply | undefined>> =>
  async (dispatch) => {
    dispatch(addingUser());
    if (auth0Verified === 1) return dispatch(normalAddUser(record, parent, auth0Verified));

    const domain = await dispatch(verifyDomain(record.email));
    if (!domain.ok) {
      if ('status' in domain && domain.status === 400) return dispatch(normalAddUser(record, parent, auth0Verified));
      if (domain.why === 'refused' && domain.status === 200) dispatch(failed(domain.userMessage));
      else dispatch(failed(strings('failed')));
      return undefined;
    }
    switch (domain.status === 200 && domain.data.code ? domain.data.auth_method : undefined) {
      case 'domain':
        return dispatch(addMemberOf(domain.data, record));
      case 'sso':
        dispatch(failed(strings('Please_register_with_Okta_sign_up')));
        return undefined;
      case 'none':
      case null:
        return dispatch(normalAddUser(record, parent, auth0Verified));
      default:
        dispatch(failed(strings('failed')));
        return undefined;
    }
  };

const normalAddUser =
  (record: SignUpRecord, parent: string | undefined, auth0Verified: 0 | 1): AppThunk<Promise<undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(createAccount(record));
    if (isTaken(reply) || (reply.ok && reply.status === 201)) {
      const session = await dispatch(userLogin(record, parent, auth0Verified));
      const isOther = !session.ok && 'code' in session && session.code === PASSWORD_MISMATCH;
      if (isOther) showAlert('', strings('user_already_registered'));
    } else if (reply.ok) dispatch(failed());
    else dispatch(accountRefused(reply));
    return undefined;
  };

/** An account of an organisation that proves its members' addresses by a mailed code. */
const addMemberOf =
  (domainInfo: DomainInfo, record: SignUpRecord): AppThunk<Promise<AccountReply>> =>
  async (dispatch) => {
    const reply = await dispatch(createAccount({ ...record, auth0_verified: 0, company_id: domainInfo.company_id }));
    if (reply.ok && reply.status === 201) {
      dispatch({ type: STORE_DOMAIN_DATA, domainInfo });
      dispatch(addUserSuccess());
    } else if (reply.ok) dispatch(failed());
    else dispatch(accountRefused(reply));
    return reply;
  };

/** Ends the sign-up once the content in its language has come, or cannot be had now. */
const openHomeFeed: SyncContext = (stored) => (dispatch) => {
  dispatch(addUserSuccess());
  if (stored) resetNavigation({ parent: 'fma' });
  else resetAndNavigate('DrawerStack', { parent: 'fma' });
};

/** The sign-in that follows a sign-up, and the way to the first screen. */
const userLogin =
  (
    { email, password }: SignUpRecord,
    parent?: string,
    auth0Verified: 0 | 1 = 0,
    noLoader = false,
  ): AppThunk<Promise<Reply<Session>>> =>
  async (dispatch, getState) => {
    const language = getState().user.language;
    const newLanguage = getState().language.language !== language;
    if (!noLoader) dispatch(addingUser());

    const reply = await dispatch(login({ email, password, parent, auth0Verified }));
    if (!reply.ok || reply.status !== 200 || !reply.data.token) {
      dispatch(addUserFailed());
      return reply;
    }
    if (newLanguage) dispatch(changeContentLanguage(language));
    if (parent === ADD_CHILD) {
      if (newLanguage) dispatch(sync());
      dispatch(addUserSuccess());
      dispatch(_campaignNavigation('fma'));
      return reply;
    }
    dispatch(acceptTerms());
    if (newLanguage) {
      dispatch(sync(openHomeFeed));
      return reply;
    }
    dispatch(addUserSuccess());
    resetNavigation({ parent: 'fma' });
    return reply;
  };

const WRONG_CODE = 9003;

/** Proves a new member's address by the mailed code, and signs in. */
export const signInWithCode =
  (account: SignUpRecord, code: string, parent?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(addingUser());
    const company_id = getState().user.domainInfo?.company_id;
    const reply = await dispatch(verifyCode({ email: account.email, code, company_id }));
    const isWrong = !reply.ok && 'code' in reply && reply.code === WRONG_CODE;
    // it counts once: an earlier try may have proved the address, and only the sign-in after it has failed
    const isProven = isWrong && nextStep(await dispatch(verifyDomain(account.email))).to === 'login';
    if (isProven || (reply.ok && reply.status === 200)) await dispatch(userLogin(account, parent, 0, true));
    else if (reply.ok) dispatch(failed(strings('failed')));
    else if ('status' in reply && reply.status === 400) dispatch(failed(reply.userMessage));
    else if (isWrong) dispatch(failed(strings('invalid_Verification_code')));
    else {
      dispatch(addUserFailed());
      showFailure(reply);
    }
  };
