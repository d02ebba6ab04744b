import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch } from '../../core/store/hooks';
import type { ExerciseRecord } from '../program/exercises';
import { getActivities } from '../program/getActivities';
import type { CatalogueItem, ForKid } from '../program/getActivityCalculation';
import { withoutRepeats } from './catalogueLists';
import { listedFor } from './listedFor';
import { useFrontSelector } from './useFrontSelector';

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
