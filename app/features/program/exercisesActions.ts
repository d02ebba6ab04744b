import type { CategoryEntry } from '../../config/catalogue/categories';
import type { PlaceEntry } from '../../config/catalogue/places';
import { DATE_FORMAT } from '../../config/constants';
import {
  ACTIONS_PERFORMED,
  CLEAR_EXERCISE_SYNC_VALUES,
  FETCH_EXERCISE_FAILED,
  FETCH_EXERCISES_COUNT_SUCCESS,
  FETCH_EXERCISES_SUCCESS,
  RESET_WL_LAST_ACTIVITY,
  SAVE_WL_LAST_ACTIVITY,
  SET_ACTIVITY,
  SYNC_EXERCISE,
  UPDATE_CUSTOM_TAB_INDEX,
  UPDATE_SELECTED_CATEGORY,
  UPDATE_SELECTED_PLACE,
} from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { number, record, text, wholeList } from '../../data/answers/readers';
import { type Extent, mergeAnswer, nextCount } from '../../data/sync/delta';
import { type ExerciseRecord, exerciseRecord } from './exercises';
import { generateKidsCategory } from './generateActivityCategory';

export interface ExercisesReply {
  data: ExerciseRecord[];
  exercisesDeltaCount: number;
  exercisesLastDate: string;
}

export const exercisesReply = record<ExercisesReply>({
  data: wholeList(exerciseRecord),
  exercisesDeltaCount: number,
  exercisesLastDate: text,
});

/** The public activities that support each milestone, by the milestone's id. */
export function getRelatedActivities(exercises: ExerciseRecord[]): Record<string, number[]> {
  const related: Record<string, number[]> = {};
  for (const exercise of exercises) {
    if (exercise?.public !== 1 || !exercise.milestones) continue;
    for (const milestone of exercise.milestones.split(',')) {
      if (milestone === '') continue;
      related[milestone] ??= [];
      related[milestone].push(exercise.id);
    }
  }
  return related;
}

/** Lays an answer over the stored catalogue. */
export const insertOrUpdateExercises =
  ({ data, exercisesDeltaCount: count, exercisesLastDate: mdate }: ExercisesReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const state = getState().exercises;
    const records = mergeAnswer(state.exercises, data, extent);
    const syncCount = nextCount(extent, count);
    const unchanged = records === state.exercises && state.mdate === mdate && state.exercisesSyncCount === syncCount;
    if (unchanged && state.exercisesCount === count) return;
    dispatch({
      type: FETCH_EXERCISES_SUCCESS,
      exercises: records,
      exercisesCount: count,
      exercisesSyncCount: syncCount,
      mdate,
      lastFetchDatetime: formatDate(Date.now(), DATE_FORMAT),
      relatedActivities: records === state.exercises ? state.relatedActivities : getRelatedActivities(records),
    });
    // The first catalogue: nothing else would build the lists.
    if (state.exercises.length === 0 && records.length > 0) dispatch(generateKidsCategory());
  };

export const fetchExerciseFailed = (error: unknown) => ({ type: FETCH_EXERCISE_FAILED, error }) as const;

export const updateExerciseCount =
  (counts: { id: number; view_count: number }[]): AppThunk =>
  (dispatch, getState) => {
    const views = new Map(counts.map(({ id, view_count }) => [id, view_count]));
    const stored = getState().exercises.exercises;
    const exercises = stored.map((exercise) => {
      const view_count = views.get(exercise.id);
      return view_count === undefined || view_count === exercise.view_count ? exercise : { ...exercise, view_count };
    });
    if (exercises.some((exercise, at) => exercise !== stored[at])) {
      dispatch({ type: FETCH_EXERCISES_COUNT_SUCCESS, exercises });
    }
  };

export const clearExerciseSyncValues = () => ({ type: CLEAR_EXERCISE_SYNC_VALUES }) as const;
export const syncExercise = (payload: boolean) => ({ type: SYNC_EXERCISE, payload }) as const;
export const setActivity = (activity: ExerciseRecord) => ({ type: SET_ACTIVITY, activity }) as const;
export const _wl_lastActivitySaveId = (_wl_lastActivity: { id: number; kid_id: number }) =>
  ({ type: SAVE_WL_LAST_ACTIVITY, _wl_lastActivity }) as const;
export const _wl_lastActivityReset = () =>
  ({ type: RESET_WL_LAST_ACTIVITY, _wl_lastActivity: { id: null, kid_id: null } }) as const;
export const isActionsPerformed = (actionsPerformed: boolean) =>
  ({ type: ACTIONS_PERFORMED, actionsPerformed }) as const;
export const updateCustomTabIndex = (customTabIndex: number) =>
  ({ type: UPDATE_CUSTOM_TAB_INDEX, customTabIndex }) as const;
export const updateSeletedCategory = (selectedCategory: CategoryEntry, selectedCategoryIndex: number) =>
  ({ type: UPDATE_SELECTED_CATEGORY, selectedCategory, selectedCategoryIndex }) as const;
export const updateSeletedPlace = (selectedPlace: PlaceEntry, selectedPlaceIndex: number) =>
  ({ type: UPDATE_SELECTED_PLACE, selectedPlace, selectedPlaceIndex }) as const;
