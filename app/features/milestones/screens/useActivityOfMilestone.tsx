import { useCallback, useState } from 'react';
import { today } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ActivitySheet } from '../../activities/widgets/ActivitySheet';
import { updateTdate } from '../../children/kidsActions';
import { activitiesOf } from '../../children/programDays';
import type { ExerciseRecord } from '../../program/exercises';
import { setActivity } from '../../program/exercisesActions';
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
      setOpen(true);
    },
    [dispatch],
  );

  const closeWithoutPopup = () => setOpen(false);
  const close = () => {
    closeWithoutPopup();
    onClose();
  };

  const element = (
    <ActivitySheet
      visible={isOpen}
      onClose={close}
      closeWithoutPopup={closeWithoutPopup}
      activitiesCarouselData={related}
      isShowActions={hasKids}
    />
  );
  return { open, element };
}
