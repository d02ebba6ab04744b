import type { RootState } from '../../core/store/types';

const MAX_KIDS = 5;

/** Whether the account has room for another child. A professional one counts its active children itself. */
export function hasRoomForKid({ user, kids }: RootState): boolean {
  const { pro } = user.user;
  return pro ? pro.active_kids < pro.max_kids : kids.kids.length < MAX_KIDS;
}
