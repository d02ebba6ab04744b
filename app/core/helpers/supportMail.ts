import { SUPPORT_ADDRESS } from '../../config/settings';
import { appVersion, isIOS, platformOS } from '../../platform/device';
import { composeMail } from '../../platform/mail';
import { deviceModel, systemVersion } from '../../platform/model';
import type { AppThunk, RootState } from '../store/types';

export function supportMail(state: RootState, to = SUPPORT_ADDRESS) {
  const { payload } = state.login;
  const device = state.device.device_id;
  const userId = payload ? payload.userId : '';
  const id = state.user.user.id === undefined ? '' : userId; // the account has not been loaded
  const lines = [
    'Wiggleloom',
    `App version: ${appVersion}`,
    `ID: ${isIOS ? userId : id} - ${device}`,
    `Platform: ${platformOS}`,
    `Model: ${deviceModel}`,
    `OS version: ${systemVersion}`,
  ];
  return {
    to,
    subject: `Wiggleloom Support (ID: ${id} - ${device})`,
    body: isIOS ? lines.map((line) => `\n      ${line}`).join('') : lines.join('\n'),
  };
}

/** Opens a mail to the support, or to another address, that says who writes and from which device. */
export const writeToSupport =
  (to?: string): AppThunk =>
  (_, getState) => {
    composeMail(supportMail(getState(), to));
  };
