import { GET_TAGS_FAILED, GET_TAGS_SUCCESS } from '../../core/actionTypes';
import { reuse } from '../../core/helpers/references';
import { each, number, record, wholeList } from '../../data/answers/readers';
import { Database } from '../../data/database';
import { type ArticleReply, articleRecord, contentReply, type TipReply, tipReply } from '../../data/database/records';
import type { ShownBy } from '../../data/requestRank';
import { serverMillis } from '../../data/serverTime';
import type { ContentKind } from '../../data/sync/contentKind';
import { withdrawingReply } from '../../data/sync/delta';
import type { Counters } from '../../data/sync/lists';
import { loadKind } from '../../data/sync/loadKind';
import { updateArtcileIds } from './articleActions';
import { type ArticleTag, articleTag, clearArticleIds, syncArticles, syncTips, updateTipsMdate } from './category';
import { type FeedVideoReply, insertOrUpdateFeedVideos, updateFeedVideosCount } from './feedVideoActions';
import { type FeedVideoCounts, feedVideoRecord, fetchFeedVideosAnalyticsSuccess } from './feedVideos';
import { fetchTipsAnalyticsSuccess, type TipCounts } from './tips';

const EVERYTHING = { syncCount: 0, mdate: '' };
const ARTICLE_LISTS: ShownBy = { routes: ['Articles_Tab', 'Articles'], otherwise: 'last' };

export const articlesKind: ContentKind<ArticleReply> = {
  path: 'articles',
  reads: contentReply(articleRecord),
  shownBy: ARTICLE_LISTS,
  everything: EVERYTHING,
  async held({ category }) {
    // the table may have been lost, or filled in part, while the store kept its count
    const stored = await Database.getArticlesCount();
    return stored < category.articlesSyncCount
      ? EVERYTHING
      : { syncCount: category.articlesSyncCount, mdate: category.mdate };
  },
  count: (body) => body.count,
  store: (body, extent) => async (dispatch) => {
    if (body.data.length === 0) return true;
    if ((await Database.insertArticles(body, extent === 'whole')) !== 'SUCCESS') return false;
    dispatch(updateArtcileIds(body, extent));
    return true;
  },
  forget: () => (dispatch) => {
    dispatch(clearArticleIds());
    return Database.clearDatabase();
  },
  afterwards: Database.updateArticleImages,
  reloadFlag: { isSet: ({ category }) => category.shouldSync, clear: () => syncArticles(false) },
};

export const articleTagsKind: ContentKind<{ data: ArticleTag[] }> = {
  path: 'tags',
  reads: record({ data: wholeList(articleTag) }),
  shownBy: ARTICLE_LISTS,
  everything: {},
  held: () => ({}),
  count: () => 0,
  store: (body) => (dispatch, getState) => {
    dispatch({ type: GET_TAGS_SUCCESS, tags: reuse(getState().category.tags, body.data) });
  },
  forget: 'not needed',
  failed: (error) => ({ type: GET_TAGS_FAILED, error }),
};

export const tipsKind: ContentKind<TipReply> = {
  path: 'tips',
  reads: tipReply,
  shownBy: { routes: [], otherwise: 'last' },
  everything: {},
  async held(_, lang) {
    const [{ count }, config] = await Promise.all([Database.getTipsCount(), Database.getTipsConfig()]);
    const inStep = config?.syncCount === count && config.lang === lang;
    return inStep ? { syncCount: config.syncCount, mdate: config.mdate } : {};
  },
  count: (body) => body.count,
  listsWithdrawn: true,
  store: (body, extent, lang) => async (dispatch) => {
    if (body.data.length === 0) return true;
    if (body.isDeleted) await Database.deleteTip(await Database.getTipId(body.deletedResponse));
    if ((await Database.insertTips(body, lang, extent === 'whole')) !== 'SUCCESS') return false;
    dispatch(updateTipsMdate(serverMillis(body.lastModifiedDate)));
    return true;
  },
  forget: 'not needed',
  reloadFlag: { isSet: ({ category }) => category.shoulSyncTips, clear: () => syncTips(false) },
};

export const feedVideosKind: ContentKind<FeedVideoReply> = {
  path: 'feedvideos',
  reads: withdrawingReply(feedVideoRecord),
  shownBy: { routes: [], otherwise: 'last' },
  everything: {},
  held: () => ({}),
  count: (body) => body.count ?? 0,
  listsWithdrawn: true,
  store: insertOrUpdateFeedVideos,
  forget: 'not needed',
  optional: true,
  isBroken: (state) => state.feedVideos.feedVideos.length === 0,
};

export const articleCounters: Counters<{ id: number; view_count: number; shared_count: number }> = {
  path: 'articles/analytics',
  reads: record(each(number, 'id', 'view_count', 'shared_count')),
  store: (counts) => () => Database.updateArticlesAnalytics(counts),
};

export const tipCounters: Counters<TipCounts> = {
  path: 'tips/analytics',
  reads: record(each(number, 'id', 'shared_count', 'liked_count')),
  store: (counts) => (dispatch) => {
    dispatch(fetchTipsAnalyticsSuccess(counts));
    return Database.updateTipsAnalytics(counts);
  },
};

export const feedVideoCounters: Counters<FeedVideoCounts & { view_count: number }> = {
  path: 'feedvideos/analytics',
  reads: record(each(number, 'id', 'view_count', 'liked_count')),
  store: (counts) => (dispatch) => {
    dispatch(fetchFeedVideosAnalyticsSuccess(counts));
    dispatch(updateFeedVideosCount(counts));
  },
};

export const syncArticlesNow = () => loadKind(articlesKind, { everything: true });
export const syncTipsNow = () => loadKind(tipsKind, { everything: true });
