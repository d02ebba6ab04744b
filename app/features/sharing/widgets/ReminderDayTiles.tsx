import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { DAY_TEXTS, daysWith, type ReminderDays } from '../reminderRules';
import { WEEKDAYS } from '../reminders';

interface ReminderDayTilesProps {
  days: ReminderDays;
  onChange: (changed: Partial<ReminderDays>) => void;
}

/** The weekdays in two rows, and a tile that chooses or clears them all. */
export function ReminderDayTiles({ days, onChange }: ReminderDayTilesProps) {
  const any = WEEKDAYS.some((day) => days[day] === 1);
  const tiles = WEEKDAYS.map((day) => {
    const chosen = days[day] === 1;
    return (
      <Touchable
        key={day}
        role="checkbox"
        aria-checked={chosen}
        label={strings(DAY_TEXTS[day].name).trim()}
        onPress={() => onChange({ [day]: chosen ? 0 : 1 })}
        style={[styles.tile, chosen && styles.chosen]}
      >
        <DefaultText
          title={strings(DAY_TEXTS[day].tile)}
          fontScaling={false}
          style={[styles.text, chosen && styles.chosenText]}
        />
        <Icon
          name={chosen ? 'check-circle' : 'radiobox-blank'}
          size={22}
          color={chosen ? 'white' : COLORS.inactiveIcon}
        />
      </Touchable>
    );
  });
  return (
    <View style={styles.rows}>
      <View style={styles.row}>{tiles.slice(0, 4)}</View>
      <View style={styles.row}>
        {tiles.slice(4)}
        <Touchable onPress={() => onChange(daysWith(() => !any))} style={[styles.tile, styles.all]}>
          <DefaultText title={strings(any ? 'clear_all' : 'select_all')} fontScaling={false} style={styles.allText} />
          <DefaultText title={strings('all')} fontScaling={false} style={styles.allText} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    minHeight: 68,
    alignItems: 'center',
    gap: 6,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    backgroundColor: 'white',
  },
  chosen: { backgroundColor: COLORS.hamburgerBlue, borderColor: COLORS.hamburgerBlue },
  text: { fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextMedium, color: COLORS.reminder_text },
  chosenText: { color: 'white' },
  all: { gap: 2, backgroundColor: COLORS.aliceBlue },
  allText: { fontSize: FONTSIZE.categoryText, fontFamily: FONTS.SFUITextSemiBold, color: COLORS.hamburgerBlue },
});
