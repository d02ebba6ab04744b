import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ContentReply } from '../../data/database/records';
import { ANY, contentPicture, downloadShown } from '../../data/download';
import { Http } from '../../data/http';
import { withAnyToken } from '../../data/publicToken';

/** Fetches the articles or tips that are not among those found. Nothing when none is missing or none came. */
export const fetchMissing =
  <R>(
    path: 'articles' | 'tips',
    ids: number[],
    found: { id: number }[],
  ): AppThunk<Promise<ContentReply<R> | undefined>> =>
  async (dispatch, getState) => {
    const known = new Set(found.map(({ id }) => Number(id)));
    const missing = ids.filter((id) => !known.has(Number(id)));
    if (missing.length === 0) return undefined;
    const query = { lang: getState().language.language, ids: missing.join(',') };
    const reply = await dispatch(withAnyToken((token) => Http.get<ContentReply<R>>(path, query, { token })));
    return reply.ok && reply.data.data?.length > 0 ? reply.data : undefined;
  };

/**
 * Loads the picture of an article or a tip and keeps it with the stored record. The empty text when it cannot be had.
 *
 * @param mdate the date that the picture belongs to, where it is known
 */
export async function fetchImage(
  { id, image_name }: { id: number; image_name: string },
  store: (id: number, base64: string, mdate: string) => Promise<unknown>,
  mdate = '',
): Promise<string> {
  const picture = await downloadShown(contentPicture(image_name), mdate || ANY);
  if (picture) store(id, picture, mdate).catch(() => undefined); // nobody waits: the database may be busy with a sync
  return picture;
}

export const fetchArticleImage = (article: { id: number; image_name: string }, mdate?: string) =>
  fetchImage(article, Database.updateArticle, mdate);

/** The articles with their pictures. One whose picture cannot be had is left out until the next time. */
export async function withPictures<A extends { id: number; image: string; image_name: string; mdate?: string }>(
  articles: A[],
): Promise<A[]> {
  const pictures = await Promise.all(
    articles.map((article) => article.image || fetchArticleImage(article, article.mdate)),
  );
  return articles.flatMap((article, at) => (pictures[at] ? [{ ...article, image: pictures[at] }] : []));
}
