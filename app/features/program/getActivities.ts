import type { AppThunk } from '../../core/store/types';
import type { ExerciseRecord } from './exercises';
import { type CatalogueItem, type ForKid, getActivityCalculation } from './getActivityCalculation';

/** The offered activities of an entry of the catalogue; without a child those of all ages. */
export const getActivities =
  (of: CatalogueItem | undefined, kid?: ForKid): AppThunk<ExerciseRecord[]> =>
  (_, getState) => {
    const { exercises, kids } = getState();
    const found = getActivityCalculation(of, exercises.exercises, kids._wl_history, kid);
    return found.filter((activity) => activity.public === 1);
  };
