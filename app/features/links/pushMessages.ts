import { report } from '../../core/analytics/report';
import { leaveLayers } from '../../core/layers';
import { resetAndNavigate, resetNavigation } from '../../core/navigation/service';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { push } from '../../platform/push';
import type { PushMessage } from '../../platform/push.types';
import { isHomeFeedOpen, storeTarget } from './homeFeed';
import { openTarget } from './openTarget';
import { openPasswordPage } from './router';
import type { Target } from './target';

const RESET = 'resetpassword';

const openReset = ({ emial, messageActionId }: PushMessage) =>
  openPasswordPage({ email: emial, token: messageActionId });

const targetOf = ({ messageAction, messageActionId }: PushMessage): Target => ({
  page: messageAction,
  data: messageActionId,
});

const storeMessage = (message: PushMessage) => {
  const { messageAction, messageActionId, customData1, customData2 } = message;
  const url = `wiggleloom://${messageAction}/${messageActionId}/${customData1}/${customData2}`;
  return storeTarget(targetOf(message), 'push', url);
};

/** The token for a new password must not be seen by anybody else. */
const reportMessage = ({ messageAction, messageActionId }: PushMessage) =>
  report('wl_notifications', { messageAction, messageActionId: messageAction === RESET ? '' : messageActionId });

/** For a message that was tapped while the app runs: the home feed opens again, and then the page of the message. */
export const notificationHandle =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    leaveLayers();
    dispatch(reportMessage(message));
    if (message.messageAction === RESET) {
      openReset(message);
    } else if (sessionOf(getState())) {
      dispatch(storeMessage(message));
      resetNavigation();
    } else {
      resetAndNavigate('Welcome');
    }
  };

/** For the message whose tap has started the app. It can come before or after the home feed. */
const openLaunchMessage =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    dispatch(reportMessage(message));
    if (!sessionOf(getState())) return;
    leaveLayers();
    dispatch(isHomeFeedOpen() ? openTarget(targetOf(message)) : storeMessage(message));
  };

/** @param firstScreen ends once the first screen has been chosen */
export const createNotificationListeners =
  (firstScreen: Promise<void>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    push.onOpened((message) => dispatch(notificationHandle(message)));
    const message = await push.launchMessage().catch(() => undefined);
    if (!message) return;
    dispatch(openLaunchMessage(message));
    if (message.messageAction === RESET) firstScreen.then(() => openReset(message));
  };
