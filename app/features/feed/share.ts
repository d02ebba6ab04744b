import { SHARED_COUNT } from '../../config/constants';
import { WEB_SITE } from '../../config/settings';
import { strings } from '../../config/strings';
import { UPDATE_FEED_VIDEOS_DATA } from '../../core/actionTypes';
import { commonProperties, sendToAll } from '../../core/analytics/events';
import { getShareType } from '../../core/helpers/texts';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { Http } from '../../data/http';
import { isIOS } from '../../platform/device';
import { openShareSheet } from '../../platform/share';
import { storeAddress } from '../../platform/storePage';
import { saveAppState } from './category';
import type { FeedVideoRecord } from './feedVideos';
import { pngAddress } from './pngPicture';

/** What was shared; the app itself has no id. */
interface SharedIds {
  article_id?: number;
  tip_id?: number;
  feed_video_id?: number;
}

interface Share extends SharedIds {
  /** The app that it was shared to. */
  type: string;
}

type Kind = 'article' | 'tips' | 'feed_videos';

/** Reports that something was shared. @param kind what it was; the app itself has none */
export const shareApi =
  (path: string, body: Share, kind?: Kind): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reply = await Http.post(path, body, { token: signedIn(getState()).token, arrived: null });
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

interface Sharing {
  url: string;
  fileName?: string;
  path: string;
  ids?: SharedIds;
  kind?: Kind;
  event: string;
  details?: Record<string, number>;
}

const share =
  ({ url, fileName, path, ids, kind, event, details }: Sharing): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const properties = { ...commonProperties(getState()), ...details };
    const message = isIOS ? undefined : strings('shareMessage') + (kind === 'tips' ? '' : '\n');
    try {
      const app = await openShareSheet({ url, message, fileName });
      const type = app && getShareType(app);
      if (type) dispatch(shareApi(path, { ...ids, type }, kind));
      sendToAll(event, properties);
    } catch {
      // no sheet opened
    }
    dispatch(saveAppState('active'));
  };

export const shareArticle = (article_id: number) =>
  share({
    url: `${WEB_SITE}/articles/${article_id}/`,
    path: 'articles/share',
    ids: { article_id },
    kind: 'article',
    event: 'wl_share_article',
    details: { articleId: article_id },
  });

/** Shares a tip as the picture that it is. */
export const shareTip = (tip: { id: number; image: string }) =>
  share({
    url: pngAddress(tip.image),
    fileName: `wiggleloom-${tip.id}`,
    path: 'tips/share',
    ids: { tip_id: tip.id },
    kind: 'tips',
    event: 'wl_share_tip',
  });

export const shareFeedVideo = (video: Pick<FeedVideoRecord, 'id' | 'video_url'>) =>
  share({
    url: video.video_url,
    path: 'feedvideos/share',
    ids: { feed_video_id: video.id },
    kind: 'feed_videos',
    event: 'wl_share_feed_video',
    details: { feedVideoId: video.id },
  });

/** Recommends the app. */
export const shareApp = () => share({ url: storeAddress(), path: 'marketing/share', event: 'wl_share_app' });
