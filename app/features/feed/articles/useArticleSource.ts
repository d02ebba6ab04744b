import { useEffect, useState } from 'react';
import { reuse } from '../../../core/helpers/references';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { ArticleOutline } from '../../../data/database/articles';
import { fetchMissing } from '../missingContent';

/** The bookmarked articles. Those that the app lacks are fetched; without a connection the others show. */
const getBookmarked =
  (ids: number[]): AppThunk<Promise<ArticleOutline[]>> =>
  async (dispatch) => {
    const stored = await Database.getArticleOutlines(ids);
    const reply = await dispatch(fetchMissing('articles', ids, stored));
    if (!reply) return stored;
    await Database.insertArticles(reply);
    return Database.getArticleOutlines(ids);
  };

/**
 * The articles from which a list is chosen: the bookmarked ones, or all. They are read again when a sync has changed
 * them, and stay the same object when it has not. Until the first reading undefined.
 */
export function useArticleSource(isBookmarked: boolean): ArticleOutline[] | undefined {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const bookmarks = useAppSelector((state) => state.user.bookmarked_articles);
  const synced = useAppSelector(({ category }) => `${category.mdate} ${category[`articleIds_${language}`].length}`);
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const [sources, setSources] = useState<{ all?: ArticleOutline[]; bookmarked?: ArticleOutline[] }>({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: what a sync has brought is read anew, and what no connection has brought asked for again
  useEffect(() => {
    let wanted = true;
    const take = (name: 'all' | 'bookmarked') => (articles: ArticleOutline[]) => {
      if (wanted) setSources((before) => reuse(before, { ...before, [name]: articles }));
    };
    if (isBookmarked) dispatch(getBookmarked(bookmarks.map(({ article_id }) => article_id))).then(take('bookmarked'));
    else Database.getAllArticles().then(take('all'));
    return () => {
      wanted = false;
    };
  }, [dispatch, isBookmarked, isBookmarked && bookmarks, isBookmarked && isConnected, synced]);

  return isBookmarked ? sources.bookmarked : sources.all;
}
