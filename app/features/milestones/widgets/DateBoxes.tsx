import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, TODAY_DATE_FORMAT } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { dayjs, formatDate, today } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { DateTimeModal } from '../../../widgets/DateTimeModal';
import { Touchable } from '../../../widgets/Touchable';
import { shortMonth } from '../dayText';

interface DateBoxesProps {
  /** "YYYY-MM-DD". */
  date: string;
  onDateChange: (date: string) => void;
  /** No day before it can be chosen. */
  earliest?: string;
  /** What the date says, for assistive technology. */
  label: string;
}

/** Month, day and year side by side; a tap on any of them opens the date picker. */
export function DateBoxes({ date, onDateChange, earliest, label }: DateBoxesProps) {
  const language = useAppSelector((state) => state.language.language);
  const [isPicking, setPicking] = useState(false);
  const latest = [date, today(), earliest ?? ''].sort().at(-1); // other phones can be a day ahead
  const parts = [shortMonth(date, language), formatDate(date, 'DD'), formatDate(date, 'YYYY')];
  return (
    <>
      <Touchable label={`${label}: ${parts.join(' ')}`} onPress={() => setPicking(true)} style={styles.row}>
        {parts.map((part, at) => (
          <View key={at} style={styles.box}>
            <DefaultText title={`${part} `} style={styles.text} />
          </View>
        ))}
      </Touchable>
      <DateTimeModal
        isVisible={isPicking}
        mode="date"
        date={dayjs(date).toDate()}
        minimumDate={earliest ? dayjs(earliest).toDate() : undefined}
        maximumDate={dayjs(latest).endOf('day').toDate()}
        header={strings('select_date')}
        confirmText={strings('set')}
        cancelText={strings('cancel')}
        onCancel={() => setPicking(false)}
        onConfirm={(chosen) => {
          setPicking(false);
          onDateChange(formatDate(chosen, TODAY_DATE_FORMAT));
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, alignSelf: 'stretch' },
  box: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.InputBorder,
  },
  text: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
});
