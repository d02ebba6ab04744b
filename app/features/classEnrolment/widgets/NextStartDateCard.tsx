import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { ClassType } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { lessonsText } from '../../classCatalogue/cardRules';
import { dateText } from '../../classCatalogue/lessonDates';
import type { Lesson } from '../../classCatalogue/records';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { FullRibbon } from '../../classCatalogue/widgets/classParts';
import { useCountdown } from '../countdown';
import { type DatedSchedule, timeRange } from '../startDates';
import { usePause } from '../usePause';
import { LessonDates } from './LessonDates';

interface NextStartDateCardProps {
  /** The dated lessons that are booked together, in their order. */
  sessions: DatedSchedule[];
  type: ClassType;
  /** Their first tells how long each takes. */
  classSessions: Lesson[];
  /** Chooses the date; without it the card only shows it. */
  onPress?: () => void;
  isEnrolled?: boolean;
  maxClassSizeReached?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** So long the choice shows before it takes effect. */
const PRESSED_FOR = 300;

/** When a class begins, with all its lessons. */
export function NextStartDateCard({ sessions, onPress, ...card }: NextStartDateCardProps) {
  const [isPressed, setPressed] = useState(false);
  const pause = usePause();
  const [first] = sessions;
  if (!first) return null;
  const { isEnrolled = false, maxClassSizeReached = false } = card;
  const isOpen = !isEnrolled && !maxClassSizeReached;
  const choose = async () => {
    if (isPressed) return;
    setPressed(true);
    await pause(PRESSED_FOR);
    setPressed(false);
    onPress?.();
  };
  const stripe = !isOpen ? COLORS.silver : onPress ? COLORS.grossMotorTint : COLORS.primary;
  const look = [styles.card, { borderLeftColor: stripe }, isPressed && styles.pressed, card.style];
  const content = (
    <>
      <FirstLesson first={first} count={sessions.length} type={card.type} classSessions={card.classSessions} />
      {sessions.length > 1 && <LessonDates sessions={sessions} />}
      {!isOpen && <FullRibbon title={isEnrolled ? strings('enrolled') : undefined} />}
    </>
  );
  if (!onPress)
    return (
      <View accessible style={look}>
        {content}
      </View>
    );
  return (
    <Touchable disabled={!isOpen} onPress={choose} style={look}>
      {content}
    </Touchable>
  );
}

interface FirstLessonProps extends Pick<NextStartDateCardProps, 'type' | 'classSessions'> {
  first: DatedSchedule;
  /** Of the lessons. */
  count: number;
}

function FirstLesson({ first: { utc_date_time: start }, count, type, classSessions }: FirstLessonProps) {
  const language = useLanguage();
  const left = useCountdown(type === 'live' ? start : undefined);
  return (
    <View style={styles.first}>
      <View style={styles.date}>
        <DefaultText title={dateText(start, 'ddd', language).toUpperCase()} fontScaling={false} style={styles.name} />
        <DefaultText title={dateText(start, 'D', language)} fontScaling={false} style={styles.day} />
        <DefaultText title={dateText(start, 'MMM', language).toUpperCase()} fontScaling={false} style={styles.name} />
      </View>
      <View style={styles.facts}>
        <DefaultText title={lessonsText(count)} style={styles.count} />
        <DefaultText title={timeRange(start, classSessions, language)} style={styles.time} />
        {left !== '' && <DefaultText title={`${strings('starting_in')}${left}`} style={styles.countdown} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-start',
    padding: 12,
    borderWidth: 1,
    borderLeftWidth: 8,
    borderColor: COLORS.separator,
    borderRadius: 8,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  pressed: {
    borderColor: COLORS.grossMotorTint,
    outlineWidth: 2,
    outlineColor: COLORS.grossMotorTint,
    outlineStyle: 'solid',
  },
  first: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  date: { alignItems: 'center', minWidth: 44 },
  name: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  day: { color: COLORS.class_text_color, fontSize: FONTSIZE.fontSize22, fontFamily: FONTS.SFUITextBold },
  facts: { flex: 1, gap: 3, paddingRight: 30 },
  count: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  time: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  countdown: { color: COLORS.red_text, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
});
