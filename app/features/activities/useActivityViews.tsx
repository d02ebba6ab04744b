import { useCallback, useState } from 'react';
import { today } from '../../core/helpers/dates';
import { useAppDispatch } from '../../core/store/hooks';
import { updateTdate } from '../children/kidsActions';
import type { ExerciseRecord } from '../program/exercises';
import { setActivity } from '../program/exercisesActions';
import { useVideoPreview } from '../program/useVideoPreview';
import { ActivitySheet } from './widgets/ActivitySheet';

/**
 * What a list of activities leads to: a tap opens the details in a sheet over the list, a long press plays the film.
 *
 * @param isShowActions the activities can be marked for the selected child
 * @param onClose not called when the details lead on to another screen
 */
export function useActivityViews(isShowActions: boolean, onClose?: () => void) {
  const dispatch = useAppDispatch();
  const [offered, setOffered] = useState<ExerciseRecord[]>([]);
  const [isOpen, setOpen] = useState(false);
  const preview = useVideoPreview();

  /**
   * @param day the day that the marks belong to
   * @param among what the end of the film offers to go on with
   */
  const open = useCallback(
    (activity: ExerciseRecord, day = today(), among = [activity]) => {
      dispatch(updateTdate(day));
      dispatch(setActivity(activity));
      setOffered(among);
      setOpen(true);
    },
    [dispatch],
  );
  const close = () => setOpen(false);

  const element = (
    <>
      <ActivitySheet
        visible={isOpen}
        onClose={() => {
          close();
          onClose?.();
        }}
        closeWithoutPopup={close}
        activitiesCarouselData={offered}
        isShowActions={isShowActions}
      />
      {preview.element}
    </>
  );
  return { open, preview: preview.open, element };
}

export type ActivityViews = Pick<ReturnType<typeof useActivityViews>, 'open' | 'preview'>;
