import type { RootState } from '../../core/store/types';
import type { KidRecord } from '../children/records';
import { type Report, rightsOf } from '../children/rights';
import { selectedKid } from '../children/selectors';
import type { KidMilestoneRecord } from './kidsMilestones';

/** Whether milestones have buttons. For somebody who may only look, the buttons explain why they cannot be used. */
export function isShowAccess(
  kids: Record<number, unknown> | null | undefined,
  kid: Pick<KidRecord, 'id' | 'access_content_milestones'>,
): boolean {
  const { milestones } = rightsOf(kid);
  return milestones === 'view' || (milestones === 'edit' && kids != null && kid.id in kids);
}

/** Whether the user may see what the selected child has reached. */
export function hasMilestoneAccess(state: RootState): boolean {
  const kid = selectedKid(state);
  return kid !== undefined && isShowAccess(state.kids._wl_kids, kid);
}

/** Whether a report on the selected child is closed to the user. */
export const isLocked =
  (report: Report) =>
  (state: RootState): boolean => {
    const kid = state.kids._wl_kids[selectedKid(state)?.id ?? 0];
    return kid !== undefined && !rightsOf(kid).reports.includes(report);
  };

/** The selected child's record of a milestone. */
export function recordOf(state: RootState, milestoneId: number): KidMilestoneRecord | undefined {
  const kid = selectedKid(state);
  return kid && state.kidsMilestones[kid.id]?.[milestoneId];
}

export const isReached = (record: KidMilestoneRecord | undefined): boolean => record?.s === true || record?.s === 1;
