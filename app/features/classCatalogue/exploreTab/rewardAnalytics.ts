import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import type { ClassBrowseObject } from '../records';

/** Which of the banner's three pictures a tap was on. */
export function bannerLevel(attended: number | null | undefined, total: number): 1 | 2 | 3 {
  if (attended === 0) return 1;
  return attended && attended < total ? 2 : 3;
}

/** Reports a tap on the banner. */
export const rewardAnalytics =
  (origin: 'explore' | 'feed'): AppThunk =>
  (dispatch, getState) => {
    const { classes_attended, loyalty_total = 0 }: Partial<ClassBrowseObject> = getState().learn.lmsObj;
    dispatch(report(`wl_${origin}_banner_${bannerLevel(classes_attended, loyalty_total)}_attend`));
  };
