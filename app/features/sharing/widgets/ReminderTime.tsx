import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { DateTimeModal } from '../../../widgets/DateTimeModal';
import { Touchable } from '../../../widgets/Touchable';
import { reminderTimeOf, timeParts, timeToday } from '../reminderTime';

interface ReminderTimeProps {
  /** On the 12-hour clock, as in "09:41 AM". */
  time: string;
  onChange: (time: string) => void;
}

/** The time of day in three boxes, which open the system's picker. */
export function ReminderTime({ time, onChange }: ReminderTimeProps) {
  const [showPicker, setShowPicker] = useState(false);
  return (
    <View>
      <Touchable onPress={() => setShowPicker(true)} style={styles.column}>
        <View style={styles.heading}>
          <Image source={require('../../../../src/assets/images/v4/alarm.png')} style={styles.alarm} />
          <DefaultText title={strings('at_this_time')} style={styles.headingText} />
        </View>
        <View style={styles.boxes}>
          {timeParts(time).map((part, at) => (
            <View key={at} style={styles.box}>
              <DefaultText title={part} fontScaling={false} style={styles.part} />
            </View>
          ))}
        </View>
      </Touchable>
      <DateTimeModal
        isVisible={showPicker}
        mode="time"
        date={timeToday(time)}
        header={strings('at_this_time')}
        confirmText={strings('confirm')}
        cancelText={strings('302')}
        onConfirm={(picked) => {
          setShowPicker(false);
          onChange(reminderTimeOf(picked));
        }}
        onCancel={() => setShowPicker(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  alarm: { width: 36, height: 36 },
  headingText: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.reminder_text },
  boxes: { flexDirection: 'row', gap: 10 },
  box: {
    width: 72,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    backgroundColor: COLORS.light_blue_background,
  },
  part: { fontSize: FONTSIZE.fontSize22, fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
});
