import { isShowAccess } from '../../core/helpers/access';
import type { RootState } from '../../core/store/types';
import { selectedKid } from '../children/selectors';
import type { KidMilestoneRecord } from './kidsMilestones';

/** Whether the user may see what the selected child has reached. */
export function hasMilestoneAccess(state: RootState): boolean {
  const kid = selectedKid(state);
  return kid !== undefined && isShowAccess(state.kids._wl_kids, kid);
}

/** The selected child's record of a milestone. */
export function recordOf(state: RootState, milestoneId: number): KidMilestoneRecord | undefined {
  const kid = selectedKid(state);
  return kid && state.kidsMilestones[kid.id]?.[milestoneId];
}

export const isReached = (record: KidMilestoneRecord | undefined): boolean => record?.s === true || record?.s === 1;
