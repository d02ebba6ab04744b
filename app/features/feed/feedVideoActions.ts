import type { Language } from '../../config/strings';
import {
  FETCH_FEED_VIDEOS_SUCCESS,
  UPDATE_FAVOURITE_FEED_VIDEOS,
  UPDATE_FAVOURITE_FEEDVIDEOS_MDATE,
  UPDATE_FEED_VIDEOS_DATA,
} from '../../core/actionTypes';
import { reuse } from '../../core/helpers/references';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, number, record, wholeList } from '../../data/answers/readers';
import { Http } from '../../data/http';
import { sendShown, withJustSaved } from '../../data/justSaved';
import { type Extent, mergeWithdrawing, type WithdrawingReply } from '../../data/sync/delta';
import { feedVideoFavouriteLoading } from '../accounts/userActions';
import { type Favourite, isFavouriteFeedVideo, withFavourite } from './favourites';
import { type FeedVideoRecord, fetchFeedVideosAnalyticsSuccess } from './feedVideos';

export type FeedVideoReply = WithdrawingReply<FeedVideoRecord>;

export const insertOrUpdateFeedVideos =
  (reply: FeedVideoReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const merged = mergeWithdrawing(getState().feedVideos.feedVideos, reply, extent);
    const { records: feedVideos, count: feedVideosSyncCount, mdate: feedVidosMdate } = merged;
    dispatch({ type: FETCH_FEED_VIDEOS_SUCCESS, feedVideos, feedVideosSyncCount, feedVidosMdate });
  };

export const updateFeedVideosCount =
  (counts: { id: number; view_count: number }[]): AppThunk =>
  (dispatch, getState) => {
    const views = new Map(counts.map(({ id, view_count }) => [id, view_count]));
    const stored = getState().feedVideos.feedVideos;
    const feedVideos = stored.map((video) => ({ ...video, view_count: views.get(video.id) ?? video.view_count }));
    dispatch({ type: UPDATE_FEED_VIDEOS_DATA, feedVideos: reuse(stored, feedVideos) });
  };

export const updateFeedVideosFavourite = (favourite_feedVideos: { feed_video_id: number }[]) =>
  ({ type: UPDATE_FAVOURITE_FEED_VIDEOS, favourite_feedVideos }) as const;
export const updateFeedVideoFavouriteMdate = (mdate: number) =>
  ({ type: UPDATE_FAVOURITE_FEEDVIDEOS_MDATE, mdate }) as const;

export const getFavouriteFeedVideos =
  (lang: Language): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    const options = { token, reads: inData(wholeList(record({ feed_video_id: number }))) };
    const reply = await Http.get('feedvideos/bookmark', { lang }, options);
    if (!reply.ok) return;
    const liked = withJustSaved('feedvideos', reply.data, ({ feed_video_id }) => feed_video_id, getState());
    dispatch(updateFeedVideosFavourite(liked));
  };

interface Like {
  feed_video_id: number;
  favorite: Favourite;
}

/** Shows a like, or its end, at once, with the count. Doing so twice changes nothing more. */
export const updateFavFeedVideos =
  ({ feed_video_id, favorite }: Like): AppThunk =>
  (dispatch, getState) => {
    const { user, feedVideos } = getState();
    const favourites = withFavourite(user.favourite_feedVideos, 'feed_video_id', feed_video_id, favorite);
    if (favourites !== user.favourite_feedVideos) {
      dispatch(updateFeedVideosFavourite(favourites));
      const counts = feedVideos.feedVideosAnalytics;
      const step = favorite === '1' ? 1 : -1;
      const counted = counts.some(({ id }) => id === feed_video_id);
      const moved = counts.map((video) =>
        video.id === feed_video_id ? { ...video, liked_count: video.liked_count + step } : video,
      );
      if (!counted && step > 0) moved.push({ id: feed_video_id, liked_count: 1 });
      dispatch(fetchFeedVideosAnalyticsSuccess(moved));
    }
    dispatch(updateFeedVideoFavouriteMdate(Date.now()));
  };

/** Likes a feed video or takes the like back. */
export const toggleFeedVideoFavourite =
  (body: Like): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updateFavFeedVideos(body));
    const { token } = signedIn(getState());
    const { feed_video_id, favorite } = body;
    await dispatch(
      sendShown({ of: 'feedvideos', id: feed_video_id, to: favorite === '1' ? { feed_video_id } : undefined }, () =>
        Http.post('feedvideos', body, { token, arrived: null }),
      ),
    );
    dispatch(feedVideoFavouriteLoading(false));
  };

/** A tap on a feed video's heart, which rests until the request has ended. */
export const likeFeedVideo =
  (feed_video_id: number): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const liked = isFavouriteFeedVideo(feed_video_id, getState().user.favourite_feedVideos);
    dispatch(feedVideoFavouriteLoading(true));
    return dispatch(toggleFeedVideoFavourite({ feed_video_id, favorite: liked ? '0' : '1' }));
  };
