import { strings } from '../../config/strings';
import {
  KIDS_BADGES,
  KIDS_REMINDERS_FETCHED,
  NOTIFICATION_ASKED,
  REGISTRATION_VALUE_FETCHED,
  REMINDER_FAILED,
  SAVE_REMINDER_DATA,
  SAVING_REMINDER,
  SHOW_REMINDER,
  SUCCESS_REMINDER,
} from '../../core/actionTypes';
import { today } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { type Failure, Http, type Reply } from '../../data/http';
import { requestDequeued } from '../../data/outbox/network';
import { isQueued, type QueuedCreator, queuedRequest, unawaited } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { kidOnServer } from '../children/kidOnServer';
import { selectedKid } from '../children/selectors';
import {
  type DailyBadgeRecord,
  isNewReminder,
  isReminder,
  type ReminderRecord,
  type ReminderRequest,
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

/** Adds a reminder to its child's list, or changes it there. No request. */
export const updateReminders = (record: ReminderRequest, mdate: string, id: number | ''): AppThunk =>
  changeList(record.kid_id, (list) => {
    const { kid_id: _1, reminder_id, utc_time: _2, ...settings } = record;
    const reminder: ReminderRecord = { ...settings, id, mdate };
    const isThis = (entry: ReminderRecord) =>
      isReminder(entry, { id: reminder_id, reminder_time: record.reminder_time });
    if (!list.some(isThis)) return [...list, reminder];
    return list.map((entry) => (isThis(entry) ? { ...entry, ...reminder } : entry));
  });

/** Removes a reminder from a child's list. No request. */
export const removeReminder = (kidId: number, reminder: Pick<ReminderRecord, 'id' | 'reminder_time'>) =>
  changeList(kidId, (list) => list.filter((entry) => !isReminder(entry, reminder)));

/** A reminder is known by its id, one that the server has not stored yet by its time. */
const ofReminder = (kidId: number, id: number | '', time?: string) =>
  keyOf.reminder(kidId, isNewReminder(id) ? time : id);

interface Saved {
  mdate: string;
  reminder_id: number;
}

const isSaved = (reply: Reply<Saved>) =>
  reply.ok && (reply.status === 200 || reply.status === 201) && reply.data.reminder_id !== undefined;
const isDeleted = (reply: Reply) => reply.ok && reply.status === 200;

/** Shows that a reminder request runs. A request that will be sent again has ended all the same. */
const whileSaving =
  <T>(request: () => Promise<Reply<T>>, succeeded: (reply: Reply<T>) => boolean): AppThunk<Promise<Reply<T>>> =>
  async (dispatch) => {
    dispatch({ type: SAVING_REMINDER });
    const reply = await request();
    if (!succeeded(reply)) dispatch({ type: REMINDER_FAILED });
    return reply;
  };

const postReminder =
  (record: ReminderRequest): AppThunk<Promise<Reply<Saved>>> =>
  (dispatch, getState) => {
    const body = { ...record, utc_time: utcTime(record.reminder_time) };
    const { token } = signedIn(getState());
    return dispatch(whileSaving(() => Http.post<Saved>(`kids/${record.kid_id}/reminder`, body, { token }), isSaved));
  };

/** A child has one reminder for a time: what the server has stored although its answer never came. */
const idOnServer =
  (kidId: number, time: string): AppThunk<Promise<{ id?: number } | { failure: Failure }>> =>
  async (dispatch) => {
    const { kid, failure } = await dispatch(kidOnServer(kidId));
    if (failure) return { failure };
    return { id: kid?.reminder?.find(({ reminder_time }) => reminder_time === time)?.id || undefined };
  };

/** Creates or changes a reminder on the server, then in the list. Resolves to "SUCCESS" or "FAILED". */
export const addReminders = queuedRequest({
  name: 'addReminders',
  key: ({ kid_id, reminder_id, reminder_time }: ReminderRequest) => ofReminder(kid_id, reminder_id, reminder_time),
  kid: ({ kid_id }) => kid_id,
  awaited: true,
  send: postReminder,
  sendAgain: (_, record) => async (dispatch) => {
    if (!isNewReminder(record.reminder_id)) return dispatch(postReminder(record));
    const stored = await dispatch(idOnServer(record.kid_id, record.reminder_time));
    if ('failure' in stored) return stored.failure;
    return dispatch(postReminder({ ...record, reminder_id: stored.id ?? '' }));
  },
  settle:
    (reply: Reply<Saved>, record) =>
    (dispatch, getState): Outcome => {
      if (!reply.ok || !isSaved(reply)) return 'FAILED';
      const isDeleted = isQueued(getState(), deleteReminder(record.kid_id, record.reminder_id, record.reminder_time));
      if (!isDeleted) dispatch(updateReminders(record, reply.data.mdate, reply.data.reminder_id));
      dispatch({ type: SUCCESS_REMINDER });
      return 'SUCCESS';
    },
  lost: () => strings('not_saved_reminder'),
});

/**
 * Removes a reminder on the server, then from the list. Resolves to "SUCCESS" or "FAILED". One without an id may have
 * got it from the server meanwhile, and is known by its time.
 */
export const deleteReminder: QueuedCreator<[kidId: number, id: number | '', time?: string], Outcome> = queuedRequest({
  name: 'deleteReminder',
  key: (kidId: number, id: number | '', time?: string) => ofReminder(kidId, id, time),
  kid: (kidId) => kidId,
  awaited: true,
  send:
    (kidId, reminderId, time = '') =>
    async (dispatch, getState) => {
      const stored = reminderId === '' ? await dispatch(idOnServer(kidId, time)) : { id: reminderId };
      if ('failure' in stored) return stored.failure;
      if (stored.id === undefined) return { ok: true, status: 200, data: {} };
      const { token } = signedIn(getState());
      const request = () => Http.delete(`kids/${kidId}/reminder/${stored.id}`, {}, { token });
      return dispatch(whileSaving(request, isDeleted));
    },
  settle:
    (reply, kidId, id, reminder_time = '') =>
    (dispatch): Outcome => {
      if (!isDeleted(reply)) return 'FAILED';
      dispatch(removeReminder(kidId, { id, reminder_time }));
      dispatch({ type: SUCCESS_REMINDER });
      return 'SUCCESS';
    },
  lost: () => strings('not_saved_reminder'),
});

/** A reminder without an id is changed or removed: neither the list nor the server keeps it as it was. */
export const forgetUnsentReminder =
  (kidId: number, reminder_time: string): AppThunk =>
  (dispatch, getState) => {
    const { userId } = signedIn(getState());
    const removal = unawaited(deleteReminder(kidId, '', reminder_time));
    const waiting = getState().network.actionQueue.find(
      (entry) => entry.key === removal.meta.key && entry.user === userId,
    );
    if (waiting && !waiting.sent) dispatch(requestDequeued(waiting.id));
    else dispatch(removal);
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
