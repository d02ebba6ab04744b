import type { RootState } from '../../core/store/types';
import { _wl_calculateAge, isDueLater } from '../children/ages';
import { selectedKid } from '../children/selectors';
import type { ForKid } from '../program/getActivityCalculation';

/**
 * Whose age the catalogue's lists follow; undefined when they hold the activities for all ages.
 *
 * @param countsFrom the day that an early child's age counts from
 */
export function listedFor(state: RootState, countsFrom: 'duedate' | 'dob' = 'duedate'): ForKid | undefined {
  if (state.kids.isFullCatalog) return undefined;
  const kid = selectedKid(state);
  if (!kid) return {};
  const record = state.kids._wl_kids[kid.id] ?? kid;
  if (isDueLater(record)) return undefined;
  const age = countsFrom === 'dob' ? _wl_calculateAge(record.dob) : _wl_calculateAge(record.dob, kid.id, kid);
  return { id: kid.id, age };
}
