import { ANSWER_AGE, AT_WORK } from '../../config/constants';
import { strings } from '../../config/strings';
import * as types from '../../core/actionTypes';
import { dayjs } from '../../core/helpers/dates';
import { without } from '../../core/helpers/references';
import { isSameText } from '../../core/helpers/sameText';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { reportNoAnswer, showFailure } from '../../data/failureAlerts';
import { type Failure, Http, type Reply } from '../../data/http';
import { justSaved } from '../../data/justSaved';
import { BETWEEN_LOOKS, hasEnded } from '../../data/lostAnswer';
import { queueDropped } from '../../data/outbox/network';
import { QUEUED } from '../../data/outbox/queuedRequest';
import { showAlert } from '../../platform/alert';
import { atMost, pause } from '../../platform/inTime';
import { whenLayersRest } from '../../platform/layersAtRest';
import type { Photo } from '../../platform/photo';
import { endConversation } from '../assistant/conversation';
import { blockInvitePopup } from '../sharing/invitationsActions';
import { clearWaitingKid, noteTries, readTries, readWaitingKid, type Tries } from './addChildKeys';
import { youngestFirst } from './ages';
import { type EnteredChild, withEntered } from './childForm';
import { fieldsOf, type KidFields, type KidProfile, kidForm } from './kidRequest';
import { addChildFlow, awaitKid, childAdded, getKid, getKids } from './kidsActions';
import { kidsSource } from './kidsSource';
import { tidyPhotos } from './photos';
import { saveProfile, UPLOAD_TIMEOUT } from './profileRequest';
import { getKidsPrograms } from './programActions';
import type { KidAnswer, KidRecord } from './records';
import { rightsOf } from './rights';
import { countOwnKids } from './room';
import { selectedKid } from './selectors';

/** What has been saved need not wait for the list: the next refresh brings it. */
const LIST_WITHIN = 6000;

export const clearState = () => ({ type: types.CLEAR_CHILD_VALUES }) as const;
export const changeImage = (imageSource: Photo) => ({ type: types.CHANGE_IMAGE, imageSource }) as const;
export const clearImageSource = () => ({ type: types.CLEAR_IMAGE_SOURCE }) as const;
export const clearKidValue = () => ({ type: types.CLEAR_KID_VALUE }) as const;

// What the welcome carousel remembers.
export const showVideo = (val: boolean) => ({ type: types.SHOW_VIDEO, val }) as const;
export const storeCurrentDate = (val: string) => ({ type: types.STORE_DATE, val }) as const;
export const firstTimeRegister = () => ({ type: types.FIRST_REGISTER }) as const;
export const setOnboardingText = (val: number) => ({ type: types.SET_TEXT, val }) as const;

const addChildFailed = () => ({ type: types.ADD_CHILD_FAILED }) as const;
const editChildFailed = () => ({ type: types.EDIT_CHILD_FAILED }) as const;
const deleteChildFailed = () => ({ type: types.DELETE_CHILD_FAILED }) as const;

const isDay = (day: string) => day === '' || dayjs(day, 'YYYY-MM-DD', true).isValid();

/** @param isSaved tells by the children that the server holds whether it has arrived */
const saveKid =
  (form: FormData, success: 200 | 201, isSaved: (kids: KidAnswer[]) => boolean): AppThunk<Promise<Reply>> =>
  (dispatch, getState) => {
    const { token } = signedIn(getState());
    const arrived = async () => {
      const there = await dispatch(kidsSource.read());
      return there.ok && isSaved(there.data);
    };
    return Http.post('kids', form, { token, timeout: UPLOAD_TIMEOUT, arrived, success });
  };

const isSame = (a: KidFields, b: KidFields, ...fields: (keyof KidFields)[]) =>
  fields.every((field) => a[field] === b[field]);
export const isSameKid = (told: KidFields, entered: KidFields) =>
  isSameText(told.name, entered.name) && isSame(told, entered, 'dob', 'duedate');

/** The earlier tries to create this child. Once their form is closed, only the same entry is about the same child. */
async function triesOf(kid: KidFields): Promise<Tries | undefined> {
  const tries = await readTries();
  return tries?.isClosed && !tries.sent.some((sent) => isSameKid(sent, kid)) ? undefined : tries;
}

const CREATED: Reply = { ok: true, status: 201, data: {} };
const SAVED: Reply<object> = { ok: true, status: 200, data: {} };

/** Whether the server has the child just as it was entered. */
const isSaved = (known: KidRecord, kid: KidFields, photo: Photo | undefined) =>
  isSameKid(known, kid) && isSame(known, kid, 'gender', 'role') && (!photo || known.image_exists_bool === 1);

/** What earlier tries have made. A failure when that cannot be told: a second child would come of this one. */
const madeBy =
  ({ before, sent, at }: Tries): AppThunk<Promise<KidRecord | Failure | undefined>> =>
  async (dispatch) => {
    const isMade = (known: KidRecord) => !before.includes(known.id) && sent.some((one) => isSameKid(known, one));
    for (;;) {
      const there = await dispatch(kidsSource.read());
      if (!there.ok) return at === undefined ? undefined : there;
      const made = there.data.find(isMade);
      if (made || at === undefined || Math.abs(Date.now() - at) > AT_WORK + ANSWER_AGE) return made;
      await pause(BETWEEN_LOOKS);
    }
  };

/**
 * Creates a child. One that an earlier try without an answer has created becomes what is entered now.
 *
 * @returns the answer, with the children that were there before
 */
const createKid =
  (profile: KidProfile): AppThunk<Promise<{ reply: Reply; before: number[] }>> =>
  async (dispatch, getState) => {
    const { userId } = signedIn(getState());
    const kid = fieldsOf(profile);
    const tries = await triesOf(kid);
    const { before: shown = [] } = (await readTries()) ?? {};
    // or the other parent has entered it in this account; twins have no names of their own until they are born
    const isFamily = !getState().user.user.pro;
    const isListed = (known: KidRecord) =>
      isFamily && known.access_level === 1 && kid.dob !== '' && !shown.includes(known.id) && isSameKid(known, kid);
    const { kids } = getState().kids;
    const made = (tries && (await dispatch(madeBy(tries)))) ?? kids.find(isListed);
    const { before, sent } = tries ?? { before: kids.map(({ id }) => id), sent: [] };
    if (made && 'ok' in made) return { reply: made, before };
    const others = before.filter((id) => id !== made?.id); // another try finds it again
    if (made && isSaved(made, kid, profile.photo)) return { reply: CREATED, before: others };

    const now = { before: others, sent: [...sent, kid] };
    await noteTries({ ...now, at: Date.now() });
    const ids: Record<string, number> = made ? { kid_id: made.id, user_id: userId } : { user_id: userId };
    const form = kidForm(ids, kid, profile.photo, 'AddChild');
    const reply = await dispatch(
      saveKid(form, 201, (there) =>
        there.some((known) => !others.includes(known.id) && isSaved(known, kid, profile.photo)),
      ),
    );
    if (!reply.ok && hasEnded(reply)) await noteTries(now);
    return { reply: reply.ok && made ? CREATED : reply, before: others };
  };

/** The server has a new child: it is the selected one, though the list may come later. */
const showNewChild =
  ({ name, dob, duedate }: KidFields, known: number[]): AppThunk =>
  (dispatch) => {
    dispatch({ type: types.CHILD_SAVED });
    dispatch(awaitKid({ name, born: { dob, duedate }, known }));
    dispatch(clearKidValue());
    dispatch(endConversation());
    dispatch(countOwnKids(1));
  };

/**
 * Creates the child whose values wait on this device. They stay until the server has it.
 *
 * @param context "ADD_USER" after a sign-up; without one the add child screen shows the progress and leaves at the end
 */
export const addChild =
  (context?: typeof types.ADD_USER): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!context) {
      if (getState().addChild.loading) return; // a second tap
      dispatch({ type: types.ADDING_CHILD });
    }
    const kid = await readWaitingKid();
    if (!kid || !isDay(kid.dob) || !isDay(kid.duedate)) {
      dispatch(addChildFailed());
      return;
    }
    const { reply, before } = await dispatch(createKid(kid));
    if (reply.ok && reply.status === 201) {
      dispatch(showNewChild(fieldsOf(kid), before));
      await clearWaitingKid();
      atMost(LIST_WITHIN, dispatch(getKids())).then(() => {
        dispatch(getKidsPrograms());
        dispatch({ type: types.ADD_CHILD_SUCCESS });
        if (!context) dispatch(childAdded(true));
      });
      return;
    }
    dispatch(addChildFailed());
    if (reply.ok) showAlert('', strings('something_went_wrong'));
    else if ('status' in reply) showFailure(reply);
    else dispatch(reportNoAnswer('addChild', reply));
  };

/** The form empties only once the screen has seen the end and the loader is gone. */
const endWith =
  (type: typeof types.EDIT_CHILD_SUCCESS | typeof types.DELETE_CHILD_SUCCESS): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type });
    await whenLayersRest();
    dispatch(clearState());
  };

/** Shows what the server has just taken before its list does: a changed profile, or that a child is gone. */
const showSaved =
  (change: (kids: KidRecord[]) => KidRecord[]): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { kids: before, _wl_history, _wl_today, _wl_kids_material, kidsLastFetchDatetime } = state.kids;
    const kids = youngestFirst(change(before));
    const gone = before.filter(({ id }) => !kids.some((kid) => kid.id === id));
    const ofKids = <V>(all: Record<number, V>) => gone.reduce((left, { id }) => without(left, id), all);
    dispatch({
      type: types.GET_KIDS_SUCCESS,
      kids,
      _wl_kids: Object.fromEntries(kids.map((kid) => [kid.id, kid])),
      _wl_history: ofKids(_wl_history),
      _wl_today: { past: ofKids(_wl_today.past ?? {}) },
      _wl_kids_material: ofKids(_wl_kids_material),
      kidsLastFetchDatetime,
    });
    const selected = kids.find(({ id }) => id === selectedKid(state)?.id);
    if (selected) dispatch(getKid(selected));
    dispatch(tidyPhotos());
  };

/** Sends what has been changed of a profile. Without a connection nothing is kept: the form stays open. */
const saveChanges =
  (kid: KidRecord, entered: EnteredChild, photo?: Photo): AppThunk<Promise<Reply<Partial<KidFields>> | undefined>> =>
  async (dispatch, getState) => {
    if (!getState().network.isConnected) return { ok: false, why: 'no-network' };
    const after = Object.entries(withEntered(kid, entered));
    const set = Object.fromEntries(after.filter(([field, value]) => kid[field as keyof KidFields] !== value));
    const result = await dispatch(
      saveProfile({ kidId: kid.id, set, ...(photo ? { photo, replaces: kid.image_mdate } : {}) }),
    );
    const reply = result === QUEUED ? SAVED : result;
    const isIt = ({ id }: KidRecord) => id === kid.id;
    // also what the other parent has changed meanwhile
    if (reply?.ok)
      dispatch(showSaved((kids) => kids.map((one) => (isIt(one) ? { ...one, ...set, ...reply.data } : one))));
    return reply;
  };

/** Saves what has been entered about the selected child. */
export const editChild =
  (entered: EnteredChild): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const kid = selectedKid(getState());
    if (!kid || getState().addChild.editingChild) return;
    dispatch({ type: types.EDITING_CHILD });
    const photo = getState().addChild.imageSource || undefined;
    const reply = await dispatch(saveChanges(kid, entered, photo));
    if (reply?.ok && reply.status === 200) {
      atMost(LIST_WITHIN, dispatch(getKids(true))).then(() => dispatch(endWith(types.EDIT_CHILD_SUCCESS)));
      return;
    }
    dispatch(editChildFailed());
    if (reply && !reply.ok) showFailure(reply);
  };

/** Selects the first of the other children, if there is one. */
export const setKid =
  (kidId: number): AppThunk =>
  (dispatch, getState) => {
    const other = getState().kids.kids.find(({ id }) => id !== kidId);
    dispatch(other ? getKid(other) : clearKidValue());
  };

/** Another device may have taken the child away, too: then a removal is refused. */
const hasLeft =
  (kidId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const reply = await dispatch(kidsSource.read());
    return reply.ok && !reply.data.some(({ id }) => id === kidId);
  };

/**
 * Deletes a child; one that somebody has shared with the user only leaves this account. While the user was asked, another
 * device may have deleted it, and another child be selected.
 */
export const deleteKid =
  (kidId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const kid = getState().kids._wl_kids[kidId];
    if (!kid || getState().addChild.deletingChild) return;
    dispatch({ type: types.DELETING_CHILD });
    const { userId, token } = signedIn(getState());
    const arrived = () => dispatch(hasLeft(kid.id));
    const reply = await (rightsOf(kid).isOwner
      ? Http.delete(`kids/${kid.id}`, {}, { token, arrived })
      : Http.delete('invitations', { user_id: userId, kid_id: kid.id }, { token, arrived }));
    const isGone = !reply.ok && reply.why === 'refused' && (await dispatch(hasLeft(kid.id)));
    if (isGone || (reply.ok && reply.status === 200)) {
      dispatch(queueDropped(userId, kid.id));
      dispatch(justSaved({ of: 'kids', id: kid.id }));
      dispatch(showSaved((kids) => kids.filter(({ id }) => id !== kid.id)));
      if (rightsOf(kid).isOwner) dispatch(countOwnKids(-1));
      dispatch(setKid(kid.id));
      dispatch(addChildFlow(false));
      dispatch(childAdded(false));
      dispatch(blockInvitePopup(false));
      dispatch(getKids()).then(() => dispatch(endWith(types.DELETE_CHILD_SUCCESS)));
      return;
    }
    dispatch(deleteChildFailed());
    if (!reply.ok) showFailure(reply);
  };
