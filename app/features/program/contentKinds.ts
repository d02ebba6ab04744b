import { each, number, record } from '../../data/answers/readers';
import type { ContentKind } from '../../data/sync/contentKind';
import type { Counters } from '../../data/sync/lists';
import { loadKind } from '../../data/sync/loadKind';
import { type AffiliatesReply, affiliatesReply, fetchAffialtesFailed, insertOrUpdateAffialtes } from './affiliates';
import {
  clearExerciseSyncValues,
  type ExercisesReply,
  exercisesReply,
  fetchExerciseFailed,
  insertOrUpdateExercises,
  syncExercise,
  updateExerciseCount,
} from './exercisesActions';
import {
  clearMaterialsSyncValues,
  fetchMaterialsFaild,
  insertOrUpdateMaterials,
  type MaterialsReply,
  materialsReply,
} from './materialsActions';

const EVERYTHING = { syncCount: 0, mdate: '' };

export const activitiesKind: ContentKind<ExercisesReply> = {
  path: 'exercises',
  reads: exercisesReply,
  shownBy: { routes: ['My Feed', 'Activities_Tab', 'AllActivities'], otherwise: 'next' },
  everything: EVERYTHING,
  held: ({ exercises }) => ({ syncCount: exercises.exercisesSyncCount, mdate: exercises.mdate }),
  count: (body) => body.exercisesDeltaCount,
  store: insertOrUpdateExercises,
  forget: clearExerciseSyncValues,
  failed: fetchExerciseFailed,
  reloadFlag: { isSet: ({ exercises }) => exercises.shouldSync, clear: () => syncExercise(false) },
};

export const materialsKind: ContentKind<MaterialsReply> = {
  path: 'materials',
  reads: materialsReply,
  shownBy: { routes: ['MaterialsAndProductsStack'], otherwise: 'last' },
  everything: EVERYTHING,
  held: (state) => ({ syncCount: state.materials.materialsSyncCount, mdate: state.materials.mdate }),
  count: (body) => body.materailsDeltaCount,
  store: insertOrUpdateMaterials,
  forget: clearMaterialsSyncValues,
  failed: fetchMaterialsFaild,
};

export const affiliatesKind: ContentKind<AffiliatesReply> = {
  path: 'affiliates',
  reads: affiliatesReply,
  shownBy: { routes: ['MaterialsAndProductsStack'], otherwise: 'last' },
  everything: EVERYTHING,
  held: (state) => ({ syncCount: state.affiliates.affiliatesSyncCount, mdate: state.affiliates.mdate }),
  count: (body) => body.affiliatesDeltaCount,
  store: insertOrUpdateAffialtes,
  forget: 'not needed',
  failed: fetchAffialtesFailed,
};

export const activityCounters: Counters<{ id: number; view_count: number }> = {
  path: 'exercises/analytics',
  reads: record(each(number, 'id', 'view_count')),
  store: updateExerciseCount,
};

export const syncExerciseNow = () => loadKind(activitiesKind, { everything: true });
