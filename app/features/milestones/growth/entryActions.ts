import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import { QUEUED, unawaited } from '../../../data/outbox/queuedRequest';
import { showAlert } from '../../../platform/alert';
import type { VitalRecord } from '../vitals';
import { addVitals, deleteVitals, updateKidVital } from '../vitalsActions';
import { withStoredMeasures } from './entryForm';

/** Removes a child's entry here at once, then on the server. */
export const removeEntry =
  (kidId: number, { id, date }: VitalRecord): AppThunk =>
  (dispatch) => {
    dispatch(updateKidVital({ date }, 2, kidId));
    dispatch(deleteVitals(kidId, id, date));
  };

/**
 * Saves a new or a changed entry. One that moves to another day leaves its old day only once the new one is safe.
 *
 * @param isFormOpen whether the user can still try again; an entry whose form is gone is kept until the server takes it
 * @returns whether the entry is saved, or waits; otherwise the user has been told
 */
export const saveEntry =
  (kidId: number, entry: VitalRecord, edited?: VitalRecord, isFormOpen = () => true): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(report('wl_vitals_save'));
    const stays = edited?.date === entry.date;
    const stored = getState().vitals._wl_vitals[kidId]?.find(({ date }) => date === entry.date);
    const whole = stays ? entry : withStoredMeasures(entry, stored);
    const mode = edited ? 1 : 0;

    const outcome = await dispatch(addVitals(whole, mode, kidId));
    const hasFailed = outcome === 'FAILED' || outcome === 'NO_ANSWER';
    if (hasFailed && isFormOpen()) {
      showAlert(strings(outcome === 'NO_ANSWER' ? 'network_error' : 'something_went_wrong'));
      return false;
    }
    if (hasFailed) dispatch(unawaited(addVitals(whole, mode, kidId)));
    if (hasFailed || outcome === QUEUED) dispatch(updateKidVital(whole, mode, kidId));
    if (edited && !stays) dispatch(removeEntry(kidId, edited));
    return true;
  };
