/*
 * Shows the selected child's reminders as a list or, while one is being edited, as an editor in
 * its place. Saving from either goes through a permission check first, then to the store, whose
 * list comes back through the selector. Saving and removing are asynchronous, so each remembers
 * which opening of the editor it began in and closes only that one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { strings } from '../../../config/strings';
import { useBackStep } from '../../../core/navigation/useBackStep';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Container, Loader } from '../../../widgets';
import { selectedKid } from '../../children/selectors';
import { requestFor } from '../reminderRules';
import { askForPermission, dropReminder, remindersPermitted, saveReminder } from '../reminderSaving';
import { isReminder, type ReminderRecord, type ReminderRequest } from '../reminders';
import { remindersOf } from '../selectors';
import { ReminderList } from '../widgets/ReminderList';
import { ReminderScreen } from '../widgets/ReminderScreen';

/** The selected child's play reminders. */
export function Reminders() {
  const kidId = useAppSelector((state) => selectedKid(state)?.id);
  // The key remounts the component when another child is selected, so an open editor is not
  // carried over to that child.
  return kidId === undefined ? null : <RemindersOfKid key={kidId} kidId={kidId} />;
}

function RemindersOfKid({ kidId }: { kidId: number }) {
  const dispatch = useAppDispatch();
  const reminders = useAppSelector((state) => remindersOf(state, kidId));
  const saving = useAppSelector((state) => state.reminders.savingReminder);
  const isConnected = useAppSelector((state) => state.network.isConnected);
  /** Which reminder is in the editor, if any. */
  const [editing, setEditing] = useState<ReminderRecord | 'new'>();
  // A ref, so that a callback made in an earlier render still reads the current count.
  const opening = useRef(0);
  const open = (which: ReminderRecord | 'new') => {
    opening.current += 1;
    setEditing(which);
  };
  const close = useCallback(() => setEditing(undefined), []);
  // The callback has to stay stable: a new one on each render would run the effect again and close
  // the editor just opened.
  useFocusEffect(close);
  useBackStep(editing && close);
  /** A late answer may find another reminder in the editor. */
  const closeOf = (began: number) => () => opening.current === began && close();
  const send = async (record: ReminderRequest, replaced?: ReminderRecord) => {
    // Taken before the wait: if opening 3 is saved and opening 4 follows before the answer, 3 no
    // longer matches and the editor stays.
    const closeThis = closeOf(opening.current);
    // Offline, a new reminder stops here with the editor still open, while a change goes on and
    // can be queued.
    if (!isConnected && !replaced) showAlert(strings('network_error'));
    else if (await dispatch(saveReminder(record, replaced))) closeThis();
  };
  /** A reminder that cannot ring is not saved before the user was asked to allow it. */
  const save = async (record: ReminderRequest, replaced?: ReminderRecord) => {
    const sendNow = () => send(record, replaced);
    if (await remindersPermitted()) {
      await sendNow();
      return;
    }
    dispatch(askForPermission(record, sendNow, closeOf(opening.current)));
  };
  const remove = async (reminder: ReminderRecord) => {
    const closeThis = closeOf(opening.current);
    if (await dispatch(dropReminder(kidId, reminder))) closeThis();
  };

  if (editing) {
    // Looks the reminder up again at each render, so the editor gets the list's current entry. If
    // it has left the list, the copy from opening is passed as removed, and saving then sends it
    // without a replaced record.
    const stored = editing === 'new' ? undefined : reminders.find((entry) => isReminder(entry, editing));
    return (
      <Container scrolls style={{ backgroundColor: 'white' }}>
        <ReminderScreen
          isScreen
          reminderObj={stored}
          removed={stored || editing === 'new' ? undefined : editing}
          onSave={(record) => save(record, stored)}
          deleteReminder={remove}
        />
      </Container>
    );
  }
  return (
    <Container scrolls style={{ backgroundColor: 'white' }}>
      <ReminderList
        reminders={reminders}
        addClick={() => open('new')}
        editClick={open}
        enableDisableReminder={(reminder) =>
          save(requestFor(kidId, reminder, { state: reminder.state ? 0 : 1 }), reminder)
        }
        deleteReminder={remove}
      />
      <Loader loading={saving} />
    </Container>
  );
}
