import { SHARED_COUNT } from '../../config/constants';
import { UPDATE_FEED_VIDEOS_DATA } from '../../core/actionTypes';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { Http } from '../../data/http';

interface Share {
  /** The app that it was shared to. */
  type: string;
  article_id?: number;
  tip_id?: number;
  feed_video_id?: number;
}

/** Reports that something was shared. @param kind what it was; the app itself has none */
export const shareApi =
  (path: string, body: Share, kind?: 'article' | 'tips' | 'feed_videos'): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reply = await Http.post(path, body, { token: signedIn(getState()).token });
    if (!reply.ok) return;
    const counted = reply.status === 200 || reply.status === 201;
    if (kind === 'article' && counted) await Database.incrementArticlesAnalytics(SHARED_COUNT, body.article_id!);
    if (kind === 'tips' && counted) await Database.incrementTipsAnalytics(SHARED_COUNT, body.tip_id!);
    if (kind === 'feed_videos') {
      const feedVideos = getState().feedVideos.feedVideos.map((video) =>
        video.id === body.feed_video_id ? { ...video, shared_count: video.shared_count + 1 } : video,
      );
      dispatch({ type: UPDATE_FEED_VIDEOS_DATA, feedVideos });
    }
  };
