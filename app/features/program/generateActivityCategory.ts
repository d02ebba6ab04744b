import { _wl_categories } from '../../config/catalogue/categories';
import { _wl_milestones } from '../../config/catalogue/milestoneGroups';
import { _wl_places } from '../../config/catalogue/places';
import { WL_MAX_AGE, WL_MIN_AGE } from '../../config/constants';
import { GET_CATEGORIES, GET_PLACES, GET_WL_MILESTONES } from '../../core/actionTypes';
import type { AppThunk, RootState } from '../../core/store/types';
import { type AgeWindow, getKidMonths, hasOutgrownProgram, isDueLater } from '../children/ages';
import { selectedKid } from '../children/selectors';
import { activitiesBetween } from './catalogueIndex';
import { NO_ENTRY } from './exercises';
import { type CatalogueItem, isOf } from './getActivityCalculation';

/** Whether any activity for these months belongs to an entry of the tables. */
function presence({ exercises }: RootState, firstMonth: number, lastMonth: number) {
  const activities = activitiesBetween(exercises.exercises, firstMonth, lastMonth);
  return (of: CatalogueItem) => activities.some((activity) => isOf(of, activity));
}

export const getCategories =
  (firstMonth: number, lastMonth: number): AppThunk =>
  (dispatch, getState) => {
    const isPresent = presence(getState(), firstMonth, lastMonth);
    const categories = _wl_categories.filter((item) => isPresent({ kind: 'category', item }));
    dispatch({
      type: GET_CATEGORIES,
      categories,
      updateCategoryCount: Date.now(),
      selectedCategory: categories[0] ?? NO_ENTRY,
      selectedCategoryIndex: 0,
    });
  };

export const getPlaces =
  (firstMonth: number, lastMonth: number): AppThunk =>
  (dispatch, getState) => {
    const isPresent = presence(getState(), firstMonth, lastMonth);
    const places = _wl_places.filter((item) => isPresent({ kind: 'places', item }));
    dispatch({
      type: GET_PLACES,
      places,
      updatePlaceCount: Date.now(),
      selectedPlace: places[0] ?? NO_ENTRY,
      selectedPlaceIndex: 0,
    });
  };

export const getMilestones =
  (firstMonth: number, lastMonth: number): AppThunk =>
  (dispatch, getState) => {
    const isPresent = presence(getState(), firstMonth, lastMonth);
    const _wlMilestones = _wl_milestones.filter((item) => isPresent({ kind: 'milestone', item }));
    dispatch({ type: GET_WL_MILESTONES, _wlMilestones });
  };

/** Builds the lists of the categories, places and milestone groups that have activities for these months of age. */
export const generateActivityCategory =
  (firstMonth: number, lastMonth: number): AppThunk =>
  (dispatch) => {
    dispatch(getCategories(firstMonth, lastMonth));
    dispatch(getPlaces(firstMonth, lastMonth));
    dispatch(getMilestones(firstMonth, lastMonth));
  };

const ALL_AGES: AgeWindow = { startMonth: WL_MIN_AGE, endMonth: WL_MAX_AGE };

/** The months that suit the selected child; all of them for one that has outgrown the program or is due much later. */
export function ageWindowOf(state: RootState): AgeWindow {
  const kid = selectedKid(state);
  const window = getKidMonths(kid);
  if (!kid || !window || hasOutgrownProgram(kid) || isDueLater(state.kids._wl_kids[kid.id] ?? kid)) return ALL_AGES;
  return window;
}

/** Builds the lists for the selected child, or for all ages while the whole catalogue is chosen. */
export const generateKidsCategory = (): AppThunk => (dispatch, getState) => {
  const { startMonth, endMonth } = getState().kids.isFullCatalog ? ALL_AGES : ageWindowOf(getState());
  dispatch(generateActivityCategory(startMonth, endMonth));
};
