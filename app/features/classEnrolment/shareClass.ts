import { WEB_SITE } from '../../config/settings';
import { strings } from '../../config/strings';
import { report } from '../../core/analytics/report';
import { plainText } from '../../core/helpers/texts';
import type { AppThunk } from '../../core/store/types';
import type { ClassFields } from '../../data/database/records';
import { isIOS } from '../../platform/device';
import { openShareSheet } from '../../platform/share';
import { saveAppState } from '../feed/category';

type SharedClass = Pick<ClassFields, 'id' | 'title'>;

/** Opens the share sheet for a class and waits until it closes. Fails when none opens. */
const openClassShareSheet = ({ id, title }: SharedClass) =>
  openShareSheet({
    title: strings('share_class'),
    url: `${WEB_SITE}/classes/${id}/`,
    fileName: plainText(title),
    message: isIOS ? undefined : `${strings('shareMessageBefore')}\n`,
  });

/** Recommends a class from its page. */
export const shareClass =
  (shared: SharedClass): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await openClassShareSheet(shared);
      dispatch(report('wl_classes_share_before', { class_id: shared.id }));
    } catch {
      // no sheet opened
    }
    dispatch(saveAppState('active'));
  };

/** Recommends a class that the user has just enrolled in. */
export const recommendClass =
  (shared: SharedClass): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(report('wl_classes_share_after_click', { class_id: shared.id }));
    dispatch(saveAppState('active')); // the return from the sheet is no fresh start
    await openClassShareSheet(shared).catch(() => undefined);
  };
