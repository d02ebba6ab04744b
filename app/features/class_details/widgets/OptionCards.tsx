import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, loyalty_program_time_format, VITALS_FORMAT } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { dayjs, formatDate } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { DateTimeModal } from '../../../widgets/DateTimeModal';
import { Touchable } from '../../../widgets/Touchable';
import { useLanguage } from '../../classes/useClassLook';
import type { TimeOption } from '../sessionClaim';

/** The instructor needs so many days. */
const DAYS_AHEAD = 3;

interface OptionCardsProps {
  options: readonly TimeOption[];
  onChange: (options: TimeOption[]) => void;
}

type Picking = { at: number; mode: 'date' | 'time' };

/** The times that a parent proposes, each with its day and its time of day. */
export function OptionCards({ options, onChange }: OptionCardsProps) {
  const language = useLanguage();
  const [picking, setPicking] = useState<Picking>();
  // a closing picker keeps its lists
  const [mode, setMode] = useState<Picking['mode']>('date');
  const earliest = dayjs().add(DAYS_AHEAD, 'day').toDate();

  const pick = (next: Picking) => {
    setMode(next.mode);
    setPicking(next);
  };
  const choose = (chosen: Date) => {
    const part = mode === 'date' ? { day: chosen } : { time: chosen };
    onChange(options.map((option, at) => (at === picking?.at ? { ...option, ...part } : option)));
    setPicking(undefined);
  };
  const picked = picking && options[picking.at];

  return (
    <>
      {options.map(({ day, time }, at) => {
        const name = `${strings('option')} ${at + 1}:`;
        const isPicking = (what: Picking['mode']) => picking?.at === at && picking.mode === what;
        return (
          <View key={name} role="group" aria-label={name} style={styles.option}>
            <DefaultText title={name} style={styles.name} />
            <View style={styles.choices}>
              <Choice
                option={name}
                text={day ? formatDate(day, VITALS_FORMAT, language) : strings('date')}
                isMarked={!!day || isPicking('date')}
                onPress={() => pick({ at, mode: 'date' })}
              />
              <Choice
                option={name}
                text={time ? formatDate(time, loyalty_program_time_format) : strings('time')}
                isMarked={!!time || isPicking('time')}
                onPress={() => pick({ at, mode: 'time' })}
              />
            </View>
          </View>
        );
      })}
      <DateTimeModal
        isVisible={picking !== undefined}
        mode={mode}
        date={(mode === 'date' ? picked?.day : picked?.time) ?? earliest}
        minimumDate={mode === 'date' ? earliest : undefined}
        onConfirm={choose}
        onCancel={() => setPicking(undefined)}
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
