import { DECREMENT_TIP_LIKE, LIKED_COUNT } from '../../config/constants';
import { FETCH_TIPS_ANALYTICS_SUCCESS } from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { Http } from '../../data/http';
import { sendShown } from '../../data/justSaved';
import { tipsFavouriteLoading, updateArticleFavouriteMdate, updateTipFavourite } from '../accounts/userActions';
import { type Favourite, isFavouriteTip, withFavourite } from './favourites';

export interface TipCounts {
  id: number;
  shared_count: number;
  liked_count: number;
}

export interface TipsState {
  tipsAnalytics: TipCounts[];
}

export type TipsAction = ReturnType<typeof fetchTipsAnalyticsSuccess>;

export function tips(state: TipsState = { tipsAnalytics: [] }, action: TipsAction): TipsState {
  switch (action.type) {
    case FETCH_TIPS_ANALYTICS_SUCCESS:
      return withFields(state, { tipsAnalytics: action.tipsAnalytics });
    default:
      return state;
  }
}

export const fetchTipsAnalyticsSuccess = (tipsAnalytics: TipCounts[]) =>
  ({ type: FETCH_TIPS_ANALYTICS_SUCCESS, tipsAnalytics }) as const;

/** Likes a tip or takes the like back. The heart fills at once, the count follows the server. */
export const toggleTipFavourite =
  (body: { tip_id: number; favorite: Favourite }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { tip_id, favorite } = body;
    dispatch(updateTipFavourite(withFavourite(getState().user.favourite_tips, 'tip_id', tip_id, favorite)));
    const { token } = signedIn(getState());
    const reply = await dispatch(
      sendShown({ of: 'tips', id: tip_id, to: favorite === '1' ? { tip_id } : undefined }, () =>
        Http.post('tips', body, { token, arrived: null }),
      ),
    );
    dispatch(tipsFavouriteLoading(false));
    if (!reply.ok || (reply.status !== 200 && reply.status !== 201)) return;
    const step = favorite === '1' ? 1 : -1;
    const counts = getState().tips.tipsAnalytics;
    dispatch(
      fetchTipsAnalyticsSuccess(
        counts.map((tip) => (tip.id === tip_id ? { ...tip, liked_count: tip.liked_count + step } : tip)),
      ),
    );
    await Database.incrementTipsAnalytics(LIKED_COUNT, tip_id, step < 0 ? DECREMENT_TIP_LIKE : undefined);
    dispatch(updateArticleFavouriteMdate(Date.now()));
  };

/** A tap on a tip's heart, which rests until the request has ended. */
export const likeTip =
  (tip_id: number): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const liked = isFavouriteTip(tip_id, getState().user.favourite_tips);
    dispatch(tipsFavouriteLoading(true));
    return dispatch(toggleTipFavourite({ tip_id, favorite: liked ? '0' : '1' }));
  };
