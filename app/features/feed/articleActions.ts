import { DATE_FORMAT, VIEW_COUNT } from '../../config/constants';
import { strings } from '../../config/strings';
import { UPDATE_ARTICLE_IDS, UPDATE_READ_COUNT_TIME } from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { maybe, number, type Reader, record, wholeList } from '../../data/answers/readers';
import { Database } from '../../data/database';
import { type ArticleReply, articleRecord, contentReply } from '../../data/database/records';
import { Http } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { readWithChanges, type Source } from '../../data/outbox/sources';
import { withPublicToken } from '../../data/publicToken';
import { serverMillis } from '../../data/serverTime';
import { type Extent, nextCount } from '../../data/sync/delta';
import {
  articleFavouriteLoading,
  updateArticleFavourite,
  updateArticleFavouriteCount,
  updateArticleFavouriteMdate,
} from '../accounts/userActions';
import { type Favourite, withFavourite } from './favourites';

/** Notes which articles the app holds in the current language, and the server's count and date for the next sync. */
export const updateArtcileIds =
  ({ data, count, lastModifiedDate }: ArticleReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const { articleIds_en, articleIds_es } = getState().category;
    const { language } = getState().language;
    const ids = data.map(({ id }) => id);
    const added = (known: number[]) => [...known, ...ids.filter((id) => !known.includes(id))];
    const lists =
      extent === 'whole'
        ? { articleIds_en: language === 'en' ? ids : [], articleIds_es: language === 'es' ? ids : [] }
        : language === 'es'
          ? { articleIds_en, articleIds_es: added(articleIds_es) }
          : { articleIds_en: added(articleIds_en), articleIds_es };
    dispatch({
      type: UPDATE_ARTICLE_IDS,
      ...lists,
      articlesSyncCount: nextCount(extent, count),
      mdate: serverMillis(lastModifiedDate),
    });
  };

/** Fetches articles by their ids, "7,9", in whatever language they are. */
export const getArticle = (ids: string | number) =>
  withPublicToken((token) => Http.get('sync_articles', { ids }, { token, reads: contentReply(articleRecord) }));

export const updateArticleReadTime = () =>
  ({ type: UPDATE_READ_COUNT_TIME, articleReadCountTime: formatDate(Date.now(), DATE_FORMAT) }) as const;

/** Counts an article as read. */
export const updateArticleReadCount =
  (article_id: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const reply = await Http.put('articles', { article_id }, { token: signedIn(getState()).token, arrived: null });
    if (!reply.ok || (reply.status !== 200 && reply.status !== 201)) return;
    await Database.incrementArticlesAnalytics(VIEW_COUNT, article_id);
    dispatch(updateArticleReadTime());
  };

interface ArticleBookmarks {
  data: { article_id: number }[];
  count: number;
}

const bookmarksAnswer = record({ data: wholeList(record({ article_id: number })), count: maybe(number) });

const readBookmarks: Reader<ArticleBookmarks> = (told) => {
  const { data, count = data.length } = bookmarksAnswer(told);
  return { data, count };
};

const articleBookmarks: Source<ArticleBookmarks> = {
  name: 'article bookmarks',
  read: () => (_, getState) => {
    const { token } = signedIn(getState());
    const lang = getState().language.language;
    return Http.get('articles/bookmark', { lang }, { token, reads: readBookmarks });
  },
};

export const getBookMarkedArticles = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await dispatch(readWithChanges(articleBookmarks));
  if (!reply.ok) return;
  dispatch(updateArticleFavourite(reply.data.data));
  dispatch(updateArticleFavouriteCount(reply.data.count));
};

interface BookmarkChange {
  article_id: number;
  favorite: Favourite;
}

/** Shows a bookmark, or its end, at once. Doing so twice changes nothing more. */
export const updateFavArticles =
  ({ article_id, favorite }: BookmarkChange): AppThunk =>
  (dispatch, getState) => {
    const bookmarks = withFavourite(getState().user.bookmarked_articles, 'article_id', article_id, favorite);
    dispatch(updateArticleFavourite(bookmarks));
    dispatch(updateArticleFavouriteCount(bookmarks.length));
    dispatch(updateArticleFavouriteMdate(Date.now()));
  };

/** Bookmarks an article or takes the bookmark away. */
export const toggleArticleFavourite = queuedRequest({
  name: 'toggleArticleFavourite',
  key: ({ article_id }: BookmarkChange) => keyOf.article(article_id),
  each: false,
  source: articleBookmarks,
  fieldsOf: ({ data }, change) => ({
    favorite: data.some(({ article_id }) => Number(article_id) === change.article_id),
  }),
  applyTo: (there, { article_id, favorite }) => {
    const data = withFavourite(there.data, 'article_id', article_id, favorite);
    return data === there.data ? there : { data, count: there.count + data.length - there.data.length };
  },
  send: (body) => (dispatch, getState) => {
    dispatch(updateFavArticles(body));
    return Http.post('articles/bookmark', body, { token: signedIn(getState()).token });
  },
  settle: () => () => undefined,
  lost: () => strings('not_saved_bookmark'),
});

/** A tap on an article's bookmark. Its button rests until the request has ended or waits for the connection. */
export const bookmarkArticle =
  (article_id: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const marked = getState().user.bookmarked_articles.some((bookmark) => bookmark.article_id === article_id);
    const change: BookmarkChange = { article_id, favorite: marked ? '0' : '1' };
    dispatch(articleFavouriteLoading(true));
    dispatch(updateFavArticles(change));
    await dispatch(toggleArticleFavourite(change));
    dispatch(articleFavouriteLoading(false));
  };
