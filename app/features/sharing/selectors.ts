import type { RootState } from '../../core/store/types';
import { rightsOf } from '../children/rights';
import { selectedKid } from '../children/selectors';
import type { InvitationRecord } from './invitations';
import type { ReminderRecord } from './reminders';
import type { SharedUserRecord } from './sharedUsers';

const NO_INVITATIONS: InvitationRecord[] = [];
const NOBODY: SharedUserRecord[] = [];
const NO_REMINDERS: ReminderRecord[] = [];

/** The invitations for a child, as they were last fetched. */
export const invitationsOf = ({ invitations }: RootState, kidId: number | undefined): InvitationRecord[] =>
  (invitations.invitations || undefined)?.data?.[kidId ?? 0] ?? NO_INVITATIONS;

/** The address at which a professional has invited a child's parent, also while that invitation waits to be sent. */
export function parentAddressOf(state: RootState, kidId: number | undefined): string {
  const waiting = state.network.actionQueue.find(
    ({ function: name, kid }) => name === 'addInvitation' && kid === kidId,
  );
  const invited = (waiting?.change as { email: string } | undefined) ?? invitationsOf(state, kidId)[0];
  return invited?.email ?? '';
}

/** Everybody with access to a child or an invitation for it, the user included. */
export const sharedUsersOf = ({ sharedUsers }: RootState, kidId: number | undefined): SharedUserRecord[] =>
  sharedUsers._wl_shared_users[kidId ?? 0] ?? NOBODY;

export const remindersOf = ({ reminders }: RootState, kidId: number | undefined): ReminderRecord[] =>
  reminders._wl_reminders[kidId ?? 0] ?? NO_REMINDERS;

/** Whether the user may share the selected child: the owner, or who was given the right, but no professional. */
export function canShareKid(state: RootState): boolean {
  if (state.user.user.pro) return false;
  const kid = state.kids._wl_kids[selectedKid(state)?.id ?? 0];
  return kid !== undefined && rightsOf(kid).shares;
}
