import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import { articleRow, type StoredArticle } from '../../../data/database/articles';
import { useRetry } from '../../../data/useRetry';
import { getArticle } from '../articleActions';
import { fetchArticleImage, withPictures } from '../missingContent';
import { reportArticle, reportArticleLoadTime } from './articleReports';

interface LoadedArticle {
  /** Missing if there is no such article. */
  article?: StoredArticle;
  /** When the database gave it; missing for one that came from the server. */
  readAt?: number;
  /** The server has not answered. */
  hasFailed?: true;
}

/** Reads a stored article, or fetches and stores it. */
const loadArticle =
  (id: number | string): AppThunk<Promise<LoadedArticle>> =>
  async (dispatch) => {
    const stored = await Database.getArticleDetails(id);
    if (stored) return { article: stored, readAt: Date.now() };
    const reply = await dispatch(getArticle(id));
    if (!reply.ok) return reply.why === 'refused' ? {} : { hasFailed: true };
    const [fetched] = reply.data.data ?? [];
    if (!fetched) return {};
    Database.insertArticles(reply.data); // not awaited: a first sync may keep the database busy for a while
    return { article: articleRow(fetched) };
  };

interface Shown {
  article?: StoredArticle;
  /** Why there is no article. */
  lack?: 'loading' | 'unknown' | 'failed';
}

/** The article with this id. While another one loads, the last stays; one that was not found makes room. */
export function useArticle(id: number | string | undefined) {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState<Shown>({ lack: 'loading' });
  const [tries, setTries] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try loads it anew
  useEffect(() => {
    let wanted = true;
    const startedAt = Date.now();
    setShown((last) => (last.article ? last : { lack: 'loading' }));
    dispatch(loadArticle(id ?? '')).then(({ article, readAt, hasFailed }) => {
      if (!wanted) return;
      setShown(article ? { article } : { lack: hasFailed ? 'failed' : 'unknown' });
      if (article) dispatch(reportArticle(article.id));
      if (readAt) requestAnimationFrame(() => dispatch(reportArticleLoadTime(startedAt, readAt)));
    });
    return () => {
      wanted = false;
    };
  }, [dispatch, id, tries]);

  const tryAgain = () => setTries(tries + 1);
  useRetry(shown.lack === 'failed', tryAgain);
  return { ...shown, tryAgain };
}

/** The article's picture. One that is not stored yet, as while the first sync runs, comes a little later. */
export function usePictureOf({ id, image, image_name }: StoredArticle): string {
  const [fetched, setFetched] = useState('');
  useEffect(() => {
    let wanted = true;
    if (!image) fetchArticleImage({ id, image_name }).then((picture) => wanted && setFetched(picture));
    return () => {
      wanted = false;
    };
  }, [id, image, image_name]);
  return image || fetched;
}

/** How often the article has been read, including readings on this device that were counted in the meantime. */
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
    Database.getRelatedArticles(ids)
      .then(withPictures)
      .then((articles) => wanted && setRelated(articles));
    return () => {
      wanted = false;
    };
  }, [ids]);
  return related;
}
