import { strings } from '../../config/strings';
import { showAlert } from '../../platform/alert';

/** Asks before an enrolment is given up. */
export const confirmCancelling = (onYes: () => void) =>
  showAlert('', strings('cancel_enroll_desc'), [{ text: 'Yes', onPress: onYes }, { text: 'No' }]);
