import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { today } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { IconButton } from '../../../widgets/Touchable';
import { ActivityDetails } from '../../activities/widgets/ActivityDetails';
import { updateTdate } from '../../children/kidsActions';
import { activitiesOf } from '../../children/programDays';
import type { ExerciseRecord } from '../../program/exercises';
import { setActivity } from '../../program/exercisesActions';
import { setActivityDetailsPage } from '../../sharing/invitationsActions';
import type { MilestoneRecord } from '../milestones';

/**
 * The details of an activity that trains a milestone, in a sheet over the checklist.
 *
 * @param onClose not called when the details lead on to another screen
 */
export function useActivityOfMilestone(onClose: () => void) {
  const dispatch = useAppDispatch();
  const hasKids = useAppSelector(({ kids }) => kids.kids.length > 0);
  const [isOpen, setOpen] = useState(false);
  const [related, setRelated] = useState<ExerciseRecord[]>([]);

  const open = useCallback(
    (activity: ExerciseRecord, milestone: MilestoneRecord) => {
      const activities = dispatch((_: unknown, getState): ExerciseRecord[] => {
        const { relatedActivities, exercises } = getState().exercises;
        return activitiesOf(relatedActivities[milestone.id], exercises);
      });
      setRelated(activities.length > 0 ? activities : [activity]);
      dispatch(updateTdate(today()));
      dispatch(setActivity(activity));
      dispatch(setActivityDetailsPage(true));
      setOpen(true);
    },
    [dispatch],
  );

  const closeWithoutPopup = () => {
    setOpen(false);
    dispatch(setActivityDetailsPage(false));
  };
  const close = () => {
    closeWithoutPopup();
    onClose();
  };

  const element = (
    <BottomSheet full visible={isOpen} label={strings('activities')} onClose={close} header={<Close onPress={close} />}>
      <ActivityDetails activitiesCarouselData={related} isShowActions={hasKids} closeWithoutPopup={closeWithoutPopup} />
    </BottomSheet>
  );
  return { open, element };
}

const Close = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.header}>
    <IconButton name="close" label={strings('close')} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ header: { alignItems: 'flex-end', paddingRight: 6, marginTop: -16 } });
