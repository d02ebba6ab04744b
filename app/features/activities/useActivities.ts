import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk, RootState } from '../../core/store/types';
import { useFrontSelector } from '../../core/store/useFrontSelector';
import { _wl_calculateAge, isDueLater } from '../children/ages';
import { selectedKid } from '../children/selectors';
import type { ExerciseRecord } from '../program/exercises';
import { type CatalogueItem, type ForKid, getActivityCalculation } from '../program/getActivityCalculation';
import { withoutRepeats } from './catalogueLists';

/** The offered activities of an entry of the catalogue; without a child those of all ages. */
const getActivities =
  (of: CatalogueItem | undefined, kid?: ForKid): AppThunk<ExerciseRecord[]> =>
  (_, getState) => {
    const { exercises, kids } = getState();
    const found = getActivityCalculation(of, exercises.exercises, kids._wl_history, kid);
    return found.filter((activity) => activity.public === 1);
  };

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

export const useListedFor = (countsFrom?: 'duedate' | 'dob') =>
  useFrontSelector((state) => listedFor(state, countsFrom), shallowEqual);

/** The activities of an entry of the catalogue, for a child's age or for all ages. */
export function useActivities(of: CatalogueItem | undefined, forKid?: ForKid): ExerciseRecord[] {
  const dispatch = useAppDispatch();
  const catalogue = useFrontSelector((state) => state.exercises.exercises);
  const history = useFrontSelector(({ kids }) => (forKid?.id === undefined ? undefined : kids._wl_history[forKid.id]));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store's catalogue and history decide, too
  return useMemo(() => withoutRepeats(dispatch(getActivities(of, forKid))), [of?.item, forKid, catalogue, history]);
}
