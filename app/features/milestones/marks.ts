import { _wl_kidStatsCategory } from '../../config/catalogue/categoryLooks';
import type { AppThunk } from '../../core/store/types';
import { getKids } from '../children/kidsActions';
import { rightsOf } from '../children/rights';
import { selectedKid } from '../children/selectors';
import { kidMilestoneUpdate, saveKidsMilestone } from './kidsMilestonesActions';
import type { MilestoneRecord } from './milestones';

export interface MilestoneMark {
  checked: boolean;
  /** "YYYY-MM-DD"; empty for an untick. */
  day: string;
  /** 1 when the user chose the day. */
  uc: 0 | 1;
  /** The month to which the reached milestone is counted. */
  month: number;
}

/** Whether the user may only look at the selected child's milestones. */
export const isViewOnly = (): AppThunk<boolean> => (_, getState) => {
  const kid = selectedKid(getState());
  return kid !== undefined && rightsOf(kid).milestones === 'view';
};

/** Shows a child's mark at once and saves it. */
export const markMilestone =
  (kidId: number, milestone: MilestoneRecord, { checked, day, uc, month }: MilestoneMark): AppThunk =>
  (dispatch, getState) => {
    const { category, category_es } = _wl_kidStatsCategory(milestone.category, getState().language.language);
    const mark = { checked, achieveddate: day, uc, month, category, category_es };
    const change = { kidId, milestone_id: milestone.id, ...mark };
    dispatch(kidMilestoneUpdate(change));
    dispatch(saveKidsMilestone(change));
  };

/** For a day that the user has looked at and left. The other parent may have corrected it meanwhile: then that one holds. */
export const confirmDay =
  (kidId: number, milestone: MilestoneRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(getKids(true));
    const { d: day, uc } = getState().kidsMilestones[kidId]?.[milestone.id] ?? {};
    if (day && !uc) dispatch(markMilestone(kidId, milestone, { checked: true, day, uc: 1, month: milestone.month }));
  };
