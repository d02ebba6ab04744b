import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { showFailure } from '../../data/failureAlerts';
import { Http } from '../../data/http';
import { queueDropped } from '../../data/outbox/network';
import { nextStep } from './firstStep';
import { noteEnd } from './logout';
import { verifyDomain } from './organizations';

/** Why an account is deleted: "1" for the chosen reason. */
export interface DeletionReasons {
  response_1: '0' | '1';
  response_2: '0' | '1';
  response_3: '0' | '1';
  response_other: string;
}

/**
 * Whether the account is gone: nobody has its address any more. An earlier attempt may have deleted it, and ended its
 * session.
 */
const isGone = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { email } = getState().user.user;
  return !!email && nextStep(await dispatch(verifyDomain(email))).to === 'sign-up';
};

/** Deletes the signed-in user's account; the session on this device ends with the logout that follows. */
export const deleteAccFeedbackQuestions =
  (reasons: DeletionReasons): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    const arrived = () => dispatch(isGone());
    const reply = await Http.delete(`users/${userId}/deleteuseraccount`, { ...reasons }, { token, arrived });
    if (!reply.ok && !(reply.why === 'signed-out' && (await arrived()))) {
      showFailure(reply);
      return 'FAILED';
    }
    dispatch(noteEnd());
    dispatch(queueDropped(userId));
    dispatch(report('wl_account_delete_success'));
    return 'SUCCESS';
  };
