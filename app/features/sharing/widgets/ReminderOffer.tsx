import { useEffect, useState } from 'react';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { push } from '../../../platform/push';
import { whenUntouched } from '../../../platform/touches';
import { Popup } from '../../../widgets/Popup';
import { selectedKid } from '../../children/selectors';
import { askForPermission, remindersPermitted, saveReminder } from '../reminderSaving';
import type { ReminderRequest } from '../reminders';
import { saveRegistrationValue, showReminderValue } from '../remindersActions';
import { ReminderScreen } from './ReminderScreen';

const OFFER_AFTER = 30_000;

/** Whether the reminder after a sign-up is to be offered now. It is offered once. */
const takeOffer = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (!getState().reminders.showReminderVal || (await push.permission()) !== 'denied') return false;
  dispatch(saveRegistrationValue(false));
  dispatch(showReminderValue(false));
  return selectedKid(getState()) !== undefined;
};

/** On the home feed: offers a first reminder to new parents who have not allowed push messages. */
export function ReminderOffer() {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState(false);
  useEffect(() => {
    const offer = async () => {
      await whenUntouched();
      setShown(await dispatch(takeOffer()));
    };
    const timer = setTimeout(offer, OFFER_AFTER);
    return () => clearTimeout(timer);
  }, [dispatch]);

  const close = () => setShown(false);
  const send = async (record: ReminderRequest) => {
    if (await dispatch(saveReminder(record))) close();
  };
  const save = async (record: ReminderRequest) => {
    if (await remindersPermitted()) {
      await send(record);
      return;
    }
    close();
    dispatch(askForPermission(record, () => dispatch(saveReminder(record, undefined, false))));
  };

  return (
    <Popup visible={shown} label={strings('reminders')} dim={0.8} firm onClose={close}>
      <ReminderScreen onSave={save} onClose={close} />
    </Popup>
  );
}
