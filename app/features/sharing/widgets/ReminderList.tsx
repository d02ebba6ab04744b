import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { PageScroll } from '../../../widgets/layout';
import { SwipeRow } from '../../../widgets/SwipeRow';
import { Touchable } from '../../../widgets/Touchable';
import { nameOrBaby } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { DAY_TEXTS } from '../reminderRules';
import { type ReminderRecord, WEEKDAYS } from '../reminders';
import { AddNewRow } from './AddNewRow';

const ringing = require('../../../../src/assets/images/v4/reminderList.png');
const silent = require('../../../../src/assets/images/v4/reminderOff.png');
const pencil = require('../../../../src/assets/images/v4/editIcon.png');

type OnReminder = (reminder: ReminderRecord) => void;

interface ReminderActions {
  editClick: OnReminder;
  enableDisableReminder: OnReminder;
  deleteReminder: OnReminder;
}

interface ReminderListProps extends ReminderActions {
  reminders: readonly ReminderRecord[];
  addClick: () => void;
}

/** The reminders of the selected child, and the way to a new one. */
export function ReminderList({ reminders, addClick, ...actions }: ReminderListProps) {
  const kid = useAppSelector(selectedKid);
  return (
    <PageScroll contentContainerStyle={styles.page}>
      <DefaultText
        title={`${strings('remind_to_play')}\n${nameOrBaby(kid)}${strings('on')}`}
        role="heading"
        aria-level={2}
        style={styles.heading}
      />
      {reminders.map((reminder) => (
        <ReminderRow key={`${reminder.id} ${reminder.reminder_time}`} reminder={reminder} {...actions} />
      ))}
      <AddNewRow title={strings('add_new_text')} onPress={addClick} />
    </PageScroll>
  );
}

function ReminderRow({
  reminder,
  editClick,
  enableDisableReminder,
  deleteReminder,
}: ReminderActions & { reminder: ReminderRecord }) {
  const on = reminder.state === 1;
  const time = reminder.reminder_time;
  const remove = {
    label: strings('remove'),
    icon: 'trash-can-outline',
    color: COLORS.red_text,
    onPress: () => deleteReminder(reminder),
  } as const;
  return (
    <SwipeRow of={time} actions={[remove]}>
      <View style={styles.row}>
        <Touchable role="switch" aria-checked={on} label={time} onPress={() => enableDisableReminder(reminder)}>
          <Image source={on ? ringing : silent} style={styles.alarm} resizeMode="contain" />
        </Touchable>
        <View style={styles.texts}>
          <DefaultText title={time} style={[styles.time, !on && styles.off]} />
          <Days reminder={reminder} />
        </View>
        <Touchable label={strings('edit_item', { item: time })} onPress={() => editClick(reminder)} style={styles.edit}>
          <Image source={pencil} tintColor={COLORS.primary} style={styles.pencil} resizeMode="contain" />
        </Touchable>
      </View>
    </SwipeRow>
  );
}

/** The letters of the week, those of the reminder's days in bold. Read out are these days alone. */
const Days = ({ reminder }: { reminder: ReminderRecord }) => (
  <View
    accessible
    role="img"
    aria-label={WEEKDAYS.filter((day) => reminder[day] === 1)
      .map((day) => strings(DAY_TEXTS[day].name).trim())
      .join(', ')}
    style={styles.days}
  >
    {WEEKDAYS.map((day) => (
      <DefaultText
        key={day}
        title={strings(DAY_TEXTS[day].letter)}
        style={[styles.day, reminder[day] === 1 && styles.chosenDay]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: isTablet ? 80 : 20, paddingTop: 24, paddingBottom: 40 },
  heading: { marginBottom: 16, fontSize: FONTSIZE.fontSize18, color: COLORS.reminder_text, textAlign: 'center' },
  row: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: 'white',
    borderBottomWidth: 1,
    borderColor: COLORS.separator,
  },
  alarm: { width: 44, height: 44 },
  texts: { flex: 1, gap: 4 },
  time: { fontSize: FONTSIZE.fontSize22, fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
  off: { color: COLORS.subtext },
  days: { flexDirection: 'row', gap: 10 },
  day: { fontSize: FONTSIZE.subTitleSize, color: COLORS.reminder_days_blue_text },
  chosenDay: { fontFamily: FONTS.SFUITextBold, color: COLORS.titleText },
  edit: { alignItems: 'center' },
  pencil: { width: 26, height: 26 },
});
