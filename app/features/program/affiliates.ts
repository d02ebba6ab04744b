import { DATE_FORMAT } from '../../config/constants';
import { FETCH_AFFIALTES_FAILED, FETCH_AFFLIATES_SUCCESS } from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { each, number, record, text, wholeList } from '../../data/answers/readers';
import { type Extent, mergeAnswer, nextCount } from '../../data/sync/delta';

/** A product that the app recommends. */
export interface AffiliateRecord {
  id: number;
  name_en: string;
  name_es: string;
  description_en: string;
  description_es: string;
  brand: string;
  image_medium: string;
  url: string;
  /** Ids of activities: "12,40". */
  activities: string;
  /** "3,4" */
  months: string;
  category: string;
  is_public: number;
  mdate: string;
}

const affiliateRecord = record<AffiliateRecord>({
  ...each(number, 'id', 'is_public'),
  ...each(text, 'name_en', 'name_es', 'description_en', 'description_es', 'brand', 'image_medium', 'url'),
  ...each(text, 'activities', 'months', 'category', 'mdate'),
});

export interface AffiliatesState {
  affiliates: AffiliateRecord[];
  /** How many the server has. */
  affiliatesCount: number;
  /** How many the next sync names as held. */
  affiliatesSyncCount: number;
  mdate: string;
  lastFetchDatetime: string;
  error: unknown;
}

export type AffiliatesAction =
  | ({ type: typeof FETCH_AFFLIATES_SUCCESS } & Omit<AffiliatesState, 'error'>)
  | { type: typeof FETCH_AFFIALTES_FAILED; error: unknown };

const initialState: AffiliatesState = {
  affiliates: [],
  affiliatesCount: 0,
  affiliatesSyncCount: 0,
  mdate: '',
  lastFetchDatetime: '',
  error: '',
};

export function affiliates(state = initialState, action: AffiliatesAction): AffiliatesState {
  switch (action.type) {
    case FETCH_AFFLIATES_SUCCESS:
      return {
        ...state,
        affiliates: action.affiliates,
        affiliatesCount: action.affiliatesCount,
        affiliatesSyncCount: action.affiliatesSyncCount,
        mdate: action.mdate,
        lastFetchDatetime: action.lastFetchDatetime,
      };
    case FETCH_AFFIALTES_FAILED:
      return { ...state, error: action.error };
    default:
      return state;
  }
}

export interface AffiliatesReply {
  data: AffiliateRecord[];
  affiliatesDeltaCount: number;
  affiliatesLastDate: string;
}

export const affiliatesReply = record<AffiliatesReply>({
  data: wholeList(affiliateRecord),
  affiliatesDeltaCount: number,
  affiliatesLastDate: text,
});

/** Lays an answer over the stored list. */
export const insertOrUpdateAffialtes =
  ({ data, affiliatesDeltaCount: count, affiliatesLastDate: mdate }: AffiliatesReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const state = getState().affiliates;
    const records = mergeAnswer(state.affiliates, data, extent);
    const syncCount = nextCount(extent, count);
    const unchanged = records === state.affiliates && state.mdate === mdate && state.affiliatesSyncCount === syncCount;
    if (unchanged && state.affiliatesCount === count) return;
    dispatch({
      type: FETCH_AFFLIATES_SUCCESS,
      affiliates: records,
      affiliatesCount: count,
      affiliatesSyncCount: syncCount,
      mdate,
      lastFetchDatetime: formatDate(Date.now(), DATE_FORMAT),
    });
  };

export const fetchAffialtesFailed = (error: unknown) => ({ type: FETCH_AFFIALTES_FAILED, error }) as const;
