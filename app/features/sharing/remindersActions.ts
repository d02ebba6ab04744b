import { DATE_FORMAT } from '../../config/constants';
import { strings } from '../../config/strings';
import {
  KIDS_BADGES,
  KIDS_REMINDERS_FETCHED,
  NOTIFICATION_ASKED,
  REGISTRATION_VALUE_FETCHED,
  REMINDER_CLOCK_NOTED,
  REMINDER_FAILED,
  SAVE_REMINDER_DATA,
  SAVING_REMINDER,
  SHOW_REMINDER,
  SUCCESS_REMINDER,
} from '../../core/actionTypes';
import { formatDate, fromServerClock, today } from '../../core/helpers/dates';
import { sessionOf, signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { number, record, text } from '../../data/answers/readers';
import { Http, type Reply } from '../../data/http';
import { type Fields, isQueued, type QueuedCreator, queuedRequest, unawaited } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { inKid, kidOnServer, ofKid } from '../children/kidsSource';
import type { KidAnswer } from '../children/records';
import { areKidsKnown, selectedKid } from '../children/selectors';
import { requestFor } from './reminderRules';
import {
  type DailyBadgeRecord,
  isNewReminder,
  isReminder,
  type ReminderRecord,
  type ReminderSettings,
  type RemindersState,
} from './reminders';
import { utcTime } from './reminderTime';

export const saveRegistrationValue = (payload: boolean) => ({ type: REGISTRATION_VALUE_FETCHED, payload }) as const;
export const showReminderValue = (payload: boolean) => ({ type: SHOW_REMINDER, payload }) as const;
export const notificationAsked = (payload: boolean) => ({ type: NOTIFICATION_ASKED, payload }) as const;
export const saveReminderdata = (payload: RemindersState['savedReminder']) =>
  ({ type: SAVE_REMINDER_DATA, payload }) as const;

const changeList =
  (kidId: number, change: (list: ReminderRecord[]) => ReminderRecord[]): AppThunk =>
  (dispatch, getState) => {
    const { _wl_reminders } = getState().reminders;
    const list = change(_wl_reminders[kidId] ?? []);
    dispatch({ type: KIDS_REMINDERS_FETCHED, _wl_reminders: { ..._wl_reminders, [kidId]: list } });
  };

/** A reminder that is made or changed. */
export interface ReminderChange {
  kid_id: number;
  /** Empty for one that the server has not stored yet: it is known by its time. */
  reminder_id: number | '';
  reminder_time: string;
  /** The time by which one that the server has not stored yet was known before. */
  formerTime?: string;
  /** What this parent has set; of a new reminder everything. */
  set: Partial<ReminderSettings>;
  mdate: string;
  /** This phone has made it lately: an older answer lacks it. */
  isCreated?: true;
}

type Known = Pick<ReminderChange, 'reminder_id' | 'reminder_time'>;

/** A child's reminders with one that is new or changed. @param stored what the server has answered */
function withReminder(list: ReminderRecord[], change: ReminderChange, stored?: Saved): ReminderRecord[] {
  const { reminder_id: id, reminder_time, formerTime, set } = change;
  const isThis = (entry: ReminderRecord) =>
    isReminder(entry, { id, reminder_time }) ||
    (formerTime !== undefined && isReminder(entry, { id: '', reminder_time: formerTime }));
  const known = list.find(isThis);
  const own = { id: stored?.reminder_id ?? known?.id ?? id, mdate: stored?.mdate ?? change.mdate };
  if (!known) return isNewReminder(id) || change.isCreated ? [...list, { ...(set as ReminderSettings), ...own }] : list;
  const names = Object.keys(set) as (keyof ReminderSettings)[];
  if (!stored && names.every((name) => known[name] === set[name])) return list;
  return list.map((entry) => (entry === known ? { ...known, ...set, ...own } : entry));
}

const withoutReminder = (list: ReminderRecord[], reminder: Pick<ReminderRecord, 'id' | 'reminder_time'>) =>
  list.some((entry) => isReminder(entry, reminder)) ? list.filter((entry) => !isReminder(entry, reminder)) : list;

/** Adds a reminder to its child's list, or changes it there. No request. */
export const updateReminders = (change: ReminderChange, stored?: Saved): AppThunk =>
  changeList(change.kid_id, (list) => withReminder(list, change, stored));

/** Removes a reminder from a child's list. No request. */
export const removeReminder = (kidId: number, reminder: Pick<ReminderRecord, 'id' | 'reminder_time'>) =>
  changeList(kidId, (list) => withoutReminder(list, reminder));

/** A reminder is known by its id, one that the server has not stored yet by its time. */
const ofReminder = (id: number | '', time: string) => keyOf.reminder(isNewReminder(id) ? time : id);

interface Saved {
  mdate: string;
  reminder_id: number;
}

const savedReminder = record<Saved>({ mdate: text, reminder_id: number });

/** Shows that a reminder request runs. A request that will be sent again has ended all the same. */
const whileSaving =
  <T>(request: () => Promise<Reply<T>>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch) => {
    dispatch({ type: SAVING_REMINDER });
    const reply = await request();
    if (!reply.ok) dispatch({ type: REMINDER_FAILED });
    return reply;
  };

/** What a parent can set of a reminder, as an answer has it. */
function settingsIn({ reminder = [] }: KidAnswer, { reminder_id: id, reminder_time }: Known): Fields | undefined {
  const known = reminder.find((entry) => isReminder(entry, { id, reminder_time }));
  if (!known) return undefined;
  const { id: _1, mdate: _2, ...settings } = known;
  return settings;
}

const reminderOf = (kids: KidAnswer[], { kid_id, reminder_id, reminder_time }: ReminderChange) =>
  kids
    .find(({ id }) => id === kid_id)
    ?.reminder?.find((entry) => isReminder(entry, { id: reminder_id, reminder_time }));

/** Creates or changes a reminder on the server, then in the list. Resolves to "SUCCESS" or "FAILED". */
export const addReminders = queuedRequest({
  name: 'addReminders',
  key: ({ reminder_id, reminder_time }: ReminderChange) => ofReminder(reminder_id, reminder_time),
  movedFrom: ({ formerTime, reminder_time, isCreated }) => {
    const knownBy = formerTime ?? (isCreated ? reminder_time : undefined);
    return knownBy === undefined ? undefined : keyOf.reminder(knownBy);
  },
  ...inKid(({ kid_id }: ReminderChange) => kid_id, {
    applyTo: (kid, change) => ({ ...kid, reminder: withReminder(kid.reminder ?? [], change) }),
    fieldsOf: settingsIn,
  }),
  awaited: true,
  isNew: ({ reminder_id }) => isNewReminder(reminder_id),
  findCreated: (kids, { kid_id, reminder_time }): Saved | undefined => {
    const list = kids.find(({ id }) => id === kid_id)?.reminder;
    const stored = list?.find((entry) => isReminder(entry, { id: '', reminder_time }));
    return stored && { reminder_id: Number(stored.id), mdate: stored.mdate };
  },
  onceCreated: (change, { reminder_id }) => ({ ...change, reminder_id, isCreated: true as const }),
  sendWhole: (kids, change) => {
    const { kid_id, reminder_id, set, mdate } = change;
    const reminder = reminderOf(kids, change);
    // deleted meanwhile, perhaps with its child: nobody has set anything in it
    if (!reminder && reminder_id && Object.keys(set).length === 0)
      return () => Promise.resolve({ ok: true, status: 200, data: { reminder_id, mdate } });
    return ofKid(kids, kid_id, () => (dispatch, getState) => {
      if (!reminder) return Promise.resolve({ ok: false, why: 'refused', status: 400 });
      const body = requestFor(kid_id, reminder, { utc_time: utcTime(reminder.reminder_time) });
      const { token } = signedIn(getState());
      return dispatch(whileSaving(() => Http.post(`kids/${kid_id}/reminder`, body, { token, reads: savedReminder })));
    });
  },
  settle:
    (reply: Reply<Saved>, change) =>
    (dispatch, getState): Outcome => {
      if (!reply.ok || reply.data.reminder_id === undefined) return 'FAILED';
      const { kid_id: kidId, reminder_id: id, reminder_time } = change;
      const isDeleted = isQueued(getState(), deleteReminder({ kidId, id, reminder_time }));
      if (!isDeleted) dispatch(updateReminders(change, reply.data));
      dispatch({ type: SUCCESS_REMINDER });
      return 'SUCCESS';
    },
  lost: () => strings('not_saved_reminder'),
});

/**
 * The server rings by UTC. When the clocks are changed, or the phone has come to another time zone, it learns anew when
 * that is; else each reminder would ring an hour off until somebody edits it.
 */
export const keepReminderTimes = (): AppThunk => (dispatch, getState) => {
  const { clockOffset, _wl_reminders } = getState().reminders;
  const offset = new Date().getTimezoneOffset();
  if (offset === clockOffset || !sessionOf(getState()) || !areKidsKnown(getState())) return;
  dispatch({ type: REMINDER_CLOCK_NOTED, clockOffset: offset });
  const offsetAt = (mdate: string) => fromServerClock(mdate).toDate().getTimezoneOffset();
  const mdate = formatDate(Date.now(), DATE_FORMAT);
  for (const [kidId, list] of Object.entries(_wl_reminders)) {
    for (const { id, reminder_time, state, mdate: savedAt } of list) {
      if (isNewReminder(id) || !state) continue;
      if (clockOffset === undefined && offsetAt(savedAt) === offset) continue; // a new sign-in, or an update
      const change = { kid_id: Number(kidId), reminder_id: id, reminder_time, set: {}, mdate };
      dispatch(unawaited(addReminders(change)));
    }
  }
};

interface ReminderRemoval {
  kidId: number;
  /** Empty for one that may have got its id from the server meanwhile: it is known by its time. */
  id: number | '';
  reminder_time: string;
}

const GONE: Reply = { ok: true, status: 200, data: {} };

/** Removes a reminder on the server, then from the list. Resolves to "SUCCESS" or "FAILED". */
export const deleteReminder: QueuedCreator<ReminderRemoval, Outcome> = queuedRequest({
  name: 'deleteReminder',
  key: ({ id, reminder_time }: ReminderRemoval) => ofReminder(id, reminder_time),
  each: false,
  ...inKid(({ kidId }: ReminderRemoval) => kidId, {
    applyTo: (kid, removal) => ({ ...kid, reminder: withoutReminder(kid.reminder ?? [], removal) }),
    fieldsOf: (kid, { id: reminder_id, reminder_time }) => settingsIn(kid, { reminder_id, reminder_time }),
  }),
  awaited: true,
  send:
    ({ kidId, id, reminder_time }) =>
    async (dispatch, getState) => {
      const onServer = async () => {
        const { kid, failure } = await dispatch(kidOnServer(kidId));
        return { failure, stored: kid?.reminder?.find((entry) => isReminder(entry, { id, reminder_time }))?.id };
      };
      const { stored = id, failure } = id ? {} : await onServer();
      if (failure) return failure;
      if (!stored) return GONE;
      const { token } = signedIn(getState());
      const remove = async () => {
        const reply = await Http.delete(`kids/${kidId}/reminder/${stored}`, {}, { token });
        if (reply.ok || reply.why !== 'refused') return reply;
        const there = await onServer(); // deleted by an earlier try, or on another phone
        return there.failure || there.stored ? reply : GONE;
      };
      return dispatch(whileSaving(remove));
    },
  settle:
    (reply, { kidId, id, reminder_time }) =>
    (dispatch): Outcome => {
      if (!reply.ok) return 'FAILED';
      dispatch(removeReminder(kidId, { id, reminder_time }));
      dispatch({ type: SUCCESS_REMINDER });
      return 'SUCCESS';
    },
  lost: () => strings('not_saved_reminder'),
});

/** Removes a reminder without an id here at once. Should the server get it first, it loses it again. */
export const forgetUnsentReminder =
  (kidId: number, reminder_time: string): AppThunk =>
  (dispatch) => {
    dispatch(unawaited(deleteReminder({ kidId, id: '', reminder_time })));
    dispatch(removeReminder(kidId, { id: '', reminder_time }));
  };

/** Sets the selected child's badge of the day. */
export const updateBadge =
  (badge: Pick<DailyBadgeRecord, 'date' | 'currentBadge'>): AppThunk =>
  (dispatch, getState) => {
    const kid = selectedKid(getState());
    if (!kid) return;
    const { _wl_badges } = getState().reminders;
    const startingDate = _wl_badges[kid.id]?.[0]?.startingDate ?? today();
    dispatch({ type: KIDS_BADGES, _wl_badges: { ..._wl_badges, [kid.id]: [{ ...badge, startingDate }] } });
  };
