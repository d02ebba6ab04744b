import type { RootState } from '../../core/store/types';
import { selectedKid } from '../children/selectors';
import type { KidMilestoneRecord } from './kidsMilestones';

const VIEW = 1;
const EDIT = 2;

/** Whether a child's milestones offer their actions. To a viewer they explain why they cannot be used. */
export function isShowAccess(
  kids: Record<number, unknown> | null | undefined,
  kid: { id: number; access_content_milestones?: number | null },
): boolean {
  if (kid.access_content_milestones === VIEW) return true;
  return kid.access_content_milestones === EDIT && kids != null && kid.id in kids;
}

/** Whether the user may see what the selected child has reached. */
export function hasMilestoneAccess(state: RootState): boolean {
  const kid = selectedKid(state);
  return kid !== undefined && isShowAccess(state.kids._wl_kids, kid);
}

type Report = 'access_reports_activities' | 'access_reports_milestones' | 'access_content_vitals';

/** Whether a report on the selected child is closed to the user. */
export const isLocked =
  (report: Report) =>
  (state: RootState): boolean =>
    state.kids._wl_kids[selectedKid(state)?.id ?? 0]?.[report] === 0;

/** The selected child's record of a milestone. */
export function recordOf(state: RootState, milestoneId: number): KidMilestoneRecord | undefined {
  const kid = selectedKid(state);
  return kid && state.kidsMilestones[kid.id]?.[milestoneId];
}

export const isReached = (record: KidMilestoneRecord | undefined): boolean => record?.s === true || record?.s === 1;
