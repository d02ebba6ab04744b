import { strings } from '../../config/strings';
import { formateEmail } from '../../core/helpers/emailAddress';
import type { AppThunk } from '../../core/store/types';
import type { Failure } from '../../data/http';
import { showAlert } from '../../platform/alert';
import { type IdentityRequest, readInvitation, signInAtProvider } from '../../platform/identity';
import { saveRegistrationValue } from '../sharing/remindersActions';
import { nextStep } from './firstStep';
import { verifyAuth, verifyDomain } from './organizations';
import { login } from './signIn';
import { addUser, type SignUpRecord } from './signUp';
import type { DomainInfo } from './userRecords';

/** How an organisation's member comes back from the identity provider. */
type Confirmation =
  | { type: 'has-account' | 'no-account' | 'cancelled' | 'provider-failed' | 'no-token' | 'refused' }
  | { type: 'someone-else'; message: string };

const CONFIRMED_WITH_ACCOUNT = 1005;
const CONFIRMED_WITHOUT_ACCOUNT = 9007;
const SOMEONE_ELSE = 9008;

function readConfirmation(answer: Failure): Confirmation {
  if (!('status' in answer)) return { type: 'refused' };
  const { status, code, internalMessage = '' } = answer;
  if (status === 200 && code === CONFIRMED_WITH_ACCOUNT) return { type: 'has-account' };
  if (status === 200 && code === CONFIRMED_WITHOUT_ACCOUNT) return { type: 'no-account' };
  if (status === 401 && code === SOMEONE_ELSE) return { type: 'someone-else', message: internalMessage };
  return { type: 'refused' };
}

/** Lets the identity provider sign a person in, and the server check who it was. */
const confirmMember =
  (email: string, request: IdentityRequest): AppThunk<Promise<Confirmation>> =>
  async (dispatch) => {
    const result = await signInAtProvider(request);
    if (result.type === 'failed') return { type: 'provider-failed' };
    if (result.type !== 'signed-in') return { type: result.type };
    const answer = await dispatch(verifyAuth({ email, auth0_token: result.accessToken }));
    return answer.ok ? { type: 'refused' } : readConfirmation(answer);
  };

/** Creates the account of a person whom the provider has confirmed. */
const addMember =
  (member: Omit<SignUpRecord, 'password' | 'auth0_verified'>, parent?: string): AppThunk =>
  (dispatch) => {
    dispatch(addUser({ ...member, password: '', auth0_verified: 1 }, parent, 1));
    dispatch(saveRegistrationValue(true));
  };

/** The way in for an address whose organisation has its own sign-in. */
export const signInWithOrganization =
  (
    email: string,
    { auth0_org_id, company_id }: DomainInfo,
    names: Pick<SignUpRecord, 'first_name' | 'last_name'>,
    parent?: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const confirmation = await dispatch(confirmMember(email, { organization: auth0_org_id, email }));
    switch (confirmation.type) {
      case 'has-account':
        await dispatch(login({ email, password: '', parent: 'LOGIN', auth0Verified: 1 }));
        break;
      case 'no-account':
        dispatch(addMember({ ...names, email, lang: getState().language.language, company_id }, parent));
        break;
      case 'someone-else':
        showAlert('', confirmation.message);
        break;
      case 'no-token':
      case 'refused':
        showAlert('', strings('failed'));
        break;
      default: // the person has cancelled, or the provider has shown what is wrong
    }
  };

/**
 * Signs up a member whose organisation has its own sign-in. It shows errors itself, except for one.
 *
 * @returns whether the provider knows this person as somebody else, or not at all
 */
export const signUpWithOrganization =
  (
    email: string,
    person: Pick<SignUpRecord, 'first_name' | 'last_name' | 'lang'>,
    parent?: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const reply = await dispatch(verifyDomain(email));
    const step = nextStep(reply);
    if (step.to === 'message') showAlert('', step.text);
    else if (step.to === 'organization') showAlert('', strings('user_already_registered'));
    else if (!reply.ok || step.to !== 'sign-up' || step.loginType !== 'okta_login')
      showAlert('', strings('Please_register_with_your_organisation_email'));
    else {
      const { invitation_url = '', company_id } = reply.data;
      const address = formateEmail(email);
      const confirmation = await dispatch(confirmMember(address, readInvitation(invitation_url)));
      switch (confirmation.type) {
        case 'no-account':
          dispatch(addMember({ ...person, email: email.trim(), company_id }, parent));
          break;
        case 'has-account':
          showAlert('', strings('user_already_registered'));
          break;
        case 'refused':
          showAlert('', strings('failed'));
          break;
        default:
          return confirmation.type === 'someone-else' || confirmation.type === 'provider-failed';
      }
    }
    return false;
  };
