import { strings } from '../../config/strings';
import {
  ACTIVITY_DETAILS_PAGE,
  ADD_INVITATION_FAILED,
  ADD_INVITATION_SUCCESS,
  CLOSE_ACCEPT_CHILD,
  CLOSE_DIALOG,
  INVITATION_FETCH_SUCCESS,
  INVITE_POPUP_BLOCKED,
  SHOW_ACCEPT_CHILD,
  UPADATE_INVITATION_FAILED,
  UPADATE_INVITATION_SUCCESS,
} from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { groupedBy } from '../../core/helpers/groups';
import { sessionOf, signedIn } from '../../core/store/session';
import { getPushNotficationLogin } from '../../core/store/sessionFlags';
import type { AppThunk, RootState } from '../../core/store/types';
import { showFailure } from '../../data/failureAlerts';
import { Http, type Reply } from '../../data/http';
import { justSaved, withJustSaved } from '../../data/justSaved';
import type { Rank } from '../../data/order';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { showAlert } from '../../platform/alert';
import { whenUntouched } from '../../platform/touches';
import { awaitKid, getKids } from '../children/kidsActions';
import { hasRoomForKid } from '../children/room';
import { selectedKid } from '../children/selectors';
import { type InvitationRecord, type InvitationsAnswer, invitationsAnswer, invited } from './invitations';
import { isOnList } from './people';
import { invitationsOf } from './selectors';

/** Joining a child's program, or declining. */
export type InvitationStatus = '1' | '-1';

interface Decision {
  status: InvitationStatus;
  invitation_id: number;
  kid_id: number;
}

export const closeInviteModal = () => ({ type: CLOSE_DIALOG }) as const;
export const blockInvitePopup = (payload: boolean) => ({ type: INVITE_POPUP_BLOCKED, payload }) as const;
export const setActivityDetailsPage = (payload: boolean) => ({ type: ACTIVITY_DETAILS_PAGE, payload }) as const;

/** The question is on screen, or about to come; another waits until it is answered. */
let asking = false;

/** The invitation to ask about now: the first of the first child, by id, that has one waiting. */
function invitationToAsk(state: RootState): InvitationRecord | undefined {
  const { invitations, showDialog, invitePopupBlocked, isActivityDetailsPage } = state.invitations;
  if (!invitations || showDialog || invitePopupBlocked || isActivityDetailsPage) return undefined;
  const userId = sessionOf(state)?.userId;
  const lists = Object.entries(invitations.data ?? {}).sort(([a], [b]) => Number(a) - Number(b));
  return lists.flatMap(([, list]) => list).find(({ status, user_id }) => status === 0 && user_id !== userId);
}

const isWithdrawn = (state: RootState, { kid_id }: InvitationRecord) => invitationsOf(state, kid_id).length === 0;

const senderOf = ({ company_name, first_name, last_name }: InvitationRecord) =>
  company_name || (first_name ? `${first_name} ${last_name}` : '');

const revoked = (): AppThunk => (dispatch) => {
  dispatch(closeInviteModal());
  showAlert(strings('5007'));
};

const ask =
  (invitation: InvitationRecord): AppThunk =>
  (dispatch, getState) => {
    const room = hasRoomForKid(getState());
    const names = { name: senderOf(invitation), ChildName: invitation.kid_name || strings('baby') };
    const session = sessionOf(getState())?.token;
    /**
     * The alert answers its own invitation: while it was on screen the sender may have withdrawn it. When the session has
     * ended, the next one asks again.
     */
    const answer = (step: () => void) => () => {
      asking = false;
      if (sessionOf(getState())?.token !== session) return;
      if (getState().invitations.acceptChild.id === invitation.id) step();
      else dispatch(revoked());
    };
    const accept = () => {
      if (room) {
        dispatch(updateInvitationStatus('1'));
        return;
      }
      dispatch(closeInviteModal());
      dispatch(blockInvitePopup(true));
    };
    const buttons = [
      { text: strings('236'), onPress: answer(accept) },
      { text: strings('237'), onPress: answer(() => dispatch(updateInvitationStatus('-1'))) },
    ];
    dispatch({ type: SHOW_ACCEPT_CHILD, acceptChild: invitation });
    showAlert(
      strings(room ? 'accept_invitation1' : 'accept_invitation2'),
      strings(room ? 'accept_invite_1' : 'accept_invite_2', names),
      buttons,
    );
  };

/** Asks whether to join a child's program, when there is an invitation and it is a good moment. */
export const showAcceptChild = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getPushNotficationLogin()) return;
  const { acceptChild } = getState().invitations;
  if (acceptChild.id !== undefined && isWithdrawn(getState(), acceptChild)) dispatch({ type: CLOSE_ACCEPT_CHILD });
  if (asking || !invitationToAsk(getState())) return;
  asking = true;
  await whenUntouched();
  const invitation = invitationToAsk(getState());
  asking = invitation !== undefined;
  if (invitation) dispatch(ask(invitation));
};

/** The user's invitations, with what this phone has just made, changed or answered. */
const readInvitations =
  (rank?: () => Rank): AppThunk<Promise<Reply<InvitationsAnswer>>> =>
  async (_, getState) => {
    const { userId, token } = signedIn(getState());
    const reply = await Http.get(`users/${userId}/invitations`, {}, { token, rank, reads: invitationsAnswer });
    if (!reply.ok) return reply;
    const told = Object.values(reply.data.data ?? {}).flat();
    const list = withJustSaved('invitations', told, ({ id }) => id, getState());
    return { ...reply, data: { ...reply.data, data: Object.fromEntries(groupedBy(list, ({ kid_id }) => kid_id)) } };
  };

export const fetchUserInvitations = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // who has no child yet may have come for one of these, and would enter the child again
  const rank = () => (selectedKid(getState()) ? 'last' : 'now');
  const reply = await dispatch(readInvitations(rank));
  if (!reply.ok || reply.status !== 200) return;
  dispatch({ type: INVITATION_FETCH_SUCCESS, invitations: reply.data });
  dispatch(showAcceptChild());
};

/** Answers the invitation that is being asked about. */
export const updateInvitationStatus =
  (status: InvitationStatus): AppThunk =>
  (dispatch, getState) => {
    const { acceptChild } = getState().invitations;
    if (acceptChild.id === undefined || isWithdrawn(getState(), acceptChild)) {
      dispatch(revoked());
      return;
    }
    const { id, kid_id } = acceptChild;
    dispatch(updateInvitation({ status, invitation_id: id, kid_id }));
  };

/** Whether the server holds a user's answer to an invitation. Who has declined is no longer told of it. */
const hasAnswer =
  ({ status, invitation_id, kid_id }: Decision): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const { userId, token } = signedIn(getState());
    const reply = await Http.get(`users/${userId}/invitations`, {}, { token, reads: invitationsAnswer });
    if (!reply.ok) return false;
    const known = reply.data.data?.[kid_id]?.find(({ id }) => id === invitation_id);
    return status === '1' ? known?.status === 1 : known?.status !== 0;
  };

/** The server has an answer: it is not asked for again, and the child that comes with it is on its way. */
const noteAnswer =
  ({ status, invitation_id, kid_id }: Decision): AppThunk =>
  (dispatch, getState) => {
    const to = { status: Number(status) };
    dispatch(justSaved({ of: 'invitations', id: invitation_id, from: { status: 0 }, to }));
    const { kids } = getState().kids;
    if (status === '-1' || kids.some(({ id }) => id === kid_id)) return;
    const name = invitationsOf(getState(), kid_id)[0]?.kid_name ?? '';
    dispatch(awaitKid({ name, known: kids.map(({ id }) => id) }));
  };

/** Sends the answer to an invitation. */
export const updateInvitation =
  (decision: Decision): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const arrived = () => dispatch(hasAnswer(decision));
    const reply = await Http.put('invitations', decision, { token, arrived });
    const saved = reply.ok && reply.status === 200;
    if (saved) {
      dispatch(noteAnswer(decision));
      dispatch(report('wl_sharing_accepted'));
      dispatch({ type: UPADATE_INVITATION_SUCCESS });
    } else {
      dispatch({ type: UPADATE_INVITATION_FAILED });
      if (!reply.ok) showFailure(reply);
    }
    dispatch({ type: CLOSE_ACCEPT_CHILD });
    const isAnswered = reply.ok || ('status' in reply && reply.status < 300);
    if (!isAnswered) return;
    await dispatch(getKids()); // the room for the next child depends on it
    if (saved) await dispatch(fetchUserInvitations());
  };

interface ParentInvitation {
  user_id: number;
  email: string;
  kid_id: number;
}

const NEW_INVITATION = { status: 0, first_name: '', last_name: '', company_name: '', kid_name: '', parameters: '' };

/** Invites a child's parent, for a professional account; where somebody is invited already, at the new address. */
export const addInvitation = queuedRequest({
  name: 'addInvitation',
  key: (_: ParentInvitation) => keyOf.parent(),
  each: false,
  kid: ({ kid_id }) => kid_id,
  source: null, // `parentAddressOf` shows it
  send: (invitation) => async (dispatch, getState) => {
    const { user_id, email, kid_id } = invitation;
    const { token } = signedIn(getState());
    const sent = await dispatch(readInvitations());
    const [first] = (sent.ok && sent.data.data?.[kid_id]) || [];
    if (!sent.ok || (first && isOnList([first], email))) return sent; // an earlier try has arrived
    if (first) {
      const reply = await Http.put('invitations', { invitation_id: first.id, email, kid_id }, { token });
      const change = { id: first.id, from: { email: first.email }, to: { email } };
      if (reply.ok) dispatch(justSaved({ of: 'invitations', ...change }));
      return reply;
    }
    const reply = await Http.post('invitations', invitation, { token, reads: invited });
    const id = reply.ok ? reply.data.invitation_id : undefined;
    if (id) dispatch(justSaved({ of: 'invitations', id, to: { ...NEW_INVITATION, id, user_id, email, kid_id } }));
    return reply;
  },
  settle: (reply) => (dispatch) => {
    dispatch({ type: reply.ok ? ADD_INVITATION_SUCCESS : ADD_INVITATION_FAILED });
    if (reply.ok) dispatch(fetchUserInvitations());
  },
  lost: ({ email }) => strings('not_saved_access', { name: email }),
});
