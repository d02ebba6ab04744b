import { DATE_FORMAT } from '../../config/constants';
import { strings } from '../../config/strings';
import { REMINDER_FAILED, SAVING_REMINDER, SUCCESS_REMINDER } from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { isQueued, QUEUED, type Queued, type QueuedAction, unawaited } from '../../data/outbox/queuedRequest';
import { showAlert } from '../../platform/alert';
import { isIOS } from '../../platform/device';
import { push } from '../../platform/push';
import { isNewReminder, type ReminderRecord, type ReminderRequest, type ReminderSettings } from './reminders';
import {
  addReminders,
  deleteReminder,
  forgetUnsentReminder,
  notificationAsked,
  type ReminderChange,
  removeReminder,
  saveReminderdata,
  updateReminders,
} from './remindersActions';

export const cancelReminder = () => showAlert(strings('reminder_could_not_be_setup'));

/** What the parent has changed of a reminder. Another phone may have changed the rest. */
function changeOf(record: ReminderRequest, replaced?: ReminderRecord): ReminderChange {
  const { kid_id, reminder_id, reminder_time, utc_time: _, formerTime: triedTime, ...days } = record;
  const settings: ReminderSettings = { ...days, reminder_time };
  const isStored = replaced && !isNewReminder(reminder_id);
  const changed = Object.entries(settings).filter(
    ([name, value]) => replaced?.[name as keyof ReminderSettings] !== value,
  );
  const known = isStored ? undefined : (replaced?.reminder_time ?? triedTime);
  const formerTime = known === reminder_time ? undefined : known;
  return {
    kid_id,
    reminder_id,
    reminder_time,
    ...(formerTime === undefined ? {} : { formerTime }),
    set: isStored ? Object.fromEntries(changed) : settings,
    mdate: formatDate(Date.now(), DATE_FORMAT),
  };
}

/**
 * A refresh shows a new reminder with its id although its own request may have had no answer, and wait. That one knows it
 * by its time, and so must all that follows it.
 */
const asQueued =
  (kid_id: number, reminder: ReminderRecord): AppThunk<ReminderRecord> =>
  (_, getState) => {
    const { reminder_time } = reminder;
    const first = addReminders({ kid_id, reminder_id: '', reminder_time, set: {}, mdate: '' });
    return isQueued(getState(), first) ? { ...reminder, id: '' } : reminder;
  };

/** Shows from the touch on that something is being saved: before it leaves, the request reads what the server holds. */
const showingWork =
  <R>(request: QueuedAction<R>): AppThunk<Promise<R | Queued | undefined>> =>
  async (dispatch) => {
    dispatch({ type: SAVING_REMINDER });
    const result = await dispatch(request);
    dispatch({ type: result === 'SUCCESS' ? SUCCESS_REMINDER : REMINDER_FAILED });
    return result;
  };

/**
 * Sends a reminder; while offline the list shows it at once. Resolves to whether it is saved, or will be.
 *
 * @param replaced the reminder as it was, when it is changed
 * @param isInEditor false where no editor holds it any more: then it is kept until the server takes it
 */
export const saveReminder =
  (record: ReminderRequest, replaced?: ReminderRecord, isInEditor = true): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const known = replaced && dispatch(asQueued(record.kid_id, replaced));
    const change = changeOf(known ? { ...record, reminder_id: known.id } : record, known);
    const request = addReminders(change);
    const result = await dispatch(showingWork(isInEditor ? request : unawaited(request)));
    if (result === 'FAILED') cancelReminder();
    if (result === QUEUED) dispatch(updateReminders(change));
    return result !== 'FAILED';
  };

/** Removes a reminder; while offline it leaves the list at once. Resolves to whether it is gone, or will be. */
export const dropReminder =
  (kidId: number, reminder: ReminderRecord): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (dispatch(asQueued(kidId, reminder)).id === '') {
      dispatch(forgetUnsentReminder(kidId, reminder.reminder_time));
      return true;
    }
    const { id, reminder_time } = reminder;
    const result = await dispatch(showingWork(deleteReminder({ kidId, id, reminder_time })));
    if (result === 'FAILED') showAlert(strings('something_went_wrong'));
    if (result === QUEUED) dispatch(removeReminder(kidId, reminder));
    return result !== 'FAILED';
  };

/** Whether reminders can ring: not while the user has never been asked. */
export async function remindersPermitted(): Promise<boolean> {
  const permission = await push.permission();
  return permission === 'granted' || permission === 'provisional';
}

/** For the editor whose reminder waits for the system's settings. */
let whenSaved: (() => void) | undefined;

/**
 * Asks the user to allow push messages, for a reminder that waits for it.
 *
 * @param send goes on when the system has asked
 * @param saved is called when the reminder was saved after a visit to the system's settings
 */
export const askForPermission =
  (record: ReminderRequest, send: () => void, saved?: () => void): AppThunk =>
  (dispatch, getState) => {
    const later = { text: strings('later_text'), onPress: cancelReminder };
    const requestPermission = () => {
      dispatch(notificationAsked(true));
      push.askPermission().then(send, cancelReminder);
    };
    const gotoSettings = async () => {
      dispatch(saveReminderdata(record));
      whenSaved = saved;
      await push.openSettings().catch(() => undefined);
      if (await remindersPermitted()) dispatch(saveWaitingReminder()); // a browser asks on the spot
    };
    // An iPhone asks only once; after that, and on Android, the system's settings are the way.
    if (isIOS && !getState().reminders.notificationValue) {
      const yes = { text: strings('236'), onPress: requestPermission };
      showAlert(strings('set_reminders'), strings('confirm_reminder'), [later, yes]);
    } else {
      const now = { text: strings('now'), onPress: gotoSettings };
      showAlert(strings('set_up_notification'), strings('notification_details'), [later, now]);
    }
  };

/** Sends the reminder that waited while the user was in the system's settings. */
export const saveWaitingReminder = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { savedReminder } = getState().reminders;
  if (savedReminder.kid_id === undefined) return;
  dispatch(saveReminderdata({}));
  const done = whenSaved;
  whenSaved = undefined;
  if ((await push.permission()) === 'denied') cancelReminder();
  else if (await dispatch(saveReminder(savedReminder, undefined, done !== undefined))) done?.();
};
