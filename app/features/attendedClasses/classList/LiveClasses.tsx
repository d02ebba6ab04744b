import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useMinute } from '../../../core/clock';
import { navigate } from '../../../core/navigation/service';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { currentRow, isOver } from '../../classCatalogue/lessonDates';
import { canBeChanged } from '../agenda/sessionStates';
import { groupBy, type MyClassesView } from '../enrolledClasses';
import type { EnrolmentRecord, ScheduleSessionRow } from '../records';
import { AgendaCard } from './AgendaCard';

interface LiveClassesProps {
  view: MyClassesView;
  onCancel: (enrolment: EnrolmentRecord) => void;
  onReview: (session: ScheduleSessionRow) => void;
}

const enrolmentOf = (list: EnrolmentRecord[] = [], [row]: ScheduleSessionRow[]) =>
  list.find((held) => held.class_id === row?.id && held.classes_schedule_id === row?.classes_schedule_id);

/** Classes to come and classes that are over. The server counts one among these only when it is asked again. */
export function byEnd({ active = {}, past = {} }: MyClassesView) {
  const held = Object.values(active);
  const ended = held.filter((rows) => rows.every(isOver));
  return {
    upcoming: held.filter((rows) => !ended.includes(rows)),
    completed: Object.values(groupBy([...Object.values(past), ...ended].flat())),
  };
}

/** The user's live and private classes, those to come first. */
export function LiveClasses({ view, onCancel, onReview }: LiveClassesProps) {
  const { active, past } = useAppSelector(({ learn }) => learn.myClassesObj);
  const reviewStatus = useAppSelector(({ learn }) => learn.myClassesReviewStatus);
  useMinute(useIsFocused()); // lessons begin and end
  const { upcoming, completed } = byEnd(view);

  const card = (rows: ScheduleSessionRow[], isActiveClasses: boolean) => {
    const enrolment = enrolmentOf(active, rows) ?? enrolmentOf(past, rows);
    const current = currentRow(rows);
    if (!enrolment || !current) return null; // it has been given up since the list was built
    const canCancel = isActiveClasses && enrolment.classes_registrations_id > 0 && canBeChanged(current);
    return (
      <AgendaCard
        key={`${isActiveClasses} ${rows[0]?.classes_schedule_id}`}
        scheduleSessions={rows}
        isReviewed={isActiveClasses || reviewStatus[current.id]?.reviewFlag === 1}
        onPress={(session) =>
          navigate('MyClassDetails', {
            class: session,
            scheduleSessions: rows,
            myClassObj: enrolment,
            ...(isActiveClasses && { isActiveClasses }),
          })
        }
        onCancel={canCancel ? () => onCancel(enrolment) : undefined}
        onReview={onReview}
      />
    );
  };
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
      {upcoming.length > 0 && (
        <DefaultText role="heading" aria-level={2} title={strings('upcoming_classes')} style={styles.title} />
      )}
      {upcoming.map((rows) => card(rows, true))}
      {completed.length > 0 && (
        <DefaultText role="heading" aria-level={2} title={strings('completed_classes')} style={styles.title} />
      )}
      {completed.map((rows) => card(rows, false))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 110, gap: 14 }, // the last card scrolls clear of the assistant
  title: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextBold },
});
