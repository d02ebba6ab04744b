import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText, Line } from '../../../widgets';
import { selectedKid } from '../../children/selectors';
import { dayLabel } from '../feedDays';

/** Opens a day of the home feed: how old the child was, and the date. Monthly anniversaries stand out. */
export const DateLabel = memo(function DateLabel({ day }: { day: number }) {
  const kid = useAppSelector(selectedKid);
  const language = useAppSelector((state) => state.language.language);
  if (!kid) return null;
  const { age, date, isAnniversary } = dayLabel(day, kid, language);
  const color = isAnniversary ? COLORS.purple : COLORS.gray_text_color;
  return (
    <View accessible role="heading" aria-level={3} style={styles.row}>
      <Line customStyle={styles.line} />
      <Image
        source={
          isAnniversary
            ? require('../../../../src/assets/images/v4/birthday.png')
            : require('../../../../src/assets/images/v4/calendar.png')
        }
        tintColor={color}
        style={styles.picture}
        aria-hidden
      />
      <DefaultText title={age} fontScaling={false} style={[styles.text, { color }]} />
      <DefaultText title={`- ${date}`} fontScaling={false} style={[styles.text, { color }]} />
      <Line customStyle={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
  line: { flex: 1, alignSelf: 'center' },
  picture: { width: 22, height: 22 },
  text: { fontFamily: FONTS.SFUITextSemiBold, fontSize: 14 },
});
