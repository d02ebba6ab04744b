/*
 * Moves an unfinished review from its form to a second form in the store and back, marked with the
 * user and the class it belongs to.
 */
import { changeForm, clearForm } from '../../../core/store/form';
import { sessionOf } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';

export const REVIEW_FORM = 'classrev_popup';
const DRAFT = 'classrev_draft';

const draftKey =
  (classId: number): AppThunk<string> =>
  (_, getState) =>
    `${sessionOf(getState())?.userId} ${classId}`;

/** A link has ended the form: what was entered is there again when it is offered anew. */
export const keepReviewDraft =
  (classId: number): AppThunk =>
  (dispatch, getState) => {
    const entered = getState().form[REVIEW_FORM]?.values;
    if (entered) dispatch(changeForm(DRAFT, { ...entered, key: dispatch(draftKey(classId)) }));
  };

export const restoreReviewDraft =
  (classId: number): AppThunk =>
  (dispatch, getState) => {
    // The key is taken out so that it does not end up among the review's fields. The draft is
    // cleared before the comparison, so one of another user or class is dropped.
    const { key, ...entered } = getState().form[DRAFT]?.values ?? {};
    dispatch(clearForm(DRAFT));
    if (key === dispatch(draftKey(classId))) dispatch(changeForm(REVIEW_FORM, entered));
  };
