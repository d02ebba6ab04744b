import { SHARED_COUNT } from '../../config/constants';
import { dayjs } from '../../core/helpers/dates';
import type { SqlStore } from '../../platform/sqlStore';
import { contentPicture, downloadBase64 } from '../download';
import { inParallel } from '../inParallel';
import type { ArticleRecord, ArticleReply } from './records';
import { changeInParts, clearTables, IN_LIST, idList, insertRows, listOf, splitIds, succeeded } from './rows';

/** An article as lists show it. */
export interface ArticleRow {
  id: number;
  title: string;
  html: string;
  /** Base64; empty until it has been loaded. */
  image: string;
  category: string;
  image_name: string;
  tags_ids: string;
  age_start: number;
  age_end: number;
  /** The date that the stored picture belongs to. */
  mdate: string;
  view_count: number;
  shared_count: number;
  type: 'articles';
}

export type ArticleText = Pick<ArticleRecord, 'id' | 'title' | 'html' | 'category'> & {
  image: string;
  image_name: string;
};
export type StoredArticle = ArticleText & Pick<ArticleRecord, 'related_article_ids' | 'view_count' | 'shared_count'>;
export type ArticleOfContent = ArticleText &
  Pick<ArticleRecord, 'content_ids' | 'view_count' | 'shared_count'> & { position: number };
/** The server gives the path of a picture. A stored article holds the picture itself, which is loaded later. */
export const articleRow = (article: ArticleRecord) => ({ ...article, image_name: article.image, image: '' });

/** What lists are filtered by. */
export type ArticleOutline = Pick<ArticleRecord, 'id' | 'age_start' | 'age_end' | 'category' | 'tags_ids'>;

const OUTLINE = 'id, age_start, age_end, category, tags_ids';

/** Neither the picture host nor a phone copes well with a hundred requests at once. */
const DOWNLOADS_AT_ONCE = 6;

/** Calls wait for each other, else two would load the same pictures. */
function inTurn<A extends unknown[]>(run: (...args: A) => Promise<void>) {
  let last = Promise.resolve();
  return (...args: A): Promise<void> => {
    last = last.catch(() => undefined).then(() => run(...args));
    return last;
  };
}

/** The places that an article takes among the articles of an activity. */
function positionsOf(contentIds: string, activityId: number): number[] {
  try {
    const entries = JSON.parse(contentIds) as Record<string, number>[];
    return entries.flatMap((entry) => {
      const [pair, ...more] = Object.entries(entry);
      return pair && more.length === 0 && pair[0] === String(activityId) ? [Number(pair[1])] : [];
    });
  } catch {
    return [];
  }
}

export const articleOperations = (store: SqlStore) => {
  /** The stored articles with a picture that belong to an activity, with their places; no texts, no pictures. */
  const placesOfContent = async (activityId: number) => {
    const rows = await listOf<{ id: number; content_ids: string }>(
      store,
      "SELECT id, content_ids FROM Articles WHERE content_ids <> '' AND image <> '' AND is_public = 1 ORDER BY title",
    );
    return rows.flatMap(({ id, content_ids }) =>
      positionsOf(content_ids, activityId).map((position) => ({ id, position })),
    );
  };

  const updateArticle = async (id: number, base64Image: string, mdate: string) => {
    const update = store.lateTransaction((db) =>
      db.run('UPDATE Articles SET image = ?, mdate = ? WHERE id = ?', [base64Image, mdate, id]),
    );
    if (!(await succeeded(update))) throw new Error('ERROR');
    return base64Image;
  };

  return {
    /** Deletes all articles, and what is noted about the last insert. */
    clearDatabase: () => clearTables(store, 'Articles', 'ArticleConfig'),

    /**
     * Stores articles without their pictures.
     *
     * @param replaceAll replaces all stored articles, in the same transaction
     */
    insertArticles: async (reply: ArticleReply, replaceAll = false): Promise<'SUCCESS' | 'insert articles error'> => {
      const rows = reply.data.filter(Boolean).map((article) => ({ ...articleRow(article), mdate: '' }));
      const insert = store.transaction(async (db) => {
        if (replaceAll) await db.run('DELETE FROM Articles');
        const failed = await insertRows(db, 'Articles', rows);
        const mdate = dayjs(reply.lastModifiedDate).valueOf();
        await insertRows(db, 'ArticleConfig', [{ id: 1, mdate, syncCount: reply.count }]);
        return failed;
      });
      const failed = await insert.catch(() => rows.length + 1);
      return failed === 0 ? 'SUCCESS' : 'insert articles error';
    },

    /**
     * Loads the pictures of new articles, and those that could not be loaded earlier. After "forceSync" the pictures
     * count as outdated, and are loaded again when they are next shown.
     */
    updateArticleImages: inTurn(async (reply: Pick<ArticleReply, 'data'>, mode?: string) => {
      const come = new Set(reply.data.map(({ id }) => id));
      const bare = await listOf<{ id: number; image: string; mdate: string }>(
        store,
        "SELECT id, image_name AS image, '' AS mdate FROM Articles WHERE image = ''",
      );
      const missing = bare.filter(({ id }) => !come.has(id));
      await inParallel(DOWNLOADS_AT_ONCE, [...reply.data, ...missing], async ({ id, image, mdate }) => {
        const stamp = mode === 'forceSync' ? '' : mdate;
        const picture = await downloadBase64(contentPicture(image), stamp);
        if (picture) await updateArticle(id, picture, stamp).catch(() => undefined);
      });
    }),

    /** Stores a picture with the date that it belongs to, and returns it. Throws on an error. */
    updateArticle,

    /** Counts one more share; with any other kind, one more view. */
    incrementArticlesAnalytics: async (kind: string, id: number) => {
      const counter = kind === SHARED_COUNT ? 'shared_count' : 'view_count';
      const update = store.transaction((db) =>
        db.run(`UPDATE Articles SET ${counter} = ${counter} + 1 WHERE id = ?`, [id]),
      );
      return (await succeeded(update)) ? 'SUCCESS' : 'ERROR';
    },

    updateArticlesAnalytics: async (counts: { id: number; view_count: number; shared_count: number }[]) => {
      const isSaved = await changeInParts(
        store,
        // only changed counters are written
        'UPDATE Articles SET view_count = ?, shared_count = ? WHERE id = ? AND (view_count IS NOT ? OR shared_count IS NOT ?)',
        counts.map(({ id, view_count, shared_count }) => [view_count, shared_count, id, view_count, shared_count]),
      );
      return isSaved ? 'SUCCESS' : 'ERROR';
    },

    getArticlesCount: async (): Promise<number> => {
      const [row] = await listOf<{ count: number }>(store, 'SELECT count(*) AS count FROM Articles');
      return row?.count ?? 0;
    },

    getArticleByIds: (ids: number[]) =>
      listOf<ArticleRow>(
        store,
        `SELECT id, title, html, image, category, image_name, tags_ids, age_start, age_end, mdate, view_count, shared_count,
           'articles' AS type
         FROM Articles WHERE id IN ${IN_LIST} ORDER BY title`,
        [idList(ids)],
      ),

    /** @param id from a link it may be any text */
    getArticleDetails: async (id: number | string): Promise<StoredArticle | undefined> => {
      const [article] = await listOf<StoredArticle>(
        store,
        `SELECT id, title, html, category, related_article_ids, image, image_name, view_count, shared_count
         FROM Articles WHERE id = ?`,
        [id],
      );
      return article;
    },

    /** @param ids a text like "3,8" */
    getRelatedArticles: (ids: string) =>
      listOf<ArticleText & Pick<ArticleRecord, 'related_article_ids'>>(
        store,
        `SELECT id, title, html, image, category, related_article_ids, image_name
         FROM Articles WHERE id IN ${IN_LIST} AND is_public = 1 ORDER BY title`,
        [idList(splitIds(ids))],
      ),

    /** All published articles. */
    getAllArticles: () =>
      listOf<ArticleOutline>(store, `SELECT ${OUTLINE} FROM Articles WHERE is_public = 1 ORDER BY title`),

    /** These articles, published or not. */
    getArticleOutlines: (ids: number[]) =>
      listOf<ArticleOutline>(
        store,
        // `CAST` makes SQLite use the index. Without it it would read every row, each with its picture
        `SELECT ${OUTLINE} FROM Articles WHERE CAST(id AS INTEGER) IN ${IN_LIST} ORDER BY title`,
        [idList(ids)],
      ),

    /** The articles of an activity in the order that they give. */
    getArticlesForContent: async (activityId: number): Promise<ArticleOfContent[]> => {
      const places = await placesOfContent(activityId);
      const rows = await listOf<Omit<ArticleOfContent, 'position'>>(
        store,
        `SELECT id, title, html, image, category, content_ids, image_name, view_count, shared_count
         FROM Articles WHERE id IN ${IN_LIST}`,
        [idList(places.map(({ id }) => id))],
      );
      const byId = new Map(rows.map((row) => [row.id, row]));
      return places
        .flatMap(({ id, position }) => {
          const row = byId.get(id);
          return row ? [{ ...row, position }] : [];
        })
        .sort((a, b) => a.position - b.position);
    },

    /** Above 0 when an activity has articles. */
    getArticlesForContentCount: async (activityId: number) => (await placesOfContent(activityId)).length,

    /** The date of the stored picture; empty without one. */
    getArticleMdate: async (id: number): Promise<string> => {
      const [article] = await listOf<{ mdate: string }>(store, 'SELECT mdate FROM Articles WHERE id = ?', [id]);
      return article?.mdate ?? '';
    },
  };
};
