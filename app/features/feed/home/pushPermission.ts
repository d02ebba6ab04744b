import { strings } from '../../../config/strings';
import {
  PUSH_PERMISION_LATER_BUTTON_STATUS,
  PUSH_PERMISION_POP_COUNT,
  PUSH_PERMISION_STATUS,
} from '../../../core/actionTypes';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { getsetWlNotificationEnabled, setWlNotificationEnabled } from '../../../core/store/sessionFlags';
import type { AppThunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { isIOS } from '../../../platform/device';
import { push } from '../../../platform/push';
import { whenUntouched } from '../../../platform/touches';
import { notificationAsked } from '../../sharing/remindersActions';

/** After "Later" the question comes again when the feed has been opened this often. */
const OPENINGS = 20;

const updatePushPopUpCount = (count: number) => ({ type: PUSH_PERMISION_POP_COUNT, count }) as const;
const firstTimePermissionStatus = (firstPush: boolean) => ({ type: PUSH_PERMISION_STATUS, firstPush }) as const;
const laterButtonStatus = (later: boolean) => ({ type: PUSH_PERMISION_LATER_BUTTON_STATUS, later }) as const;

/** Lets the system ask. */
const request = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(notificationAsked(true));
  try {
    await push.askPermission();
    dispatch(laterButtonStatus(false));
  } catch {
    // asked again the next time
  }
};

/** After a refusal the system may not ask again. Then its settings are opened. */
const openSettingsForPush = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(notificationAsked(true));
  try {
    const answer = await push.askPermission();
    dispatch(laterButtonStatus(true));
    if (answer === 'denied') await push.openSettings();
  } catch {
    push.openSettings().catch(() => undefined);
  }
};

/** A question waits for its moment. The system must not ask before its explanation. */
let isWaiting = false;

/** Two taps that were meant for the feed would forbid messages for good. */
async function rightMoment() {
  isWaiting = true;
  await whenUntouched();
  isWaiting = false;
}

const invite =
  (accept: () => AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await rightMoment();
    dispatch(firstTimePermissionStatus(true));
    showAlert(strings('452'), strings('453'), [
      { text: strings('later_text'), onPress: () => dispatch(laterButtonStatus(true)) },
      { text: strings('236'), onPress: () => dispatch(accept()) },
    ]);
  };

const reportPermission =
  (isGranted: boolean): AppThunk =>
  (_, getState) => {
    if (getsetWlNotificationEnabled()) return;
    setWlNotificationEnabled(true);
    const { date: _date, ...properties } = commonProperties(getState());
    sendToAll('wl_notification_enabled', { ...properties, status: isGranted ? 'yes' : 'no' });
  };

/** Asks for push messages each time the home feed opens; on an iPhone with an explanation, and seldom after a "Later". */
export const checkPermission = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const permission = await push.permission();
  dispatch(reportPermission(permission === 'granted'));
  if (permission === 'granted' || isWaiting) return;
  const { isFirstPushPopUp, isLater, pushPopUpCount } = getState().milestones;
  if (isIOS && !isFirstPushPopUp) {
    await dispatch(invite(request));
  } else if (!isIOS || !isLater) {
    await rightMoment();
    dispatch(request());
  } else if (pushPopUpCount < OPENINGS) {
    dispatch(updatePushPopUpCount(pushPopUpCount + 1));
  } else if (permission === 'denied') {
    dispatch(updatePushPopUpCount(1));
    await dispatch(invite(openSettingsForPush));
  }
};
