import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';
import { AMBER } from '../../classCatalogue/cardRules';
import { dateWords, lessonTime } from '../../classCatalogue/lessonDates';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { LessonLabel } from '../widgets/LessonLabel';
import { addSessionToCalendar } from './sessionActions';
import type { AgendaSession, SessionState } from './sessionStates';

interface ClassSessionsComponentProps {
  session: AgendaSession;
  state: SessionState;
  /** The place in its section, from 1. */
  number: number;
  /** What stands below when the card is opened. */
  description: string;
  /** Joins the lesson, or plays its recording. */
  onPress: () => void;
  classTitle: string;
}

const STRIPES: Record<SessionState, string> = {
  in_progress: AMBER,
  scheduled_for: COLORS.primary,
  recorded: COLORS.grossMotorTint,
  expired: COLORS.primary,
};

/** A lesson at its date. */
export function ClassSessionsComponent({ session, state, number, classTitle, ...card }: ClassSessionsComponentProps) {
  const language = useLanguage();
  const [isExpanded, setExpanded] = useState(false);
  const title = session.session?.title ?? '';
  const isAhead = state === 'in_progress' || state === 'scheduled_for';
  return (
    <View style={styles.card}>
      <View style={[styles.stripe, { backgroundColor: STRIPES[state] }]}>
        {isAhead && <Image source={SCHEDULED} style={styles.mark} resizeMode="contain" aria-hidden />}
      </View>
      <View style={styles.texts}>
        <View style={styles.top}>
          <DefaultText title={dateWords(session.utc_date_time, 'dddd, MMM D', language)} style={styles.date} />
          {state === 'scheduled_for' && (
            <Touchable
              label={strings('add_to_calendar', { item: title })}
              onPress={() => addSessionToCalendar(session, classTitle)}
              style={styles.addTo}
            >
              <DefaultText title={strings('add_to')} style={styles.link} />
              <Image source={CALENDAR} style={styles.calendar} resizeMode="contain" aria-hidden />
            </Touchable>
          )}
        </View>
        <DefaultText title={lessonTime(session)} style={styles.time} />
        <View style={styles.lesson}>
          <View style={styles.name}>
            <DefaultText title={title} numberOfLines={2} style={styles.title} />
            <LessonLabel number={number} isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)} />
          </View>
          {(state === 'in_progress' || state === 'recorded') && (
            <Touchable label={`${strings('play')}: ${title}`} onPress={card.onPress} style={styles.play}>
              <Image source={PLAY} style={styles.playPicture} aria-hidden />
            </Touchable>
          )}
          {state === 'expired' && (
            <Image source={EXPIRED} style={styles.playPicture} resizeMode="contain" aria-hidden />
          )}
        </View>
        {isExpanded && <HtmlView html={card.description} style={styles.description} />}
      </View>
    </View>
  );
}

const SCHEDULED = require('../../../../src/assets/images/v4/scheduled_for.png');
const CALENDAR = require('../../../../src/assets/images/v4/add_to_calendar.png');
const PLAY = require('../../../../src/assets/images/v4/lessonPlay.png');
const EXPIRED = require('../../../../src/assets/images/v4/lesson_expired.png');

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
    borderWidth: 1,
    borderColor: COLORS.separator,
  },
  stripe: { width: 30, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 20, height: 20 },
  texts: { flex: 1, padding: 12 },
  top: { flexDirection: 'row', alignItems: 'center' },
  date: {
    flex: 1,
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.SFUITextSemiBold,
  },
  addTo: { flexDirection: 'row', alignItems: 'center', gap: 5, marginVertical: -10 },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText },
  calendar: { width: 20, height: 20 },
  time: { marginTop: 3, color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  lesson: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, marginTop: 8 },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.subTitleSize },
  play: { alignItems: 'center' },
  playPicture: { width: 36, height: 36 },
  description: { color: COLORS.reminder_text, fontSize: FONTSIZE.categoryText },
});
