import type { SqlStore } from '../../platform/sqlStore';
import { setUpSchema } from './schema';

export type TableCheck = 'SUCCESS' | 'FAILED' | string;

/** For the home feed, which loads articles and tips again when their tables cannot be used. */
export const repairOperations = (store: SqlStore) => {
  const check = async (sql: string): Promise<TableCheck> => {
    try {
      return (await store.read(sql)).length > 0 ? 'SUCCESS' : 'FAILED';
    } catch (error) {
      return String((error as Error).message);
    }
  };

  /** @param errorText a check's result; only one that names a missing column changes something */
  const complete = async (errorText: string): Promise<'SUCCESS' | 'FAILED'> => {
    if (!errorText.includes('no such column')) return 'SUCCESS';
    return store.transaction(setUpSchema).then(
      () => 'SUCCESS',
      () => 'FAILED',
    );
  };

  return {
    /** "FAILED" without any article that has a picture to load; the error's text when the table lacks a column. */
    checkArticleTable: () =>
      check(
        `SELECT tags_ids, related_article_ids, day, is_public, image_name, mdate
         FROM Articles WHERE image_name <> '' LIMIT 1`,
      ),
    /** "FAILED" without any tip whose picture has been loaded. */
    checkTipTable: () => check("SELECT mdate FROM Tips WHERE mdate <> '' LIMIT 1"),
    alterArticleTable: complete,
    alterTipTable: complete,
  };
};
