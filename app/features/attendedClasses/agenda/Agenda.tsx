import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useMinute } from '../../../core/clock';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Database } from '../../../data/database';
import type { ClassScheduleRecord } from '../../../data/database/records';
import { Button, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { canReschedule } from '../../classCatalogue/explore';
import type { Lesson } from '../../classCatalogue/records';
import { openPurchase } from '../../classEnrolment/enrolmentSteps';
import { ClassSectionTitle } from '../../classEnrolment/widgets/ClassSectionTitle';
import { InformationNote } from '../../classEnrolment/widgets/InformationNote';
import { SelectClassDateSection } from '../../classEnrolment/widgets/SelectClassDateSection';
import type { HeldClass } from '../records';
import { ClassFilm } from '../widgets/ClassFilm';
import { ClassSessionsComponent } from './ClassSessionsComponent';
import { joinSession } from './sessionActions';
import {
  type AgendaSession,
  canBeChanged,
  isRecordingDue,
  recordingAddress,
  type SessionState,
  sectionsOf,
} from './sessionStates';
import { useEnrolmentChanges } from './useEnrolmentChanges';

interface AgendaProps {
  selectedClass: HeldClass;
  /** All dates of the enrolment, in their order. */
  scheduleSessions: HeldClass[];
  registrationId?: number;
  classSessions: Lesson[];
}

interface OpenRecording {
  address: string;
  label: string;
}

/** The lessons of a live or private class: to join, to see again, to move to another date. */
export function Agenda({ selectedClass, scheduleSessions, registrationId, classSessions }: AgendaProps) {
  const dispatch = useAppDispatch();
  const past = useAppSelector(({ learn }) => learn.myClassesObj.past);
  const [recording, setRecording] = useState<OpenRecording>();
  const changes = useEnrolmentChanges(selectedClass, registrationId);
  const otherDates = useOtherDates(selectedClass);
  useMinute(); // lessons begin and end
  const [first] = scheduleSessions;
  if (!first) return null;

  const sections = sectionsOf(scheduleSessions, past);
  const open = (session: AgendaSession) => {
    const address = recordingAddress(session, past);
    if (sections.recorded.length === 0 || !address) return dispatch(joinSession(session, scheduleSessions));
    dispatch(report('wl_classes_recording_play'));
    setRecording({ address, label: session.session?.title ?? '' });
  };
  const cards = (state: SessionState) =>
    sections[state].map((session, at, section) => (
      <ClassSessionsComponent
        key={session.schedule_id}
        session={session}
        state={state}
        number={at + 1}
        description={section.length > 1 ? (session.session?.title ?? '') : selectedClass.summary}
        classTitle={selectedClass.title}
        onPress={() => open(session)}
      />
    ));
  const hasRecording = sections.recorded.length > 0;
  const isPast = hasRecording || sections.expired.length > 0;

  return (
    <View style={styles.agenda}>
      {sections.in_progress.length > 0 && <ClassSectionTitle title={strings('in_progress')} />}
      {cards('in_progress')}
      {sections.scheduled_for.length > 0 && (
        <>
          <ClassSectionTitle title={strings('scheduled_for')} />
          <View style={styles.panel}>
            {cards('scheduled_for')}
            {canBeChanged(first) && selectedClass.type === 'live' && !!registrationId && (
              <View style={styles.changes}>
                <Touchable onPress={changes.cancel} style={styles.cancel}>
                  <DefaultText title={strings('cancel')} style={styles.cancelText} />
                </Touchable>
                {canReschedule({ ...selectedClass, schedules: otherDates }) && (
                  <Button
                    label={strings('reschedule')}
                    onPress={changes.reschedule}
                    style={styles.reschedule}
                    textStyle={styles.rescheduleText}
                  />
                )}
              </View>
            )}
          </View>
          <InformationNote text={strings('for_desktop_link')} />
        </>
      )}
      {hasRecording && (
        <>
          <ClassSectionTitle title={strings('recorded')} />
          {cards('recorded')}
          <InformationNote text={strings('recording_info_desc')} color={COLORS.red_text} />
        </>
      )}
      {cards('expired')}
      {isPast && !hasRecording && isRecordingDue(scheduleSessions) && (
        <InformationNote text={strings('recording_info')} />
      )}
      {isPast && !hasRecording && !isRecordingDue(scheduleSessions) && (
        <>
          <DefaultText title={strings('oops')} style={styles.oops} />
          <InformationNote text={strings('record_expired_info_desc')} />
          {otherDates.length > 0 && (
            <SelectClassDateSection
              classSchedules={otherDates}
              selectedClass={selectedClass}
              classSessions={classSessions}
              navPurchase={(rows) => openPurchase(selectedClass, classSessions, rows)}
            />
          )}
        </>
      )}
      {changes.popups}
      {recording && (
        <ClassFilm {...recording} groupId={selectedClass.classes_schedule_id} onClose={() => setRecording(undefined)} />
      )}
    </View>
  );
}

/** The dates of a class that the user does not hold and can still enrol in. */
function useOtherDates({ id: classId, classes_schedule_id: held }: HeldClass): ClassScheduleRecord[] {
  const [dates, setDates] = useState<ClassScheduleRecord[]>([]);
  useEffect(() => {
    let isShown = true;
    Database.getClassSchedulesInfo(classId, false, 'my_class').then((found) => isShown && setDates(found));
    return () => {
      isShown = false;
    };
  }, [classId]);
  // the stored dates learn of a new enrolment a little later
  return dates.filter((date) => date.classes_schedule_id !== held);
}

const styles = StyleSheet.create({
  agenda: { padding: 16, gap: 12 },
  panel: { marginHorizontal: -16, padding: 16, gap: 12, backgroundColor: COLORS.paleGreyFive },
  changes: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 16 },
  cancel: { alignItems: 'center', paddingHorizontal: 10 },
  cancelText: { color: COLORS.red_text, fontSize: FONTSIZE.titleSize, textDecorationLine: 'underline' },
  reschedule: { borderRadius: 22, paddingHorizontal: 24 },
  rescheduleText: { fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  oops: { color: COLORS.class_text_color, fontSize: FONTSIZE.fontSize20, fontFamily: FONTS.SFUITextBold },
});
