import isEqual from 'fast-deep-equal';
import { DATE_FORMAT } from '../../config/constants';
import * as types from '../../core/actionTypes';
import { formatDate, today } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import { leaveLayers } from '../../core/layers';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { type FailureSummary, failureSummary } from '../../data/failure';
import { isRecent } from '../../data/justSaved';
import { markMoment } from '../../data/outbox/moments';
import { readWithChanges } from '../../data/outbox/sources';
import { pause } from '../../platform/inTime';
import { endConversation } from '../assistant/conversation';
import { refreshCatalogue } from '../classCatalogue/browse';
import { kidUpdatedDateTime } from '../classCatalogue/learnActions';
import type { LinkData } from '../links/target';
import { generateKidsCategory } from '../program/generateActivityCategory';
import { hasOutgrownProgram, isDueLater, youngestFirst } from './ages';
import { type AwaitedKid, NO_KID } from './kids';
import { readKidsAnswer, storedKidsData } from './kidsAnswer';
import { kidsSource } from './kidsSource';
import { tidyPhotos } from './photos';
import type { KidAnswer, KidRecord, NoKid } from './records';
import { selectedKid } from './selectors';

const stamp = () => String(Date.now());

export const deepLinkData = (
  pageNameNaviagte: string,
  linkDta: LinkData,
  deepLinkUrl: string | null,
  deepLinkParent: string | null,
) => ({ type: types.DEEPLINK_DATA, pageNameNaviagte, linkDta, deepLinkUrl, deepLinkParent }) as const;
export const clearDeepLinkData = () => ({ type: types.CLEAR_DEEPLINK_DATA }) as const;
export const kidsFetchFailed = (error: FailureSummary) => ({ type: types.GET_KIDS_FAILED, error }) as const;
export const updateMyFeedDataForKid = (_wl_myfeed: Record<string, unknown>, _wl_featured: Record<string, unknown>) =>
  ({ type: types.KID_MYFEED_DATA, _wl_myfeed, _wl_featured }) as const;
export const updateTdate = (tdate: string) => ({ type: types.UPDATE_TDATE, tdate }) as const;
export const updateHistoryCount = () => ({ type: types.UPDATE_CONTENT_HISTORY_TYPE, updatedCount: stamp() }) as const;
export const updateFullCatalog = (isFullCatalog: boolean) => ({ type: types.IS_FULL_CATALOG, isFullCatalog }) as const;
export const updateWlVitalsMdate = (wlVitalsMdate: string) =>
  ({ type: types.UPDATE_WL_VITALS_MDATE, wlVitalsMdate }) as const;
export const updateMyFeedHealthStatMdate = (myFeedHealthStatMdate: string) =>
  ({ type: types.UPDATE_MYFEED_HEALTHSTAT_MDATE, myFeedHealthStatMdate }) as const;
export const addChildFlow = (payload: boolean) => ({ type: types.IS_ADD_CHILD, payload }) as const;
export const setExpandedMyfeed = (payload: boolean) => ({ type: types.EXPANDED_FEED, payload }) as const;
export const setVisiblePopover = (payload: boolean) => ({ type: types.VISIBLE_CALLOUT, payload }) as const;
export const clearKidsState = () => ({ type: types.CLEAR_KIDS_STATE }) as const;

export const childAdded = (payload: boolean) => ({ type: types.IS_CHILD_ADDED, payload }) as const;

/** Selects a child, or none. The class catalogue follows its age, and the conversation with the assistant ends. */
export const getKid =
  (kid: KidRecord | NoKid): AppThunk =>
  (dispatch, getState) => {
    dispatch(refreshCatalogue(getState().language.language, kid.id === undefined ? null : kid));
    const { id } = getState().kids.kid;
    if (id !== undefined && id !== kid.id) dispatch(endConversation()); // not when the list comes late
    if (!isEqual(getState().kids.kid, kid)) dispatch({ type: types.GET_KID, kid });
  };

/** The activity lists for the child's age; all ages for a child past the program or still far from its due date. */
const showActivitiesFor =
  (kid: KidRecord): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateFullCatalog(isDueLater(getState().kids._wl_kids[kid.id]) || hasOutgrownProgram(kid)));
    dispatch(generateKidsCategory());
  };

/** Switches to another child, with all that depends on it. */
export const kidSelected =
  (kid: KidRecord): AppThunk =>
  (dispatch) => {
    dispatch(updateTdate(today()));
    dispatch(updateHistoryCount());
    dispatch(getKid(kid));
    dispatch(kidUpdatedDateTime());
    dispatch(showActivitiesFor(kid));
  };

/** Who comes back after this time begins with the present day. */
const AWAY = 3_600_000;
let lastLook = 0;

/** Moves the program on to the new day once the calendar has. The app looks every 30 seconds while it is in use. */
export const onDateChanged = (): AppThunk => (dispatch, getState) => {
  const currentDate = today();
  const wasAway = Date.now() - lastLook > AWAY;
  lastLook = Date.now();
  if (getState().kids.currentDate === currentDate) return;
  // Around midnight an activity that is still open belongs to the day on which it was opened.
  if (wasAway || !getState().invitations.isActivityDetailsPage) dispatch(updateTdate(currentDate));
  dispatch({ type: types.DATE_CHANGED, currentDate });
};

/** Stores the children of an answer. Only what has changed is dispatched, because the refresh runs every 30 seconds. */
export const kidsFetchSuccess =
  (list: KidAnswer[]): AppThunk =>
  (dispatch, getState) => {
    if (list.length === 0) return;
    const state = getState();
    const stored = storedKidsData(state);
    const data = readKidsAnswer(stored, list);
    const changed = (...names: (keyof typeof data)[]) => names.some((name) => data[name] !== stored[name]);
    if (state.kids.kidsLastFetchDatetime !== undefined && !changed(...(Object.keys(data) as (keyof typeof data)[])))
      return;

    const { kids, _wl_kids, _wl_today, _wl_history, _wl_kids_material, milestones } = data;
    const kidsLastFetchDatetime = formatDate(Date.now(), DATE_FORMAT);
    dispatch({
      type: types.GET_KIDS_SUCCESS,
      kids,
      _wl_kids,
      _wl_today,
      _wl_history,
      _wl_kids_material,
      kidsLastFetchDatetime,
    });
    dispatch({ type: types.KIDS_MILESTONES_FETCHED, payload: { milestones } });
    dispatch({ type: types.KIDS_VITALS_FETCHED, _wl_vitals: data._wl_vitals });
    dispatch({ type: types.KIDS_REMINDERS_FETCHED, _wl_reminders: data._wl_reminders });
    dispatch({ type: types.KIDS_SHARED_USERS_FETCHED, _wl_shared_users: data._wl_shared_users });
    dispatch({ type: types.UDPATE_HISTORY_COUNT, tdate: state.kids.tdate, updatedCount: stamp() });
    dispatch(tidyPhotos());
  };

/** Where an answer has the child that is awaited. */
const findAwaited = (kids: KidRecord[], { known, born }: AwaitedKid) =>
  kids
    .filter(({ id, dob, duedate }) => !known.includes(id) && (!born || isEqual(born, { dob, duedate })))
    .reduce<KidRecord | undefined>((a, b) => (a && a.id > b.id ? a : b), undefined);

/**
 * A new child shows by its name until the server lists it: that it is missing in an answer proves nothing for a while.
 *
 * @param known the children that were there before it
 */
export const awaitKid = (kid: Omit<AwaitedKid, 'since'>) =>
  ({ type: types.KID_AWAITED, awaited: { ...kid, since: Date.now() } }) as const;

/** Selects a child after a fetch: the one that was awaited, the selected one's fresh record, or the youngest. */
const selectAfterFetch =
  (keepSelection: boolean, arrived: KidRecord | undefined): AppThunk =>
  (dispatch, getState) => {
    const { kids, awaited } = getState().kids;
    const selected = selectedKid(getState());
    if (selected ? !keepSelection : awaited) return;
    const fresh = kids.find(({ id }) => id === selected?.id);
    if (selected && !fresh) leaveLayers(); // what is open was about a child that is gone
    const next = fresh ?? kids.find(({ id }) => id === arrived?.id) ?? youngestFirst(kids)[0];
    if (next) dispatch(getKid(next));
  };

/** When the answer that is stored was asked for. */
let storedSince = 0;

/**
 * Fetches the account's children. An answer that a later one has overtaken would bring back what is gone.
 *
 * @param keepSelection replaces the selected child's record by the fresh one; else a selected child stays as it is
 * @returns whether the server has told them
 */
export const getKids =
  (keepSelection = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { userId } = signedIn(getState());
    const asked = markMoment();
    const reply = await dispatch(readWithChanges(kidsSource));
    if (sessionOf(getState())?.userId !== userId) return false; // signed out meanwhile
    if (!reply.ok) {
      dispatch(refreshCatalogue(getState().language.language, getState().kids.kid));
      dispatch(kidsFetchFailed(failureSummary(reply)));
      return false;
    }
    const arrived = asked > storedSince ? dispatch(storeKids(reply.data)) : undefined;
    storedSince = Math.max(storedSince, asked);
    dispatch(selectAfterFetch(keepSelection, arrived));
    return true;
  };

/** @returns the child that was awaited, if it has come */
const storeKids =
  (list: KidAnswer[]): AppThunk<KidRecord | undefined> =>
  (dispatch, getState) => {
    const { awaited } = getState().kids;
    const arrived = awaited && findAwaited(list, awaited);
    if (awaited && (arrived || !isRecent(awaited.since))) dispatch({ type: types.KID_AWAITED });
    if (list.length > 0) dispatch(kidsFetchSuccess(list));
    else if (!getState().kids.awaited) dispatch(noKids());
    return arrived;
  };

/** The account has no child. */
const noKids = (): AppThunk => (dispatch, getState) => {
  if (selectedKid(getState())) leaveLayers();
  dispatch(getKid(NO_KID));
  const { kids, _wl_kids, kidsLastFetchDatetime = formatDate(Date.now(), DATE_FORMAT) } = getState().kids;
  dispatch({
    type: types.UPDATE_KIDS_EMPTY_STATE,
    kids: reuse(kids, []),
    _wl_kids: reuse(_wl_kids, {}),
    kidsLastFetchDatetime,
  });
  dispatch(tidyPhotos());
};

const ASKED_EVERY = 3000;

/** Fetches the children until the one that is awaited is among them. */
export const getAwaitedKids = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  while ((await dispatch(getKids(true))) && getState().kids.awaited) await pause(ASKED_EVERY);
};
