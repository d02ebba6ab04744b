import { WL_MAX_AGE, WL_MIN_AGE } from '../config/constants';
import type { AppThunk } from '../core/store/types';
import { _wl_calculateAgeDays, getKidMonths, hasOutgrownProgram, isPrematureBaby } from '../features/children/ages';
import { updateFullCatalog } from '../features/children/kidsActions';
import type { KidRecord } from '../features/children/records';
import { selectedKid } from '../features/children/selectors';
import { generateActivityCategory } from '../features/program/generateActivityCategory';

/** Days before the due date until which an expected child gets the whole catalogue. */
const FAR_AHEAD = -28;

/** The lists by category, place and milestone for all months. */
const showWholeProgram = (): AppThunk => (dispatch) => {
  dispatch(generateActivityCategory(WL_MIN_AGE, WL_MAX_AGE, 'FULL_CATELOG'));
};

export const openFullCatalogue = (): AppThunk => (dispatch) => {
  dispatch(updateFullCatalog(true));
  dispatch(showWholeProgram());
};

/** The lists of a child that was chosen in the drawer; the full-catalogue flag stays as the last screen set it. */
export const showCatalogueOf =
  (kid: KidRecord): AppThunk =>
  (dispatch, getState) => {
    const duedate = getState().kids._wl_kids[kid.id]?.duedate;
    if (duedate && _wl_calculateAgeDays(duedate) < FAR_AHEAD) {
      dispatch(showWholeProgram());
      return;
    }
    const window = getKidMonths(kid);
    if (!window) return;
    if (hasOutgrownProgram(kid)) dispatch(showWholeProgram());
    else dispatch(generateActivityCategory(window.startMonth, window.endMonth));
  };

/** Brings back the selected child's own lists when the full catalogue closes. */
export const restoreChildCatalogue = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  const window = getKidMonths(kid);
  if (!kid || !window) {
    dispatch(showWholeProgram());
    return;
  }
  if (isPrematureBaby(kid).isPremature || hasOutgrownProgram(kid)) {
    dispatch(openFullCatalogue());
    return;
  }
  dispatch(updateFullCatalog(false));
  dispatch(generateActivityCategory(window.startMonth, window.endMonth));
};
