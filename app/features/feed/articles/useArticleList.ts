import { useMemo, useRef } from 'react';
import { FEED_PAGE_COUNT } from '../../../config/constants';
import { articleReadTime } from '../../../core/helpers/texts';
import { useAppSelector } from '../../../core/store/hooks';
import { Database } from '../../../data/database';
import type { ArticleOutline, ArticleRow } from '../../../data/database/articles';
import { usePager } from '../../../widgets/lists/usePager';
import type { ArticleTag } from '../category';
import { fetchArticleImage } from '../missingContent';
import { BOOKMARKED } from './ageGroups';
import { getFilteredArticles } from './filter';
import { useArticleSource } from './useArticleSource';

export interface ListedArticle {
  article: Omit<ArticleRow, 'shared_count'>;
  readTime: string | null;
}

/** The articles with their pictures. One whose picture cannot be had is left out until the next time. */
async function withPictures(outlines: ArticleOutline[]): Promise<ListedArticle[]> {
  const rows = await Database.getArticleByIds(outlines.map(({ id }) => id));
  const pictures = await Promise.all(rows.map(async (row) => row.image || fetchArticleImage(row, row.mdate)));
  const byId = new Map(rows.map(({ shared_count, ...row }, at) => [row.id, { ...row, image: pictures[at] ?? '' }]));
  return outlines.flatMap(({ id, html }) => {
    const article = byId.get(id);
    return article?.image ? [{ article, readTime: articleReadTime({ title: article.title, html }) }] : [];
  });
}

/** The next page that has anything to show, so that the list never seems to end too soon. */
async function loadPage(articles: ArticleOutline[], offset: number) {
  let end = offset;
  let rows: ListedArticle[] = [];
  while (rows.length === 0 && end < articles.length) {
    rows = await withPictures(articles.slice(end, end + FEED_PAGE_COUNT));
    end += FEED_PAGE_COUNT;
  }
  return { rows, received: end - offset, more: end < articles.length };
}

const NONE: ArticleOutline[] = [];

/** The articles of an age group, page by page, narrowed by the chosen category and a tag. */
export function useArticleList(position: number, tag: ArticleTag | undefined) {
  const source = useArticleSource(position === BOOKMARKED);
  const category = useAppSelector((state) => state.category.category);
  const language = useAppSelector((state) => state.language.language);
  const articles = useMemo(
    () => (source ? getFilteredArticles(source, { position, category, tag, language }) : NONE),
    [source, position, category, tag, language],
  );
  const list = useNumberOf(articles);
  const pager = usePager({ list, pageSize: FEED_PAGE_COUNT, load: (offset) => loadPage(articles, offset) });
  return { ...pager, isEmpty: source !== undefined && pager.rows.length === 0 && !pager.hasMore };
}

/** A number that grows with each new object. */
function useNumberOf(object: object): number {
  const last = useRef({ object, number: 0 });
  if (last.current.object !== object) last.current = { object, number: last.current.number + 1 };
  return last.current.number;
}
