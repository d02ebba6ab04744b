import type { CategoryEntry } from '../../config/catalogue/categories';
import type { MilestoneGroup } from '../../config/catalogue/milestoneGroups';
import type { PlaceEntry } from '../../config/catalogue/places';
import {
  ACTIONS_PERFORMED,
  CLEAR_EXERCISE_SYNC_VALUES,
  FETCH_EXERCISE_FAILED,
  FETCH_EXERCISES_COUNT_SUCCESS,
  FETCH_EXERCISES_SUCCESS,
  GET_CATEGORIES,
  GET_PLACES,
  GET_WL_MILESTONES,
  RESET_WL_LAST_ACTIVITY,
  SAVE_WL_LAST_ACTIVITY,
  SET_ACTIVITY,
  SYNC_EXERCISE,
  UPDATE_CUSTOM_TAB_INDEX,
  UPDATE_SELECTED_CATEGORY,
  UPDATE_SELECTED_PLACE,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { type Replacements, type ReplacingAction, replacedBy } from '../../core/store/replacing';
import { each, flag, number, type Reader, record, text } from '../../data/answers/readers';

/** An activity as the server sends it, without the flags that are 0. */
export interface ExerciseRecord {
  id: number;
  title: string;
  title_es: string;
  /** The category's name in the language of the catalogue. */
  category: string;
  /** Month of age. */
  month: number;
  order: number;
  /** Only activities with 1 are offered. */
  public: number;
  /** The milestones that it supports: "1,6". */
  milestones: string;
  vimeo_sd: string;
  activity_label: string;
  objective: string;
  description: string;
  /** HTML with links. */
  materials: string;
  view_count: number;
  /** 1 for each place ("key_home") and milestone group ("milestone_sitting") that it suits. */
  [flag: `key_${string}` | `milestone_${string}` | `milestones_${string}`]: number | undefined;
}

const exerciseFields = record({
  ...each(number, 'id', 'month', 'order', 'public', 'view_count'),
  ...each(text, 'title', 'title_es', 'category', 'milestones', 'vimeo_sd', 'activity_label', 'objective'),
  ...each(text, 'description', 'materials'),
});

const FLAG = /^(key|milestones?)_/;

/** Only flags with 1 count. The others are two thirds of the catalogue, which every start has to read. */
export const exerciseRecord: Reader<ExerciseRecord> = (told) => {
  const fields: Record<string, unknown> = exerciseFields(told);
  const exercise: Record<string, unknown> = {};
  for (const name of Object.keys(fields)) {
    const value = fields[name];
    if (value === 1 || !FLAG.test(name)) exercise[name] = value;
    else if (flag(value) === 1) exercise[name] = 1;
  }
  return exercise as unknown as ExerciseRecord;
};

/** Stands for "none selected" where an entry of the catalogue's tables is expected. */
export interface NoEntry {
  id?: undefined;
}
export const NO_ENTRY: NoEntry = {};

export interface ExercisesState {
  exercises: ExerciseRecord[];
  /** How many the server has. */
  exercisesCount: number;
  /** How many the next sync names as held. */
  exercisesSyncCount: number;
  /** The server's date text; catalogue screens reload when it changes. */
  mdate: string;
  lastFetchDatetime: string;
  /** The public activities of each milestone. */
  relatedActivities: Record<string, number[]>;
  error: unknown;
  /** The next sync loads the whole catalogue again. */
  shouldSync: boolean;
  categories: CategoryEntry[];
  selectedCategory: CategoryEntry | NoEntry;
  selectedCategoryIndex: number;
  updateCategoryCount: number;
  places: PlaceEntry[];
  selectedPlace: PlaceEntry | NoEntry;
  selectedPlaceIndex: number;
  updatePlaceCount: number;
  _wlMilestones: MilestoneGroup[];
  /** Open in the details view; empty: none. */
  activity: ExerciseRecord | NoEntry;
  /** Opened and left without an outcome. */
  _wl_lastActivity: { id?: number | null; kid_id?: number | null };
  actionsPerformed: boolean;
  /** The catalogue's top tab: 1 category, 2 milestone, 3 place, 4 age or history. */
  customTabIndex: number;
}

const initialState: ExercisesState = {
  exercises: [],
  exercisesCount: 0,
  exercisesSyncCount: 0,
  mdate: '',
  lastFetchDatetime: '',
  relatedActivities: {},
  error: '',
  shouldSync: false,
  categories: [],
  selectedCategory: NO_ENTRY,
  selectedCategoryIndex: 0,
  updateCategoryCount: 0,
  places: [],
  selectedPlace: NO_ENTRY,
  selectedPlaceIndex: 0,
  updatePlaceCount: 0,
  _wlMilestones: [],
  activity: NO_ENTRY,
  _wl_lastActivity: {},
  actionsPerformed: false,
  customTabIndex: 1,
};

const REPLACED = {
  [FETCH_EXERCISES_SUCCESS]: [
    'exercises',
    'exercisesCount',
    'exercisesSyncCount',
    'mdate',
    'lastFetchDatetime',
    'relatedActivities',
  ],
  [FETCH_EXERCISE_FAILED]: ['error'],
  [FETCH_EXERCISES_COUNT_SUCCESS]: ['exercises'],
  [GET_CATEGORIES]: ['categories', 'updateCategoryCount', 'selectedCategory', 'selectedCategoryIndex'],
  [GET_PLACES]: ['places', 'selectedPlace', 'selectedPlaceIndex', 'updatePlaceCount'],
  [GET_WL_MILESTONES]: ['_wlMilestones'],
  [SAVE_WL_LAST_ACTIVITY]: ['_wl_lastActivity'],
  [RESET_WL_LAST_ACTIVITY]: ['_wl_lastActivity'],
  [ACTIONS_PERFORMED]: ['actionsPerformed'],
  [UPDATE_SELECTED_CATEGORY]: ['selectedCategory', 'selectedCategoryIndex'],
  [UPDATE_SELECTED_PLACE]: ['selectedPlace', 'selectedPlaceIndex'],
  [UPDATE_CUSTOM_TAB_INDEX]: ['customTabIndex'],
  [SET_ACTIVITY]: ['activity'],
} as const satisfies Replacements<ExercisesState>;

export type ExercisesAction =
  | ReplacingAction<ExercisesState, typeof REPLACED>
  | { type: typeof SYNC_EXERCISE; payload: boolean }
  | { type: typeof CLEAR_EXERCISE_SYNC_VALUES };

export function exercises(state = initialState, action: ExercisesAction): ExercisesState {
  const replaced = replacedBy<ExercisesState>(REPLACED, action);
  if (replaced) return withFields(state, replaced);
  switch (action.type) {
    case SYNC_EXERCISE:
      return withFields(state, { shouldSync: action.payload });
    case CLEAR_EXERCISE_SYNC_VALUES:
      // the records stay on screen until those in the new language arrive
      return withFields(state, {
        error: '',
        mdate: '',
        lastFetchDatetime: '',
        exercisesSyncCount: 0,
        exercisesCount: 0,
      });
    default:
      return state;
  }
}
