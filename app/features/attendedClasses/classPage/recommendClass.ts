import { commonProperties, sendToAll } from '../../../core/analytics/events';
import type { AppThunk } from '../../../core/store/types';
import { openClassShareSheet } from '../../classEnrolment/shareClass';
import { saveAppState } from '../../feed/category';
import type { HeldClass } from '../records';

/** Recommends a class that the user has just enrolled in. */
export const recommendClass =
  (selectedClass: HeldClass): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    sendToAll('wl_classes_share_after_click', { ...commonProperties(getState()), class_id: selectedClass.id });
    dispatch(saveAppState('active')); // the return from the sheet is no fresh start
    await openClassShareSheet(selectedClass).catch(() => undefined);
  };
