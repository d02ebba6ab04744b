import { strings } from '../../config/strings';
import {
  ADD_KID_INVITATION_FAILED,
  ADD_KID_INVITATION_SUCCESS,
  ADDING_KID_INVITATION,
  KIDS_SHARED_USERS_FETCHED,
} from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { clearForm } from '../../core/store/form';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { QUEUED, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { showAlert } from '../../platform/alert';
import { kidOnServer } from '../children/kidOnServer';
import { getKids } from '../children/kidsActions';
import { isOnList } from './people';
import type { AccessParams, SharedUserRecord } from './sharedUsers';

/** An invitation to share a child, new or with changed access, as the app sends it. */
export interface InvitationRequest {
  kid_id: number;
  user_id: number | '';
  email: string;
  name: string;
  role: string;
  invitation_id: number | string;
  access_param: AccessParams;
}

/** The levels of access as analytics know them. */
const USER_TYPES = { 1: 'Owner', 2: 'Primary Caregiver', 3: 'Other Caregiver', 4: 'Friends' } as const;

export const addingKidInvitation = () => ({ type: ADDING_KID_INVITATION }) as const;
export const addKidInvitationSuccess = () => ({ type: ADD_KID_INVITATION_SUCCESS }) as const;
export const addKidInvitationFailed = () => ({ type: ADD_KID_INVITATION_FAILED }) as const;
export const resetShareChildForm = () => clearForm('share_child');

const changeList =
  (kidId: number, change: (list: SharedUserRecord[]) => SharedUserRecord[]): AppThunk =>
  (dispatch, getState) => {
    const { _wl_shared_users } = getState().sharedUsers;
    const list = change(_wl_shared_users[kidId] ?? []);
    dispatch({ type: KIDS_SHARED_USERS_FETCHED, _wl_shared_users: { ..._wl_shared_users, [kidId]: list } });
  };

/** Who has accepted is known by the e-mail address, who has not by the invitation. */
const isSame = (entry: SharedUserRecord, person: SharedUserRecord) =>
  person.invitation_id === ''
    ? entry.email === person.email
    : entry.invitation_id !== undefined && String(entry.invitation_id) === String(person.invitation_id);

/** Adds a person to a child's list, or changes the entry there. No request. */
export const updateKidInvitation = (sharedUser: SharedUserRecord, kidId: number): AppThunk =>
  changeList(kidId, (list) =>
    list.some((entry) => isSame(entry, sharedUser))
      ? list.map((entry) => (isSame(entry, sharedUser) ? { ...sharedUser, user_id: entry.user_id } : entry))
      : [...list, sharedUser],
  );

export const updateKidInvitationAfterDelete = ({ email }: SharedUserRecord, kidId: number): AppThunk =>
  changeList(kidId, (list) => list.filter((entry) => entry.email !== email));

/** The list shows a change that the server has refused: say so, and show what holds. */
export const showServersState = (): AppThunk => (dispatch) => {
  showAlert(strings('something_went_wrong'));
  dispatch(getKids(true));
};

interface Invited {
  invitation_id?: number;
}

const postInvitation =
  (invitation: InvitationRequest): AppThunk<Promise<Reply<Invited>>> =>
  (_, getState) =>
    Http.post<Invited>('invitations', invitation, { token: signedIn(getState()).token });

export const saveKidInvitation = queuedRequest({
  name: 'addKidInvitationApi',
  key: ({ kid_id, email }: InvitationRequest, _sharedUser: SharedUserRecord) => keyOf.access(kid_id, email),
  kid: ({ kid_id }) => kid_id,
  awaited: true,
  send: postInvitation,
  sendAgain: (_, invitation) => async (dispatch) => {
    const { kid, failure } = await dispatch(kidOnServer(invitation.kid_id));
    if (failure) return failure;
    const person = kid?.shared_users?.find((listed) => isOnList([listed], invitation.email));
    if (!person) return dispatch(postInvitation(invitation));
    return { ok: true, status: 200, data: { invitation_id: Number(person.invitation_id) || undefined } };
  },
  settle:
    (reply: Reply<Invited>, invitation, sharedUser) =>
    (dispatch): Outcome => {
      if (!reply.ok || (reply.status !== 200 && reply.status !== 201)) return 'FAILED';
      const userType = USER_TYPES[invitation.access_param.access_level];
      dispatch(report('wl_sharing_kid', { userType }));
      const { invitation_id } = reply.data;
      dispatch(updateKidInvitation({ ...sharedUser, invitation_id }, invitation.kid_id));
      if (invitation_id === undefined) dispatch(getKids(true));
      return 'SUCCESS';
    },
  lost: ({ name, email }) => strings('not_saved_access', { name: name || email }),
});

/** Invites a person. @param sharedUser the person's entry for the child's list, which gets the invitation's id */
export const addKidInvitationApi =
  (invitation: InvitationRequest, sharedUser: SharedUserRecord): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    dispatch(addingKidInvitation());
    const outcome = await dispatch(saveKidInvitation(invitation, sharedUser));
    if (outcome === 'FAILED') {
      dispatch(addKidInvitationFailed());
      showAlert(strings('something_went_wrong_on_server'));
      return 'FAILED';
    }
    if (outcome === QUEUED) dispatch(updateKidInvitation(sharedUser, invitation.kid_id));
    dispatch(addKidInvitationSuccess());
    return 'SUCCESS';
  };

/** Stores a changed access on the server. The caller has changed the list before. */
export const updateKidInvitationApi = queuedRequest({
  name: 'updateKidInvitationApi',
  key: ({ kid_id, email }: InvitationRequest) => keyOf.access(kid_id, email),
  kid: ({ kid_id }) => kid_id,
  send: (invitation) => (_, getState) =>
    Http.put('invitations/settings', invitation, { token: signedIn(getState()).token }),
  settle: () => () => undefined,
  lost: ({ name, email }) => strings('not_saved_access', { name: name || email }),
});

/** Ends a person's access to a child. */
export const deleteSharedUser = queuedRequest({
  name: 'deleteSharedUser',
  key: ({ email }: SharedUserRecord, kidId: number) => keyOf.access(kidId, email),
  kid: (_, kidId) => kidId,
  send: (sharedUser, kidId) => (dispatch, getState) => {
    const { user_id, invitation_id } = sharedUser;
    dispatch(updateKidInvitationAfterDelete(sharedUser, kidId));
    const query = { user_id, kid_id: kidId, ...(invitation_id ? { invitation_id } : {}) };
    return Http.delete('invitations', query, { token: signedIn(getState()).token });
  },
  settle: () => () => undefined,
  lost: ({ name, email }) => strings('not_saved_access', { name: name || email }),
});
