import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import { QUEUED, unawaited } from '../../../data/outbox/queuedRequest';
import { returnedRequests, withdrawUnsent } from '../../../data/outbox/sent';
import { showAlert } from '../../../platform/alert';
import type { Measures, VitalRecord } from '../vitals';
import { addVitals, deleteVitals, type GrowthChange, showGrowth, updateKidVital } from '../vitalsActions';
import { changedMeasures } from './entryForm';

/** Takes back an entry that has not left this phone yet: the other parent may have entered something for the day. */
const withdrawNew =
  (kidId: number, { id, date }: VitalRecord): AppThunk<boolean> =>
  (dispatch) =>
    id === undefined && dispatch(withdrawUnsent(addVitals({ kidId, date, set: {}, mode: 0 })));

/** Removes a child's entry here at once, then on the server. */
export const removeEntry =
  (kidId: number, entry: VitalRecord): AppThunk =>
  (dispatch) => {
    const { date } = entry;
    const isWithdrawn = dispatch(withdrawNew(kidId, entry));
    dispatch(updateKidVital({ date }, 2, kidId));
    if (!isWithdrawn) dispatch(deleteVitals({ kidId, date }));
  };

/** The form's first try may have arrived all the same: it leaves the day as it was. */
const takeBack =
  (kidId: number, date: string): AppThunk =>
  (dispatch, getState) => {
    const [tried] = returnedRequests(getState(), addVitals({ kidId, date, set: {}, mode: 0 }));
    if (!tried) return;
    const before = tried.before as Measures | undefined;
    const names = Object.keys((tried.change as GrowthChange).set) as (keyof Measures)[];
    const set = Object.fromEntries(names.map((name) => [name, before?.[name] ?? '']));
    dispatch(unawaited(addVitals({ kidId, date, set, mode: 1 })));
  };

export interface FormInView {
  /** Whether the user can still try again: an entry whose form is gone is kept until the server takes it. */
  isOpen: () => boolean;
  /** The day for which it has tried to save the entry before. */
  triedDay?: string;
}

/**
 * Saves a new or a changed entry.
 *
 * @returns whether the entry is saved, or waits; otherwise the user has been told
 */
export const saveEntry =
  (
    kidId: number,
    entry: VitalRecord,
    edited?: VitalRecord,
    { isOpen, triedDay }: FormInView = { isOpen: () => true },
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    dispatch(report('wl_vitals_save'));
    const { date } = entry;
    const left = edited && edited.date !== date ? edited.date : undefined;
    const isNew = !edited || (left !== undefined && dispatch(withdrawNew(kidId, edited)));
    if (isNew && left) dispatch(updateKidVital({ date: left }, 2, kidId));
    const from = isNew ? undefined : left;
    const set = changedMeasures(entry, isNew ? undefined : edited);
    if (!isNew && !from && Object.keys(set).length === 0) return true;
    const { weight, height, head } = edited ?? {};
    const move = from ? { from, moved: { weight, height, head } } : {};
    const change: GrowthChange = { kidId, date, set, mode: isNew ? 0 : 1, ...move };

    const saving = dispatch(addVitals(change));
    if (triedDay && triedDay !== date && triedDay !== left) dispatch(takeBack(kidId, triedDay));
    const outcome = await saving;
    const hasFailed = outcome === 'FAILED' || outcome === 'NO_ANSWER';
    if (hasFailed && isOpen() && !left) {
      // an entry that changes its day is never given back: it would stand on both, or nowhere
      showAlert(strings(outcome === 'NO_ANSWER' ? 'network_error' : 'something_went_wrong'));
      return false;
    }
    if (hasFailed) dispatch(unawaited(addVitals(change)));
    if (hasFailed || outcome === QUEUED) dispatch(showGrowth(change));
    return true;
  };
