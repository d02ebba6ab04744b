import { push } from '../../../platform/push';
import type { PushMessage } from '../../../platform/push.types';
import { navigate } from '../../navigation/service';
import type { AppThunk } from '../../store/types';
import { resetToDrawerStack, showFirstScreen } from './firstScreen';

const openMessage =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    if (message.messageAction === 'resetpassword')
      navigate('ResetPassword', { email: message.emial, token: message.messageActionId });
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
