import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { isUnheard } from '../../data/failure';
import { showFailure } from '../../data/failureAlerts';
import { type Failure, Http } from '../../data/http';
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

/** A try whose answer was lost, this one or an earlier one, may have deleted the account, and its session with it. */
const isGone =
  (failure: Failure): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { email } = getState().user.user;
    const mayBeGone = isUnheard(failure) || failure.why === 'signed-out';
    return mayBeGone && !!email && nextStep(await dispatch(verifyDomain(email))).to === 'sign-up';
  };

/** Deletes the signed-in user's account; the session on this device ends with the logout that follows. */
export const deleteAccFeedbackQuestions =
  (reasons: DeletionReasons): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    const reply = await Http.delete(`users/${userId}/deleteuseraccount`, { ...reasons }, { token });
    if (!reply.ok && !(await dispatch(isGone(reply)))) {
      showFailure(reply);
      return 'FAILED';
    }
    dispatch(noteEnd());
    dispatch(queueDropped(userId));
    dispatch(report('wl_account_delete_success'));
    return 'SUCCESS';
  };
