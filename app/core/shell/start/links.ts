import { readResetLink } from '../../../features/accounts/resetLink';
import { push } from '../../../platform/push';
import type { PushMessage } from '../../../platform/push.types';
import { navigate } from '../../navigation/service';
import type { AppThunk } from '../../store/types';
import { resetToDrawerStack, showFirstScreen } from './firstScreen';

const openReset = (email: string, token: string) => navigate('ResetPassword', { email, token });

/** @returns whether the link decided what is on screen */
export function openLinkIntoApp(link: string): boolean {
  const reset = readResetLink(link);
  if (reset) openReset(reset.email, reset.token);
  return Boolean(reset);
}

const openMessage =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    if (message.messageAction === 'resetpassword') openReset(message.emial, message.messageActionId);
    else if (getState().login.payload) dispatch(resetToDrawerStack(false));
    else dispatch(showFirstScreen());
  };

/** For messages that are tapped while the app runs, and the one that started it. */
export const listenToPushMessages = (): AppThunk => (dispatch) => {
  push.onOpened((message) => dispatch(openMessage(message)));
  push
    .launchMessage()
    .then((message) => {
      if (message?.messageAction === 'resetpassword') dispatch(openMessage(message));
    })
    .catch(() => undefined);
};
