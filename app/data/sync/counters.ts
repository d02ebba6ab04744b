import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { updateFeedVideosCount } from '../../features/feed/feedVideoActions';
import { type FeedVideoCounts, fetchFeedVideosAnalyticsSuccess } from '../../features/feed/feedVideos';
import { fetchTipsAnalyticsSuccess, type TipCounts } from '../../features/feed/tips';
import { updateExerciseCount } from '../../features/program/exercisesActions';
import { Database } from '../database';
import { Http } from '../http';
import { countersCompleted, countersFailed, isDue } from './syncState';

interface Views {
  id: number;
  view_count: number;
}

/** Refreshes the counts of views, likes and shares, every twelve hours or when the user asks for it. */
export const _12HoursSync =
  (mode?: 'forceSync'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const token = sessionOf(getState())?.token;
    if (!token || (mode !== 'forceSync' && !isDue(getState().sync._12HoursSyncLastSynctime))) return;
    const counts = async <T>(path: string): Promise<T[] | undefined> => {
      const reply = await Http.get<{ data: T[] }>(path, {}, { token });
      return reply.ok && reply.status === 200 ? reply.data.data : undefined;
    };
    const [exercises, articles, tips, feedVideos] = await Promise.all([
      counts<Views>('exercises/analytics'),
      counts<Views & { shared_count: number }>('articles/analytics'),
      counts<TipCounts>('tips/analytics'),
      counts<FeedVideoCounts & Views>('feedvideos/analytics'),
    ]);
    if (sessionOf(getState())?.token !== token) return;
    if (exercises) dispatch(updateExerciseCount(exercises));
    if (articles) await Database.updateArticlesAnalytics(articles);
    if (tips) {
      dispatch(fetchTipsAnalyticsSuccess(tips));
      await Database.updateTipsAnalytics(tips);
    }
    if (feedVideos) {
      dispatch(fetchFeedVideosAnalyticsSuccess(feedVideos));
      dispatch(updateFeedVideosCount(feedVideos));
    }
    dispatch(exercises && articles && tips && feedVideos ? countersCompleted() : countersFailed());
  };
