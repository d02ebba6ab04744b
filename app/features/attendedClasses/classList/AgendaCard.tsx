import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { Button, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { currentRow, dateWords, lessonTime } from '../../classCatalogue/lessonDates';
import { getTopic } from '../../classCatalogue/topicTags';
import { useLanguage, useTopicTag } from '../../classCatalogue/useClassLook';
import { ClassTitle } from '../../classCatalogue/widgets/classParts';
import { WatchingReview } from '../../classCatalogue/widgets/WatchingReview';
import type { ScheduleSessionRow } from '../records';
import { SessionDates } from './SessionDates';

interface AgendaCardProps {
  /** The dates of one enrolment, in their order. */
  scheduleSessions: ScheduleSessionRow[];
  isReviewed: boolean;
  onPress: (session: ScheduleSessionRow) => void;
  /** Without it the enrolment cannot be given up. */
  onCancel?: () => void;
  onReview: (session: ScheduleSessionRow) => void;
}

/** A live or private class that the user has enrolled in. */
export function AgendaCard({ scheduleSessions, isReviewed, onPress, onCancel, onReview }: AgendaCardProps) {
  const language = useLanguage();
  const [isExpanded, setExpanded] = useState(true);
  const current = currentRow(scheduleSessions);
  const topic = useTopicTag(current?.classes_topic_id ?? 0);
  if (!current) return null;
  const title = plainText(current.title);
  const part = (format: string) => dateWords(current.utc_date_time, format, language).toUpperCase();
  const hasTable = scheduleSessions.length > 1;
  return (
    <View style={styles.card}>
      <View style={styles.upper}>
        <View accessible style={styles.date}>
          <DefaultText title={part('ddd')} fontScaling={false} style={styles.name} />
          <DefaultText title={part('D')} fontScaling={false} style={styles.day} />
          <DefaultText title={part('MMM')} fontScaling={false} style={styles.name} />
        </View>
        <View style={styles.content}>
          <View accessible style={styles.outline}>
            <DefaultText title={getTopic(topic, language)} fontScaling={false} style={styles.topic} />
            <ClassTitle title={current.title} />
          </View>
          <WatchingReview classObj={current} watching={{ isReviewed, reviewPopup: () => onReview(current) }} />
          <Touchable
            role={hasTable ? 'button' : 'group'}
            aria-expanded={hasTable ? isExpanded : undefined}
            disabled={!hasTable}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.time}
          >
            <Icon name="clock-outline" size={16} color={COLORS.gray_text_color} />
            <DefaultText title={lessonTime(current)} style={styles.timeText} />
            {hasTable && (
              <View style={styles.badge}>
                <Image source={CALENDAR} style={styles.calendar} resizeMode="contain" aria-hidden />
                <DefaultText title={counted(scheduleSessions.length, 'sessions')} style={styles.badgeText} />
              </View>
            )}
          </Touchable>
          {hasTable && isExpanded && <SessionDates sessions={scheduleSessions} current={current} />}
        </View>
      </View>
      <View style={styles.buttons}>
        {onCancel && (
          <Touchable label={`${strings('cancel_class')}: ${title}`} onPress={onCancel} style={styles.cancel}>
            <DefaultText title={strings('cancel_class')} fontScaling={false} style={styles.cancelText} />
          </Touchable>
        )}
        <Button
          label={strings('go_to_classroom')}
          onPress={() => onPress(current)}
          style={styles.open}
          textStyle={styles.openText}
        />
      </View>
    </View>
  );
}

const CALENDAR = require('../../../../src/assets/images/v4/calendar.png');

const button = { flex: 1, minHeight: 44, borderRadius: 22, paddingVertical: 8 } as const;
const label = { fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold };

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: 'white', boxShadow: '0 2px 5px rgba(153,160,172,0.3)' },
  upper: { flexDirection: 'row', paddingVertical: 14 },
  date: { width: '24%', alignItems: 'center', borderRightWidth: 1, borderRightColor: COLORS.separator },
  name: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextSemiBold },
  day: { color: COLORS.class_text_color, fontSize: FONTSIZE.fontSize25, fontFamily: FONTS.SFUITextBold },
  content: { flex: 1, paddingHorizontal: 12, gap: 3 },
  outline: { gap: 3 },
  topic: { color: COLORS.gray_text_color, fontSize: FONTSIZE.fontSize10, fontFamily: FONTS.SFUITextMedium },
  time: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-start', gap: 6 },
  timeText: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: COLORS.hamburgerBackground,
  },
  calendar: { width: 13, height: 13 },
  badgeText: { color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingBottom: 14 },
  cancel: { ...button, alignItems: 'center', borderWidth: 1, borderColor: COLORS.hamburgerBlue },
  cancelText: { ...label, color: COLORS.hamburgerBlue },
  open: button,
  openText: label,
});
