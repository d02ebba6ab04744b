import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import { QUEUED, unawaited } from '../../../data/outbox/queuedRequest';
import { showAlert } from '../../../platform/alert';
import type { VitalRecord } from '../vitals';
import { addVitals, deleteVitals, type GrowthChange, showGrowth, updateKidVital } from '../vitalsActions';
import { changedMeasures } from './entryForm';

/** Removes a child's entry here at once, then on the server. */
export const removeEntry =
  (kidId: number, { date }: VitalRecord): AppThunk =>
  (dispatch) => {
    dispatch(updateKidVital({ date }, 2, kidId));
    dispatch(deleteVitals({ kidId, date }));
  };

/**
 * Saves a new or a changed entry.
 *
 * @param isFormOpen whether the user can still try again; an entry whose form is gone is kept until the server takes it
 * @returns whether the entry is saved, or waits; otherwise the user has been told
 */
export const saveEntry =
  (kidId: number, entry: VitalRecord, edited?: VitalRecord, isFormOpen = () => true): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch(report('wl_vitals_save'));
    const { date } = entry;
    const from = edited && edited.date !== date ? edited.date : undefined;
    const set = changedMeasures(entry, from ? undefined : edited);
    if (edited && !from && Object.keys(set).length === 0) return true;
    const change: GrowthChange = { kidId, date, set, mode: edited ? 1 : 0, from };

    const outcome = await dispatch(addVitals(change));
    const hasFailed = outcome === 'FAILED' || outcome === 'NO_ANSWER';
    if (hasFailed && isFormOpen()) {
      showAlert(strings(outcome === 'NO_ANSWER' ? 'network_error' : 'something_went_wrong'));
      return false;
    }
    if (hasFailed) dispatch(unawaited(addVitals(change)));
    if (hasFailed || outcome === QUEUED) dispatch(showGrowth(change));
    return true;
  };
