import type { AppThunk } from '../core/store/types';
import { hasOutgrownProgram, isPrematureBaby } from '../features/children/ages';
import { updateFullCatalog } from '../features/children/kidsActions';
import { selectedKid } from '../features/children/selectors';
import { generateKidsCategory } from '../features/program/generateActivityCategory';

export const openFullCatalogue = (): AppThunk => (dispatch) => {
  dispatch(updateFullCatalog(true));
  dispatch(generateKidsCategory());
};

/** Brings back the selected child's own lists when the full catalogue closes. */
export const restoreChildCatalogue = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  dispatch(updateFullCatalog(!kid || isPrematureBaby(kid).isPremature || hasOutgrownProgram(kid)));
  dispatch(generateKidsCategory());
};

/** Each visit of the catalogue begins with the child's own lists, without a child with the whole catalogue. */
export const beginCatalogue = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  const isFullCatalog = !kid || hasOutgrownProgram(kid);
  if (getState().kids.isFullCatalog === isFullCatalog) return;
  dispatch(updateFullCatalog(isFullCatalog));
  dispatch(generateKidsCategory());
};
