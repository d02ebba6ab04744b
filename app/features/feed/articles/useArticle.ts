import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { StoredArticle } from '../../../data/database/articles';
import { getArticle } from '../articleActions';
import { fetchArticleImage } from '../missingContent';
import { reportArticle, reportArticleLoadTime } from './articleReports';

interface LoadedArticle {
  article?: StoredArticle;
  /** When the database gave it; missing for one that came from the server. */
  readAt?: number;
}

/** Reads a stored article, or fetches and stores it with its picture. Nothing for one that nobody knows. */
const loadArticle =
  (id: number | string): AppThunk<Promise<LoadedArticle>> =>
  async (dispatch) => {
    const stored = await Database.getArticleDetails(id);
    if (stored) return { article: stored, readAt: Date.now() };
    const reply = await dispatch(getArticle(id));
    const [fetched] = reply?.data ?? [];
    if (!reply || !fetched) return {};
    await Database.insertArticles(reply);
    const image_name = fetched.image;
    const image = image_name ? await fetchArticleImage({ id: fetched.id, image_name }, fetched.mdate) : '';
    return { article: { ...fetched, image_name, image } };
  };

interface Shown {
  article?: StoredArticle;
  isLoading: boolean;
}

/** The article with this id. While another one loads, the last stays. */
export function useArticle(id: number | string | undefined): Shown {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState<Shown>({ isLoading: true });

  useEffect(() => {
    let wanted = true;
    const startedAt = Date.now();
    dispatch(loadArticle(id ?? '')).then(({ article, readAt }) => {
      if (!wanted) return;
      setShown({ article, isLoading: false });
      if (article) dispatch(reportArticle(article.id));
      if (readAt) requestAnimationFrame(() => dispatch(reportArticleLoadTime(startedAt, readAt)));
    });
    return () => {
      wanted = false;
    };
  }, [dispatch, id]);

  return shown;
}

/** How often the article has been read, with the readings of this device that were counted meanwhile. */
export function useViewCount({ id, view_count }: StoredArticle): number {
  const countedAt = useAppSelector((state) => state.category.articleReadCountTime);
  const before = useRef(countedAt);
  const [fresh, setFresh] = useState<{ id: number; count: number }>();

  useEffect(() => {
    const hasChanged = before.current !== '' && before.current !== countedAt;
    before.current = countedAt;
    if (hasChanged) Database.getArticleDetails(id).then((row) => setFresh({ id, count: row?.view_count ?? 0 }));
  }, [countedAt, id]);

  return fresh?.id === id ? fresh.count : view_count;
}

type RelatedArticle = Awaited<ReturnType<typeof Database.getRelatedArticles>>[number];

/** The stored articles of a list of ids like "3,8". */
export function useRelatedArticles(ids: string): RelatedArticle[] {
  const [related, setRelated] = useState<RelatedArticle[]>([]);
  useEffect(() => {
    let wanted = true;
    Database.getRelatedArticles(ids).then((articles) => wanted && setRelated(articles));
    return () => {
      wanted = false;
    };
  }, [ids]);
  return related;
}
