import isEqual from 'fast-deep-equal';
import { strings } from '../../config/strings';
import {
  ADD_KID_INVITATION_FAILED,
  ADD_KID_INVITATION_SUCCESS,
  ADDING_KID_INVITATION,
  KIDS_SHARED_USERS_FETCHED,
} from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { isSameText, tidiedAs } from '../../core/helpers/sameText';
import { clearForm } from '../../core/store/form';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { QUEUED, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { showAlert } from '../../platform/alert';
import { getKids } from '../children/kidsActions';
import { inKid, kidOnServer, ofKid } from '../children/kidsSource';
import type { KidAnswer } from '../children/records';
import { accessOf, changedRights } from './access';
import { type Invited, invited } from './invitations';
import { isOnList, isPending } from './people';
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

/**
 * Who has accepted is known by the e-mail address, also if it was after `person` was read; who has not by the invitation,
 * as soon as it has an id.
 */
export const isSame = (entry: SharedUserRecord, person: Pick<SharedUserRecord, 'invitation_id' | 'email'>) =>
  person.invitation_id && isPending(entry)
    ? String(entry.invitation_id) === String(person.invitation_id)
    : isOnList([entry], person.email);

/** A child's people with one who is new or has changed. */
function withPerson(list: SharedUserRecord[], person: SharedUserRecord, before = person): SharedUserRecord[] {
  const known = list.find((entry) => isSame(entry, before)) ?? list.find((entry) => isOnList([entry], person.email));
  if (!known) return [...list, person];
  return list.map((entry) => (entry === known ? { ...person, user_id: entry.user_id } : entry));
}

const withoutPerson = (list: SharedUserRecord[], person: SharedUserRecord) =>
  list.some((entry) => isSame(entry, person)) ? list.filter((entry) => !isSame(entry, person)) : list;

/**
 * Adds a person to a child's list, or changes the entry there. No request.
 *
 * @param before the person as they were: one who has not been invited yet is known by the address alone
 */
export const updateKidInvitation = (sharedUser: SharedUserRecord, kidId: number, before?: SharedUserRecord): AppThunk =>
  changeList(kidId, (list) => withPerson(list, sharedUser, before));

export const updateKidInvitationAfterDelete = (sharedUser: SharedUserRecord, kidId: number): AppThunk =>
  changeList(kidId, (list) => withoutPerson(list, sharedUser));

/** Requests about one person follow each other, also when a pending one's address is corrected. */
const keyOfPerson = ({ invitation_id, email }: Pick<SharedUserRecord, 'invitation_id' | 'email'>) =>
  keyOf.access(invitation_id ? String(invitation_id) : email.toLowerCase());

/** The invitation of a person with an id may still be under way, or come late: it is known by the address. */
const invitedAs = ({ invitation_id, email }: Pick<SharedUserRecord, 'invitation_id' | 'email'>) =>
  invitation_id ? keyOfPerson({ email }) : undefined;

/** What a parent can change of a person, as an answer has it. */
function personIn({ shared_users = [] }: KidAnswer, person: Pick<SharedUserRecord, 'invitation_id' | 'email'>) {
  const entry = shared_users.find((listed) => isSame(listed, person));
  if (!entry) return undefined;
  const { sharing_user_id: _, ...rights } = accessOf(entry) ?? {};
  return { name: entry.name, email: entry.email, relation: entry.relation, ...rights };
}

/** Whether the server holds a person's entry as it is here. */
const isAsHere = (there: SharedUserRecord, here: SharedUserRecord) =>
  isSameText(there.name, here.name) && there.relation === here.relation && isEqual(accessOf(there), accessOf(here));

interface NewInvitation {
  invitation: InvitationRequest;
  /** The person's entry for the child's list, which gets the invitation's id. */
  sharedUser: SharedUserRecord;
  /** The address for which the same form has tried it before. */
  triedEmail?: string;
  /** An earlier try has arrived; this one corrects it. */
  made?: Invited;
}

export const saveKidInvitation = queuedRequest({
  name: 'addKidInvitationApi',
  key: ({ invitation: { email }, made }: NewInvitation) => keyOfPerson({ ...made, email }),
  movedFrom: ({ invitation: { email }, triedEmail, made }) =>
    triedEmail ? keyOfPerson({ email: triedEmail }) : invitedAs({ ...made, email }),
  each: false,
  ...inKid(({ invitation }: NewInvitation) => invitation.kid_id, {
    applyTo: (kid, { sharedUser, made }) => {
      const person = { ...sharedUser, ...made };
      const people = kid.shared_users ?? [];
      if (!personIn(kid, person)) return { ...kid, shared_users: [...people, person] };
      // one whom the other parent has invited meanwhile stays as they are
      const isMade = (entry: SharedUserRecord) => made !== undefined && isPending(entry) && isSame(entry, person);
      return { ...kid, shared_users: people.map((entry) => (isMade(entry) ? { ...entry, ...person } : entry)) };
    },
    fieldsOf: (kid, { sharedUser, made }) => personIn(kid, { ...sharedUser, ...made }),
  }),
  awaited: true,
  findCreated: (kids, { invitation, sharedUser, made }): Invited | undefined => {
    const people = kids.find(({ id }) => id === invitation.kid_id)?.shared_users;
    const person = people?.find((listed) => isOnList([listed], invitation.email));
    if (!person || (made && !isAsHere(person, sharedUser))) return undefined;
    return { invitation_id: Number(person.invitation_id) || undefined };
  },
  onceCreated: (change, made) => ({ ...change, made }),
  send:
    ({ invitation, made }) =>
    async (_, getState) => {
      const { token } = signedIn(getState());
      if (!made) return Http.post('invitations', invitation, { token, reads: invited });
      // by the sender's own id the server would change the sender, once the invitation is accepted
      const known = { ...invitation, user_id: '', invitation_id: made.invitation_id ?? '' };
      const reply = await Http.put('invitations/settings', known, { token });
      return reply.ok ? { ...reply, data: made } : reply;
    },
  settle:
    (reply: Reply<Invited>, { invitation, sharedUser }) =>
    (dispatch, getState): Outcome => {
      if (!reply.ok) return 'FAILED';
      const userType = USER_TYPES[invitation.access_param.access_level];
      dispatch(report('wl_sharing_kid', { userType }));
      const { invitation_id } = reply.data;
      const people = getState().sharedUsers._wl_shared_users[invitation.kid_id] ?? [];
      // shown while it waited, and perhaps changed since
      const waiting = people.find((entry) => !entry.invitation_id && isOnList([entry], invitation.email));
      dispatch(updateKidInvitation({ ...(waiting ?? sharedUser), invitation_id }, invitation.kid_id));
      if (invitation_id === undefined) dispatch(getKids(true));
      return 'SUCCESS';
    },
  lost: ({ invitation: { name, email } }) => strings('not_saved_access', { name: name || email }),
});

/**
 * Invites a person.
 *
 * @param sharedUser the person's entry for the child's list, which gets the invitation's id
 * @param triedEmail the address for which the same form has tried it before
 */
export const addKidInvitationApi =
  (invitation: InvitationRequest, sharedUser: SharedUserRecord, triedEmail?: string): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    dispatch(addingKidInvitation());
    const outcome = await dispatch(
      saveKidInvitation({ invitation, sharedUser, ...(triedEmail ? { triedEmail } : {}) }),
    );
    if (outcome === 'FAILED') {
      await dispatch(getKids(true)); // the other parent may have been quicker
      const people = getState().sharedUsers._wl_shared_users[invitation.kid_id] ?? [];
      const isInvited = isOnList(people, invitation.email);
      dispatch(addKidInvitationFailed());
      showAlert(strings(isInvited ? 'kid_is_already_shared_with_current_user' : 'something_went_wrong_on_server'));
      return 'FAILED';
    }
    if (outcome === QUEUED) dispatch(updateKidInvitation(sharedUser, invitation.kid_id));
    dispatch(addKidInvitationSuccess());
    return 'SUCCESS';
  };

type AccessRights = Omit<AccessParams, 'sharing_user_id'>;

interface AccessChange {
  kidId: number;
  /** As the list knows the person. */
  person: SharedUserRecord;
  /** What this parent has changed; the rest is as the server has it. */
  set: Partial<AccessRights & Pick<SharedUserRecord, 'name' | 'email' | 'relation'>>;
}

interface ChosenAccess extends Pick<SharedUserRecord, 'name' | 'email' | 'relation'> {
  access: AccessParams;
}

/** What a parent has changed of a person's access. */
export function changedAccess(person: SharedUserRecord, { access, ...profile }: ChosenAccess): AccessChange['set'] {
  const { sharing_user_id: _, ...rights } = access;
  const before = { ...person, ...accessOf(person) } as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries({ ...profile, ...rights }).filter(([name, value]) => before[name] !== value),
  );
}

/** A person's entry with what has been changed of it. */
export function changedPerson(entry: SharedUserRecord, { set }: Pick<AccessChange, 'set'>): SharedUserRecord {
  const { name = entry.name, email = entry.email, relation = entry.relation, ...rights } = set;
  const access_params = JSON.stringify(changedRights(accessOf(entry), rights));
  const isSoAlready = isEqual(accessOf(entry), JSON.parse(access_params));
  const told = { name: tidiedAs(entry.name, name), email: isOnList([entry], email) ? entry.email : email };
  return { ...entry, ...told, relation, access_params: isSoAlready ? entry.access_params : access_params };
}

/** Stores a changed access on the server. The caller has changed the list before. */
export const updateKidInvitationApi = queuedRequest({
  name: 'updateKidInvitationApi',
  key: ({ person }: AccessChange) => keyOfPerson(person),
  movedFrom: ({ person }) => invitedAs(person),
  ...inKid(({ kidId }: AccessChange) => kidId, {
    applyTo: (kid, change) => ({
      ...kid,
      shared_users: kid.shared_users?.map((entry) =>
        isSame(entry, change.person) ? changedPerson(entry, change) : entry,
      ),
    }),
    fieldsOf: (kid, { person }) => personIn(kid, person),
  }),
  sendWhole: (kids, { kidId, person, set }) =>
    ofKid(kids, kidId, ({ shared_users = [] }) => (_, getState) => {
      const entry = shared_users.find((listed) => isSame(listed, { ...person, email: set.email ?? person.email }));
      const access_param = entry && accessOf(entry);
      if (!access_param) return Promise.resolve({ ok: false, why: 'refused', status: 400 });
      const { userId: sharing_user_id, token } = signedIn(getState());
      const { user_id, email, name, relation: role, invitation_id = '' } = entry;
      const who = { kid_id: kidId, user_id, email, name, role, invitation_id };
      const invitation: InvitationRequest = { ...who, access_param: { ...access_param, sharing_user_id } };
      return Http.put('invitations/settings', invitation, { token });
    }),
  settle: () => () => undefined,
  lost: ({ person: { name, email } }) => strings('not_saved_access', { name: name || email }),
});

interface AccessEnd {
  kidId: number;
  sharedUser: SharedUserRecord;
}

/** Ends a person's access to a child. */
export const deleteSharedUser = queuedRequest({
  name: 'deleteSharedUser',
  key: ({ sharedUser }: AccessEnd) => keyOfPerson(sharedUser),
  movedFrom: ({ sharedUser }) => invitedAs(sharedUser),
  each: false,
  ...inKid(({ kidId }: AccessEnd) => kidId, {
    applyTo: (kid, { sharedUser }) => ({ ...kid, shared_users: withoutPerson(kid.shared_users ?? [], sharedUser) }),
    fieldsOf: (kid, { sharedUser }) => personIn(kid, sharedUser),
  }),
  send:
    ({ kidId, sharedUser }) =>
    async (dispatch, getState) => {
      dispatch(updateKidInvitationAfterDelete(sharedUser, kidId));
      // the invitation may have arrived or been accepted since: withdrawn after that, it would leave the access as it is
      const { kid, failure } = await dispatch(kidOnServer(kidId));
      if (failure) return failure;
      const person = kid?.shared_users?.find((entry) => isSame(entry, sharedUser));
      if (!person) return { ok: true, status: 200, data: {} };
      const { user_id, invitation_id } = person;
      const query = { user_id, kid_id: kidId, ...(invitation_id ? { invitation_id } : {}) };
      return Http.delete('invitations', query, { token: signedIn(getState()).token });
    },
  settle: () => () => undefined,
  lost: ({ sharedUser: { name, email } }) => strings('not_saved_access', { name: name || email }),
});
