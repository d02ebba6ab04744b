import { useEffect } from 'react';
import { AppState } from 'react-native';
import { CHILD_FORM_LEFT } from '../../core/actionTypes';
import { onLedAway } from '../../core/layers';
import { type OpenPage, openPages, showPages } from '../../core/navigation/service';
import { useAppDispatch } from '../../core/store/hooks';
import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { isWeb } from '../../platform/device';
import { hideLaunchImage } from '../../platform/launchImage';
import { type Photo, photoLeftBehind } from '../../platform/photo';
import { changeImage, isSameKid } from './addChildActions';
import { CHILD_FORM, type EnteredChild, NEW_CHILD, withEntered } from './childForm';
import { addChildFlow } from './kidsActions';
import { selectedKid } from './selectors';
import type { ChildForm } from './useChildForm';

/** What had been entered into the child form when the user was led away from it. */
export interface LeftForm {
  at: number;
  /** When the first of it was entered. */
  since?: number;
  userId?: number;
  /** The selected child. */
  kidId?: number;
  /** The children that were there already: a second expected twin is entered just like the first. */
  known?: number[];
  /** The pages to open again at the next start. After a link there are none: the parent opens the form again. */
  pages: OpenPage[];
  isNew: boolean;
  isAddKidFlow: boolean;
  entered: EnteredChild;
  photo: Photo | '';
}

/** Who comes back within this time finds the form open. Later it is still filled in, but has to be opened. */
const SOON = 3_600_000;

const keep = (left?: LeftForm) => ({ type: CHILD_FORM_LEFT, left }) as const;
const whose = (state: RootState) => ({ userId: sessionOf(state)?.userId, kidId: selectedKid(state)?.id });

const leaveForm =
  (isNew: boolean, pages: OpenPage[]): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (state.addChild.isChildSaved) return;
    const photo = state.addChild.imageSource;
    const { values: entered = {}, since } = state.form[CHILD_FORM] ?? {};
    const isCameraOpen = state.learn.isPurchaseScreen;
    if (Object.keys(entered).length === 0 && !photo && !isCameraOpen) return; // there is nothing to keep
    const { isAddKidFlow, kids } = state.kids;
    const known = kids.map(({ id }) => id);
    dispatch(keep({ at: Date.now(), since, ...whose(state), known, pages, isNew, isAddKidFlow, entered, photo }));
  };

/** For the start: leads back to the form over which the system has ended the app. */
export const returnToForm = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const left = state.addChild.leftForm;
  if (!left || left.pages.length === 0) return;
  const { userId, kidId } = whose(state);
  if (left.userId !== userId || left.kidId !== kidId) {
    dispatch(keep());
    return;
  }
  const isLate = Math.abs(Date.now() - left.at) > SOON;
  if (isLate || state.kids.pageNameNaviagte) {
    dispatch(keep({ ...left, pages: [] })); // a link or message that has opened the app goes first
    return;
  }
  dispatch(addChildFlow(left.isAddKidFlow));
  showPages(left.pages);
};

/** The new child is in the list now, so the next one is another child. */
export const dropListedForm = (): AppThunk => (dispatch, getState) => {
  const { addChild, kids } = getState();
  const left = addChild.leftForm;
  if (!left?.isNew) return;
  const entered = withEntered(NEW_CHILD, left.entered);
  if (kids.kids.some((kid) => !left.known?.includes(kid.id) && isSameKid(kid, entered))) dispatch(keep());
};

/** The app is in front again, and its form still open. */
const comeBack = (): AppThunk => (dispatch, getState) => {
  if (getState().addChild.leftForm?.pages.length) dispatch(keep());
};

/** Fills in again what had been entered, with the photo that was taken in the meantime. */
const resumeForm =
  ({ fields }: ChildForm, isNew: boolean): AppThunk =>
  (dispatch, getState) => {
    const left = getState().addChild.leftForm;
    const { userId, kidId } = whose(getState());
    if (!left?.entered || left.isNew !== isNew || left.userId !== userId || (!isNew && left.kidId !== kidId)) return;
    dispatch(keep());
    const wasEnded = left.pages.length > 0; // a moment ago, and its parent has come back for it
    fields.change(left.entered, wasEnded ? undefined : left.since);
    if (left.photo) dispatch(changeImage(left.photo));
    if (wasEnded) photoLeftBehind(left.at).then((photo) => photo && dispatch(changeImage(photo)));
    hideLaunchImage(); // at a start this is the first screen
  };

/**
 * Keeps the form when the user is led away from it. Android closes apps to free memory for the camera, an iPhone does
 * when the settings of the app are changed, and links open other pages. To be called after the effects with which a
 * screen begins its form.
 */
export function useReturningForm(form: ChildForm, isNew: boolean) {
  const dispatch = useAppDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    dispatch(resumeForm(form, isNew));
    const stopListening = onLedAway(() => dispatch(leaveForm(isNew, [])));
    if (isWeb) return stopListening; // browsers keep their pages
    const watch = AppState.addEventListener('change', (state) =>
      dispatch(state === 'active' ? comeBack() : leaveForm(isNew, openPages())),
    );
    return () => {
      stopListening();
      watch.remove();
    };
  }, []);
}
