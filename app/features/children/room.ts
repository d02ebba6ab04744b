import { GET_USER_SUCCESS } from '../../core/actionTypes';
import type { AppThunk, RootState } from '../../core/store/types';
import { justSaved } from '../../data/justSaved';

const MAX_KIDS = 5;

/** Whether the account has room for another child. A professional one counts its active children itself. */
export function hasRoomForKid({ user, kids }: RootState): boolean {
  const { pro } = user.user;
  return pro ? pro.active_kids < pro.max_kids : kids.kids.length < MAX_KIDS;
}

/** Carries a professional's count on until the server's next one comes. */
export const countOwnKids =
  (change: 1 | -1): AppThunk =>
  (dispatch, getState) => {
    const { user } = getState().user;
    if (!user.pro) return;
    const pro = { ...user.pro, active_kids: user.pro.active_kids + change };
    if (user.id !== undefined) dispatch(justSaved({ of: 'user', id: user.id, from: { pro: user.pro }, to: { pro } }));
    dispatch({ type: GET_USER_SUCCESS, user: { ...user, pro } });
  };
