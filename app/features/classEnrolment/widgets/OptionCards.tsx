import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, loyalty_program_time_format, VITALS_FORMAT } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { dayjs, formatDate } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { DateTimeModal } from '../../../widgets/DateTimeModal';
import { Touchable } from '../../../widgets/Touchable';
import { useLanguage } from '../../classCatalogue/useClassLook';
import type { TimeOption } from '../sessionClaim';

/** The instructor needs so many days. */
const DAYS_AHEAD = 3;

interface OptionCardsProps {
  options: readonly TimeOption[];
  onChange: (options: TimeOption[]) => void;
}

type Part = 'date' | 'time';

/** The times that a parent proposes, each with its day and its time of day. */
export function OptionCards({ options, onChange }: OptionCardsProps) {
  const language = useLanguage();
  const [isPicking, setPicking] = useState(false);
  const [picked, setPicked] = useState<{ at: number; part: Part }>({ at: 0, part: 'date' });
  const earliest = dayjs().add(DAYS_AHEAD, 'day').toDate();

  const pick = (at: number, part: Part) => {
    setPicked({ at, part });
    setPicking(true);
  };
  const choose = (chosen: Date) => {
    onChange(options.map((option, at) => (at === picked.at ? { ...option, [picked.part]: chosen } : option)));
    setPicking(false);
  };

  return (
    <>
      {options.map(({ date, time }, at) => {
        const name = `${strings('option')} ${at + 1}:`;
        const isOpen = (part: Part) => isPicking && picked.at === at && picked.part === part;
        return (
          <View key={name} role="group" aria-label={name} style={styles.option}>
            <DefaultText title={name} style={styles.name} />
            <View style={styles.choices}>
              <Choice
                option={name}
                text={date ? formatDate(date, VITALS_FORMAT, language) : strings('date')}
                isMarked={!!date || isOpen('date')}
                onPress={() => pick(at, 'date')}
              />
              <Choice
                option={name}
                text={time ? formatDate(time, loyalty_program_time_format) : strings('time')}
                isMarked={!!time || isOpen('time')}
                onPress={() => pick(at, 'time')}
              />
            </View>
          </View>
        );
      })}
      <DateTimeModal
        isVisible={isPicking}
        mode={picked.part}
        date={options[picked.at]?.[picked.part] ?? earliest}
        minimumDate={picked.part === 'date' ? earliest : undefined}
        onConfirm={choose}
        onCancel={() => setPicking(false)}
        header={strings('select_date')}
        confirmText={strings('set')}
        cancelText={strings('cancel')}
      />
    </>
  );
}

interface ChoiceProps {
  option: string;
  text: string;
  isMarked: boolean;
  onPress: () => void;
}

const Choice = ({ option, text, isMarked, onPress }: ChoiceProps) => (
  <Touchable label={`${option} ${text}`} onPress={onPress} style={[styles.choice, isMarked && styles.marked]}>
    <DefaultText title={text} numberOfLines={1} style={[styles.text, isMarked && styles.markedText]} />
  </Touchable>
);

const styles = StyleSheet.create({
  option: { gap: 8 },
  name: { color: COLORS.titleText, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
  choices: { flexDirection: 'row', gap: 12 },
  choice: { flex: 1, minHeight: 48, alignItems: 'center', borderRadius: 8, backgroundColor: COLORS.paleGrey },
  marked: { backgroundColor: COLORS.grossMotorTint },
  text: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize },
  markedText: { color: COLORS.titleText },
});
