import { failureText, strings } from '../config/strings';
import { eventsMixpanel, sendToAll } from '../core/analytics/events';
import type { AppThunk } from '../core/store/types';
import { type AlertButton, showAlert } from '../platform/alert';
import { failureSummary } from './failure';
import type { Failure } from './http';

/** Tells why a request has failed, unless its user has left. A refusal by a code comes with a successful status. */
export function showFailure(failure: Failure) {
  if (failure.why === 'aborted') return;
  if (!('status' in failure)) showAlert('', strings('network_error'));
  else showAlert('', failureText(failure.status < 300 ? failure.code : failure.status));
}

/** Reports a request without an answer, as a problem of the connection or of the server. */
export const reportNoAnswer =
  (type: string, failure: Failure): AppThunk =>
  (_, getState) => {
    if (failure.why === 'aborted') return;
    const properties = { type, payload: JSON.stringify(failureSummary(failure)) };
    const { isConnected } = getState().network;
    if (isConnected) sendToAll('wl_log_invalid_error', properties);
    else eventsMixpanel('wl_log_network_not_connected', properties);
    showAlert('', strings(isConnected ? 'something_went_wrong' : 'network_error'));
  };

/** Tells the user what could not be saved, a line for each entry. */
export const showLost = (lines: Iterable<string>, buttons?: AlertButton[]) =>
  showAlert(strings('something_went_wrong'), [strings('not_saved'), ...lines].join('\n'), buttons);
