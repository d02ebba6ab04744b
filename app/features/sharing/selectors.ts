import type { RootState } from '../../core/store/types';
import { selectedKid } from '../children/selectors';
import type { InvitationRecord } from './invitations';

const NONE: InvitationRecord[] = [];

/** The invitations for a child, as they were last fetched. */
export const invitationsOf = ({ invitations }: RootState, kidId: number | undefined): InvitationRecord[] =>
  (invitations.invitations || undefined)?.data?.[kidId ?? 0] ?? NONE;

/** Whether the user may share the selected child: the owner, or who was given the right, but no professional. */
export function canShareKid(state: RootState): boolean {
  if (state.user.user.pro) return false;
  const kid = state.kids._wl_kids[selectedKid(state)?.id ?? 0];
  return kid?.access_level === 1 || kid?.access_sharing_kid === 1;
}
