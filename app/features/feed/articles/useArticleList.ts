import { useMemo, useRef } from 'react';
import { FEED_PAGE_COUNT } from '../../../config/constants';
import { articleReadTime } from '../../../core/helpers/texts';
import { useAppSelector } from '../../../core/store/hooks';
import { Database } from '../../../data/database';
import type { ArticleOutline, ArticleRow } from '../../../data/database/articles';
import { useRetry } from '../../../data/useRetry';
import { atMost } from '../../../platform/inTime';
import { usePager } from '../../../widgets/lists/usePager';
import type { ArticleTag } from '../category';
import { withPictures } from '../missingContent';
import { BOOKMARKED } from './ageGroups';
import { getFilteredArticles } from './filter';
import { useArticleSource } from './useArticleSource';

export interface ListedArticle {
  article: Omit<ArticleRow, 'shared_count'>;
  readTime: string | null;
}

const stored = (outlines: ArticleOutline[]) => Database.getArticleByIds(outlines.map(({ id }) => id));

const listed = (rows: ArticleRow[]): ListedArticle[] =>
  rows.map(({ shared_count: _, ...article }) => ({ article, readTime: articleReadTime(article) }));

/** A page waits this long for its pictures; after that they follow. */
const PICTURES_WITHIN = 3000;

/**
 * The next page with something to show, so that the list does not seem to end too early. If none of the remaining
 * articles has a picture, they are shown without. So are all stored articles when offline; their pictures follow.
 */
async function loadPage(articles: ArticleOutline[], offset: number, isConnected: boolean, onPictures: () => void) {
  for (let start = offset; start < articles.length; start += FEED_PAGE_COUNT) {
    const end = start + FEED_PAGE_COUNT;
    const found = await stored(articles.slice(start, end));
    const pictures = isConnected ? withPictures(found) : undefined;
    const inTime = pictures && (await atMost(PICTURES_WITHIN, pictures));
    if (!inTime) pictures?.then(onPictures);
    const rows = inTime ?? found;
    if (rows.length > 0) return { rows: listed(rows), received: end - offset, more: end < articles.length };
  }
  const end = offset + FEED_PAGE_COUNT;
  const rows = isConnected ? await stored(articles.slice(offset, end)) : [];
  if (rows.length === 0 && offset < articles.length) return undefined;
  return { rows: listed(rows), received: end - offset, more: end < articles.length };
}

const NONE: ArticleOutline[] = [];

/** Why a list shows no articles; "awaited": the app has none at all yet. */
export type WhyEmpty = 'awaited' | 'loading' | 'offline' | 'none';

function whyEmpty(isMissing: boolean, isConnected: boolean, isOver: boolean): WhyEmpty {
  if (isMissing) return isConnected ? 'loading' : 'offline';
  return isOver ? 'none' : 'loading';
}

/** The articles of an age group, page by page, narrowed by the chosen category and a tag. */
export function useArticleList(position: number, tag: ArticleTag | undefined) {
  const source = useArticleSource(position === BOOKMARKED);
  const category = useAppSelector((state) => state.category.category);
  const hasBookmarks = useAppSelector((state) => state.user.bookmarked_articles.length > 0);
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const language = useAppSelector((state) => state.language.language);
  const articles = useMemo(
    () => (source ? getFilteredArticles(source, { position, category, tag, language }) : NONE),
    [source, position, category, tag, language],
  );
  const renew = useRef(() => {});
  const pager = usePager({
    list: source?.length ? [position, category, tag?.id, language].join() : '',
    source: articles,
    pageSize: FEED_PAGE_COUNT,
    load: (offset) => loadPage(articles, offset, isConnected, () => renew.current()),
  });
  renew.current = pager.renew;
  const lacksPictures = pager.rows.some(({ article }) => article.image === '');
  useRetry(pager.failed || lacksPictures, lacksPictures ? pager.renew : pager.loadMore);

  const isListed = pager.rows.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice begins with an empty list, and is told once
  const found = useMemo(() => (isListed ? articles.length : undefined), [isListed]);

  if (source?.length === 0 && position !== BOOKMARKED) return { ...pager, found, whyEmpty: 'awaited' as const };
  const isMissing = pager.failed || (source?.length === 0 && hasBookmarks && !isConnected);
  const isOver = source !== undefined && !pager.hasMore;
  return { ...pager, found, whyEmpty: whyEmpty(isMissing, isConnected, isOver) };
}
