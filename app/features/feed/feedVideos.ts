import {
  FETCH_FEED_VIDEOS_ANALYTICS_SUCCESS,
  FETCH_FEED_VIDEOS_SUCCESS,
  UPDATE_FEED_VIDEOS_DATA,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { each, number, record, text } from '../../data/answers/readers';

export interface FeedVideoRecord {
  id: number;
  name: string;
  category_name: string;
  /** File name on the picture host. */
  image_name: string;
  video_url: string;
  link: string;
  shared_count: number;
  view_count: number;
  mdate: string;
}

export const feedVideoRecord = record<FeedVideoRecord>({
  ...each(number, 'id', 'shared_count', 'view_count'),
  ...each(text, 'name', 'category_name', 'image_name', 'video_url', 'link', 'mdate'),
});

export interface FeedVideoCounts {
  id: number;
  liked_count: number;
  view_count?: number;
}

export interface FeedVideosState {
  feedVideos: FeedVideoRecord[];
  /** The list's last change. The home feed reloads when it moves. */
  feedVidosMdate: string;
  feedVideosSyncCount: number | '';
  feedVideosAnalytics: FeedVideoCounts[];
}

export type FeedVideosAction =
  | {
      type: typeof FETCH_FEED_VIDEOS_SUCCESS;
      feedVideos: FeedVideoRecord[];
      feedVidosMdate?: string;
      feedVideosSyncCount?: number;
    }
  | { type: typeof UPDATE_FEED_VIDEOS_DATA; feedVideos: FeedVideoRecord[] }
  | { type: typeof FETCH_FEED_VIDEOS_ANALYTICS_SUCCESS; feedVideosAnalytics: FeedVideoCounts[] };

const initialState: FeedVideosState = {
  feedVideos: [],
  feedVidosMdate: '',
  feedVideosSyncCount: 0,
  feedVideosAnalytics: [],
};

export function feedVideos(state = initialState, action: FeedVideosAction): FeedVideosState {
  switch (action.type) {
    case FETCH_FEED_VIDEOS_SUCCESS:
      return withFields(state, {
        feedVideos: action.feedVideos,
        feedVidosMdate: action.feedVidosMdate ?? '',
        feedVideosSyncCount: action.feedVideosSyncCount ?? '',
      });
    case UPDATE_FEED_VIDEOS_DATA:
      return withFields(state, { feedVideos: action.feedVideos });
    case FETCH_FEED_VIDEOS_ANALYTICS_SUCCESS:
      return withFields(state, { feedVideosAnalytics: action.feedVideosAnalytics });
    default:
      return state;
  }
}

export const fetchFeedVideosAnalyticsSuccess = (feedVideosAnalytics: FeedVideoCounts[]) =>
  ({ type: FETCH_FEED_VIDEOS_ANALYTICS_SUCCESS, feedVideosAnalytics }) as const;
