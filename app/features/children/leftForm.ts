import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { strings } from '../../config/strings';
import { CHILD_FORM_LEFT } from '../../core/actionTypes';
import { onLedAway } from '../../core/layers';
import { type OpenPage, openPages, showPages } from '../../core/navigation/service';
import { changeForm, type FormValues } from '../../core/store/form';
import { useAppDispatch } from '../../core/store/hooks';
import { sessionOf } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { isWeb } from '../../platform/device';
import { hideLaunchImage } from '../../platform/launchImage';
import { photoLeftBehind } from '../../platform/photo';
import { showToast } from '../../platform/toast';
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

/** The child form as it stood when something else came to the front. */
export interface LeftForm {
  at: number;
  userId?: number;
  /** The selected child. */
  kidId?: number;
  /** The way back to it, for the next start. After a link there is none: the parent opens the form again. */
  pages: OpenPage[];
  isNew: boolean;
  isAddKidFlow: boolean;
  prenatal: boolean;
  values: FormValues;
  choices: Pick<AddChildState, 'relationship' | 'genderIndex' | 'babyBornPrematurely' | 'imageSource'>;
}

/** So long a form waits for its parent. */
const WAITS = 3_600_000;

const keep = (left?: LeftForm) => ({ type: CHILD_FORM_LEFT, left }) as const;
const whose = (state: RootState) => ({ userId: sessionOf(state)?.userId, kidId: selectedKid(state)?.id });

const leaveForm =
  (isNew: boolean, prenatal: boolean, pages: OpenPage[]): AppThunk =>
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
        pages,
        isNew,
        isAddKidFlow: state.kids.isAddKidFlow,
        prenatal,
        values,
        choices: { relationship, genderIndex, babyBornPrematurely, imageSource },
      }),
    );
  };

/** For the start: leads back to the form over which the system has ended the app. */
export const returnToForm = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const left = state.addChild.leftForm;
  if (!left || left.pages.length === 0) return;
  const { userId, kidId } = whose(state);
  const isWanted = left.userId === userId && left.kidId === kidId && Math.abs(Date.now() - left.at) < WAITS;
  if (!isWanted) {
    dispatch(keep());
    return;
  }
  if (state.kids.pageNameNaviagte) {
    dispatch(keep({ ...left, pages: [] })); // a link or message has opened the app, and goes first
    return;
  }
  dispatch(addChildFlow(left.isAddKidFlow));
  showPages(left.pages);
};

/** The app is in front again, and its form still open. */
const comeBack = (): AppThunk => (dispatch, getState) => {
  if (getState().addChild.leftForm?.pages.length) dispatch(keep());
};

/** Fills in again what had been entered, and the photo that was taken meanwhile. */
const resumeForm =
  (isNew: boolean): AppThunk<LeftForm | undefined> =>
  (dispatch, getState) => {
    const left = getState().addChild.leftForm;
    const { userId, kidId } = whose(getState());
    if (!left || left.isNew !== isNew || left.userId !== userId || (!isNew && left.kidId !== kidId)) return undefined;
    dispatch(keep());
    dispatch(changeForm(CHILD_FORM, left.values));
    dispatch(onChangeChildRelationship(left.choices.relationship));
    dispatch(updateGenderIndex(left.choices.genderIndex));
    dispatch(onChangeBabyBornPrematurely(left.choices.babyBornPrematurely));
    if (left.choices.imageSource) dispatch(changeImage(left.choices.imageSource));
    if (left.pages.length > 0) photoLeftBehind(left.at).then((photo) => photo && dispatch(changeImage(photo)));
    else showToast(strings('not_sent_yet'));
    return left;
  };

/**
 * Android ends apps to make room for the camera, an iPhone does when its settings change what they may do, and links
 * lead elsewhere. The form is there again afterwards. To be called behind the effects by which a screen begins its form.
 */
export function useReturningForm(isNew: boolean, prenatal: boolean, setPrenatal: (prenatal: boolean) => void) {
  const dispatch = useAppDispatch();
  const latest = useRef(prenatal);
  latest.current = prenatal;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    const left = dispatch(resumeForm(isNew));
    if (left) {
      setPrenatal(left.prenatal);
      hideLaunchImage(); // at a start this is the first screen
    }
    const stopListening = onLedAway(() => dispatch(leaveForm(isNew, latest.current, [])));
    if (isWeb) return stopListening; // browsers keep their pages
    const watch = AppState.addEventListener('change', (state) =>
      dispatch(state === 'active' ? comeBack() : leaveForm(isNew, latest.current, openPages())),
    );
    return () => {
      stopListening();
      watch.remove();
    };
  }, []);
}
