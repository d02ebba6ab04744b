import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { CHILD_FORM_LEFT } from '../../core/actionTypes';
import { type OpenPage, openPages, showPages } from '../../core/navigation/service';
import { changeForm, type FormValues } from '../../core/store/form';
import { useAppDispatch } from '../../core/store/hooks';
import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { isWeb } from '../../platform/device';
import { hideLaunchImage } from '../../platform/launchImage';
import { photoLeftBehind } from '../../platform/photo';
import type { AddChildState } from './addChild';
import {
  changeImage,
  onChangeBabyBornPrematurely,
  onChangeChildRelationship,
  updateGenderIndex,
} from './addChildActions';
import { CHILD_FORM } from './childForm';
import { addChildFlow } from './kidsActions';
import { selectedKid } from './selectors';

/** The child form as it stood when something else came to the front, with the way to it. */
export interface LeftForm {
  at: number;
  userId?: number;
  kidId?: number;
  pages: OpenPage[];
  isAddKidFlow: boolean;
  prenatal: boolean;
  values: FormValues;
  choices: Pick<AddChildState, 'relationship' | 'genderIndex' | 'babyBornPrematurely'>;
}

/** So long a form waits for its parent. */
const WAITS = 3_600_000;

const keep = (left?: LeftForm) => ({ type: CHILD_FORM_LEFT, left }) as const;
const whose = (state: RootState) => ({ userId: sessionOf(state)?.userId, kidId: selectedKid(state)?.id });

const leaveForm =
  (prenatal: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { relationship, genderIndex, babyBornPrematurely, imageSource } = state.addChild;
    const values = state.form[CHILD_FORM]?.values ?? {};
    const isCameraOpen = state.learn.isPurchaseScreen;
    if (Object.keys(values).length === 0 && !imageSource && !isCameraOpen) return; // nobody misses it
    dispatch(
      keep({
        at: Date.now(),
        ...whose(state),
        pages: openPages(),
        isAddKidFlow: state.kids.isAddKidFlow,
        prenatal,
        values,
        choices: { relationship, genderIndex, babyBornPrematurely },
      }),
    );
  };

/** For the start: leads back to the form over which the system has ended the app. */
export const returnToForm = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const left = state.addChild.leftForm;
  if (!left) return;
  const { userId, kidId } = whose(state);
  const isWanted = left.userId === userId && left.kidId === kidId && Math.abs(Date.now() - left.at) < WAITS;
  if (!isWanted || left.pages.length === 0) {
    dispatch(keep());
    return;
  }
  dispatch(addChildFlow(left.isAddKidFlow));
  showPages(left.pages);
};

/** Fills in again what had been entered, and the photo that was taken meanwhile. */
const resumeForm = (): AppThunk<LeftForm | undefined> => (dispatch, getState) => {
  const left = getState().addChild.leftForm;
  if (!left) return undefined;
  dispatch(keep());
  dispatch(changeForm(CHILD_FORM, left.values));
  dispatch(onChangeChildRelationship(left.choices.relationship));
  dispatch(updateGenderIndex(left.choices.genderIndex));
  dispatch(onChangeBabyBornPrematurely(left.choices.babyBornPrematurely));
  photoLeftBehind(left.at).then((photo) => photo && dispatch(changeImage(photo)));
  return left;
};

/**
 * Android ends apps to make room for the camera, an iPhone does when its settings change what they may do. The form is
 * there again afterwards. To be called behind the effects by which a screen begins its form.
 */
export function useReturningForm(prenatal: boolean, setPrenatal: (prenatal: boolean) => void) {
  const dispatch = useAppDispatch();
  const latest = useRef(prenatal);
  latest.current = prenatal;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    const left = dispatch(resumeForm());
    if (left) {
      setPrenatal(left.prenatal);
      hideLaunchImage(); // at a start this is the first screen
    }
    if (isWeb) return undefined; // browsers keep their pages
    const watch = AppState.addEventListener('change', (state) =>
      dispatch(state === 'active' ? keep() : leaveForm(latest.current)),
    );
    return () => watch.remove();
  }, []);
}
