import type { AppThunk } from '../../core/store/types';
import type { Reader } from '../../data/answers/readers';
import { Database } from '../../data/database';
import {
  type ArticleRecord,
  articleRecord,
  type ContentReply,
  contentReply,
  type TipRecord,
  tipRecord,
} from '../../data/database/records';
import { ANY, contentPicture, downloadShown } from '../../data/download';
import { Http } from '../../data/http';
import { withAnyToken } from '../../data/publicToken';

export interface Records {
  articles: ArticleRecord;
  tips: TipRecord;
}

const READERS: { [K in keyof Records]: Reader<ContentReply<Records[K]>> } = {
  articles: contentReply(articleRecord),
  tips: contentReply(tipRecord),
};

/** Fetches the articles or tips that are not among those found. Nothing when none is missing or none came. */
export const fetchMissing =
  <K extends keyof Records>(
    path: K,
    ids: number[],
    found: { id: number }[],
  ): AppThunk<Promise<ContentReply<Records[K]> | undefined>> =>
  async (dispatch, getState) => {
    const known = new Set(found.map(({ id }) => id));
    const missing = ids.filter((id) => !known.has(id));
    if (missing.length === 0) return undefined;
    const query = { lang: getState().language.language, ids: missing.join(',') };
    const reads = READERS[path];
    const reply = await dispatch(withAnyToken((token) => Http.get(path, query, { token, reads })));
    return reply.ok && reply.data.data.length > 0 ? reply.data : undefined;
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
