import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useStillOpen } from '../../../core/useStillOpen';
import { QUEUED } from '../../../data/outbox/queuedRequest';
import { showAlert } from '../../../platform/alert';
import { showToast } from '../../../platform/toast';
import { whenUntouched } from '../../../platform/touches';
import { Button, DefaultText } from '../../../widgets';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { PageScroll } from '../../../widgets/layout';
import { Spinner } from '../../../widgets/Spinner';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { moveEnrolment } from './moveEnrolment';
import { NextRescheduleDateCard } from './NextRescheduleDateCard';
import { type MovableClass, type OpenDate, openGroups } from './openGroups';
import { type BookedClass, RescheduleClassCard } from './RescheduleClassCard';

interface RescheduleClassPopupProps {
  /** The enrolled class; without one the sheet is closed. */
  selectedClass: (MovableClass & BookedClass) | undefined;
  onClose: () => void;
  /** The enrolment has moved to the group of this lesson. The sheet may have been closed meanwhile. */
  successRescheduleFunc: (lesson: OpenDate) => void;
  /** A move has begun, or ended. */
  onMoving?: (isMoving: boolean) => void;
  /** The enrolment has ended, and no other is there yet: it could not be made, or is still on its way. */
  onLost: () => void;
  /** Without it the sheet does not offer to cancel. */
  cancelSchedule?: () => void;
}

/** Moves an enrolment to another date of its class. */
export function RescheduleClassPopup({ selectedClass, onClose, ...on }: RescheduleClassPopupProps) {
  /** The enrolment whose move is on its way, with or without the sheet. */
  const [moving, setMoving] = useState<number>();
  const isMoving = moving !== undefined && moving === selectedClass?.classes_registration_id;
  const close = () => {
    if (isMoving) showToast(strings('move_waits'));
    onClose();
  };
  return (
    <BottomSheet
      visible={!!selectedClass}
      label={strings('reschedule_class')}
      dim={0.8}
      onClose={close}
      onLeave={onClose}
    >
      {selectedClass && (
        <DateChoice selectedClass={selectedClass} onClose={close} {...on} {...{ isMoving, setMoving }} />
      )}
    </BottomSheet>
  );
}

interface DateChoiceProps extends RescheduleClassPopupProps {
  selectedClass: MovableClass & BookedClass;
  isMoving: boolean;
  setMoving: (registrationId?: number) => void;
}

function DateChoice({ selectedClass, onClose, isMoving, setMoving, ...on }: DateChoiceProps) {
  const { successRescheduleFunc, onMoving, onLost, cancelSchedule } = on;
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const [groups, setGroups] = useState<OpenDate[][]>();
  const [selectedIndex, setSelectedIndex] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet is made anew each time it opens
  useEffect(() => {
    dispatch(openGroups(selectedClass)).then(setGroups);
  }, []);

  const isOpen = useStillOpen();

  const lesson = groups?.[selectedIndex]?.[0];
  const reschedule = async () => {
    if (!lesson) return;
    if (!isConnected) return showAlert(strings('network_error'));
    setMoving(selectedClass.classes_registration_id);
    onMoving?.(true);
    const outcome = await dispatch(moveEnrolment(selectedClass, lesson.classes_schedule_id));
    if (!isOpen()) await whenUntouched();
    setMoving(undefined);
    onMoving?.(false);
    if (outcome === 'moved') return successRescheduleFunc(lesson);
    if (!isOpen()) return; // the request tells what else has become of it
    if (outcome === 'unchanged' || !outcome) return onClose();
    if (outcome === QUEUED) showAlert('', strings('move_waits'));
    onLost(); // the request tells that it is
  };

  return (
    <PageScroll bounces={false} contentContainerStyle={styles.content}>
      <View style={styles.top}>
        <DefaultText role="heading" aria-level={1} title={strings('reschedule_class')} style={styles.title} />
        <IconButton name="close" size={24} label={strings('close')} onPress={onClose} />
      </View>
      <RescheduleClassCard selectedClass={selectedClass} />
      <DefaultText title={strings('select_new_date')} style={styles.heading} />
      {groups ? (
        <ScrollView
          horizontal
          role="radiogroup"
          aria-label={strings('select_new_date')}
          showsHorizontalScrollIndicator={false}
          style={styles.row}
          contentContainerStyle={styles.groups}
        >
          {groups.map((group, at) => (
            <NextRescheduleDateCard
              key={group[0]?.classes_schedule_id}
              scheduleInfo={group}
              isSelected={at === selectedIndex}
              onSelect={() => setSelectedIndex(at)}
            />
          ))}
        </ScrollView>
      ) : (
        <Spinner />
      )}
      <Button
        label={strings('reschedule')}
        onPress={reschedule}
        disabled={!lesson || isMoving}
        isBraintreeProcessing={isMoving}
      />
      {cancelSchedule && (
        <Touchable disabled={isMoving} onPress={cancelSchedule} style={styles.cancel}>
          <DefaultText title={strings('cancel_class')} style={styles.cancelText} />
        </Touchable>
      )}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, color: COLORS.titleText, fontSize: FONTSIZE.headerTitle, fontFamily: FONTS.SFUITextBold },
  heading: { color: COLORS.titleText, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  row: { marginHorizontal: -16 },
  groups: { paddingHorizontal: 16, gap: 10 },
  cancel: { alignItems: 'center' },
  cancelText: { color: COLORS.red_text, fontSize: FONTSIZE.titleSize, textDecorationLine: 'underline' },
});
