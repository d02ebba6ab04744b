import { useCallback, useState } from 'react';
import { commonProperties, sendToAll } from '../../core/analytics/events';
import { useAppDispatch } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { VideoPreview } from '../../widgets/VideoPreview';
import type { ExerciseRecord } from './exercises';

const reportPreview =
  (activityId: number): AppThunk =>
  (_, getState) => {
    const { language, app_version } = commonProperties(getState());
    sendToAll('wl_longpress_video', { language, video_id: activityId, app_version });
  };

/** Plays the film of an activity on the whole screen, without opening its details. */
export function useVideoPreview() {
  const dispatch = useAppDispatch();
  const [activity, setActivity] = useState<ExerciseRecord>();
  const open = useCallback(
    (next: ExerciseRecord) => {
      dispatch(reportPreview(next.id));
      setActivity(next);
    },
    [dispatch],
  );
  const element = activity && (
    <VideoPreview isShowVidePreview activity={activity} _closeVidePreview={() => setActivity(undefined)} />
  );
  return { open, element };
}
