import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { isTablet } from '../../../platform/device';
import { Button, DefaultText, PopUpCard } from '../../../widgets';
import { PageScroll } from '../../../widgets/layout';
import { nameOrBaby } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { daysWith, isTimeTaken, type ReminderDays, selectionStatement } from '../reminderRules';
import { type ReminderRecord, type ReminderRequest, WEEKDAYS } from '../reminders';
import { remindersOf } from '../selectors';
import { ReminderDayTiles } from './ReminderDayTiles';
import { ReminderTime } from './ReminderTime';
import { SendingButton } from './SendingButton';

interface ReminderScreenProps {
  /** Fills the screen instead of being a popup. */
  isScreen?: boolean;
  /** The reminder being changed; none for a new one. */
  reminderObj?: ReminderRecord;
  /** The other parent has removed it while it was open here: what it holds can be saved as a new one. */
  removed?: ReminderRecord;
  onSave: (record: ReminderRequest) => void;
  deleteReminder?: (reminder: ReminderRecord) => void;
  onClose?: () => void;
}

const DEFAULT_TIME = '09:41 AM';

/** On which days and at what time to be reminded of playing with the selected child. */
export function ReminderScreen({
  isScreen,
  reminderObj,
  removed,
  onSave,
  deleteReminder,
  onClose,
}: ReminderScreenProps) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const saving = useAppSelector((state) => state.reminders.savingReminder);
  // What is not set here goes on following the reminder: another phone may change it meanwhile.
  const [chosenTime, setTime] = useState<string>();
  const [chosenDays, setDays] = useState<Partial<ReminderDays>>({});
  const shown = reminderObj ?? removed;
  const time = chosenTime ?? shown?.reminder_time ?? DEFAULT_TIME;
  const days = { ...daysWith((day) => Boolean(shown?.[day])), ...chosenDays };

  /** The server may have it although the save has failed. */
  const triedTime = useRef<string>(undefined);

  const save = () => {
    if (!kid || WEEKDAYS.every((day) => days[day] === 0)) return;
    dispatch(report('wl_reminder_save'));
    const taken = dispatch((_, getState) => isTimeTaken(remindersOf(getState(), kid.id), time, reminderObj));
    if (taken) {
      showAlert(strings('reminder_already_set'));
      return;
    }
    const state = reminderObj ? reminderObj.state : 1;
    const formerTime = triedTime.current;
    triedTime.current = time;
    onSave({ kid_id: kid.id, reminder_time: time, ...days, reminder_id: reminderObj?.id ?? '', state, formerTime });
  };

  const content = (
    <>
      <DefaultText
        title={`${strings('remind_to_play')}${nameOrBaby(kid)}\n${strings('following_days')}`}
        role="heading"
        aria-level={2}
        style={styles.heading}
      />
      <ReminderDayTiles days={days} onChange={(changed) => !saving && setDays({ ...chosenDays, ...changed })} />
      <DefaultText title={selectionStatement(days)} aria-live="polite" style={styles.statement} />
      <ReminderTime time={time} onChange={(chosen) => !saving && setTime(chosen)} />
      <View style={styles.buttons}>
        {saving ? (
          <SendingButton />
        ) : (
          <>
            <Button label={strings(reminderObj ? 'update_text' : '84')} onPress={save} style={styles.button} />
            {reminderObj && deleteReminder && (
              <Button
                label={strings('delete')}
                onPress={() => deleteReminder(reminderObj)}
                style={[styles.button, styles.delete]}
              />
            )}
          </>
        )}
      </View>
    </>
  );

  if (isScreen) return <PageScroll contentContainerStyle={styles.page}>{content}</PageScroll>;
  return (
    <PopUpCard header headerImage={popupPicture} close onPressClose={onClose} style={styles.popup}>
      {content}
    </PopUpCard>
  );
}

const popupPicture = require('../../../../src/assets/images/v4/reminder_icon.png');

const styles = StyleSheet.create({
  page: { padding: 20, paddingHorizontal: isTablet ? 120 : 20, paddingBottom: 40, gap: 20 },
  popup: { width: 400, maxWidth: '100%', gap: 16, paddingBottom: 24 },
  heading: { fontSize: FONTSIZE.fontSize18, color: COLORS.reminder_text, textAlign: 'center' },
  statement: {
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.fontDefaultItalic,
    color: COLORS.slateGray,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1, minHeight: 50, borderRadius: 25 },
  delete: { backgroundColor: COLORS.headerText },
});
