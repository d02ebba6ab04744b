import { DECREMENT_TIP_LIKE, SHARED_COUNT } from '../../config/constants';
import type { SqlStore } from '../../platform/sqlStore';
import { serverMillis } from '../serverTime';
import type { TipReply } from './records';
import { changeInParts, clearTables, IN_LIST, idList, insertRows, listOf, splitIds, succeeded } from './rows';

/** A tip as lists show it. */
export interface TipRow {
  id: number;
  name: string;
  /** Base64; empty until it has been loaded. */
  image: string;
  image_name: string;
  day: string;
  /** The date that the stored picture belongs to. */
  mdate: string;
  category_name: string;
  shared_count: number;
  liked_count: number;
  link: string;
  type: 'tips';
}

/** What the last sync stored: it asks for the changes since then. */
export interface TipsConfig {
  id: 1;
  mdate: number;
  syncCount: number;
  lang: string;
}

export const tipOperations = (store: SqlStore) => ({
  /** Deletes all tips, and what is noted about the last sync. */
  clearTipsDatabase: () => clearTables(store, 'Tips', 'TipsConfig'),

  /**
   * Stores tips without their pictures.
   *
   * @param lang for the answer of a sync: its date, count and language are noted
   * @param replaceAll replaces all stored tips, in the same transaction
   */
  insertTips: async (reply: TipReply, lang?: string, replaceAll = false): Promise<'SUCCESS' | 'FAILED'> => {
    const rows = reply.data.filter(Boolean).map((tip) => ({ ...tip, image: '', mdate: '' }));
    const insert = store.transaction(async (db) => {
      if (replaceAll) await db.run('DELETE FROM Tips');
      const failed = await insertRows(db, 'Tips', rows);
      if (lang) {
        const mdate = serverMillis(reply.lastModifiedDate);
        await insertRows(db, 'TipsConfig', [{ id: 1, mdate, syncCount: reply.count, lang }]);
      }
      return failed;
    });
    return (await insert.catch(() => rows.length + 1)) === 0 ? 'SUCCESS' : 'FAILED';
  },

  /** Stores a picture with the date that it belongs to, and returns it. Throws on an error. */
  updateTip: async (id: number, base64Image: string, mdate: string) => {
    const update = store.lateTransaction((db) =>
      db.run('UPDATE Tips SET image = ?, mdate = ? WHERE id = ?', [base64Image, mdate, id]),
    );
    if (!(await succeeded(update))) throw new Error('ERROR');
    return base64Image;
  },

  deleteTip: async (ids: number[]): Promise<true | null> => {
    const remove = store.transaction((db) => db.run(`DELETE FROM Tips WHERE id IN ${IN_LIST}`, [idList(ids)]));
    return (await succeeded(remove)) || null;
  },

  /** Counts one more share, or one like more or, with `op`, less. */
  incrementTipsAnalytics: async (kind: string, id: number, op?: string) => {
    const counter = kind === SHARED_COUNT ? 'shared_count' : 'liked_count';
    const step = kind !== SHARED_COUNT && op === DECREMENT_TIP_LIKE ? -1 : 1;
    const update = store.transaction((db) =>
      db.run(`UPDATE Tips SET ${counter} = ${counter} + ? WHERE id = ?`, [step, id]),
    );
    return (await succeeded(update)) ? 'SUCCESS' : 'ERROR';
  },

  updateTipsAnalytics: async (counts: { id: number; shared_count: number; liked_count: number }[]) => {
    const isSaved = await changeInParts(
      store,
      // only changed counters are written
      'UPDATE Tips SET shared_count = ?, liked_count = ? WHERE id = ? AND (shared_count IS NOT ? OR liked_count IS NOT ?)',
      counts.map(({ id, shared_count, liked_count }) => [shared_count, liked_count, id, shared_count, liked_count]),
    );
    return isSaved ? 'SUCCESS' : 'ERROR';
  },

  getTipsByIds: (ids: number[]) =>
    listOf<TipRow>(
      store,
      `SELECT id, name, image, image_name, day, mdate, category_name, shared_count, liked_count, link, 'tips' AS type
       FROM Tips WHERE id IN ${IN_LIST}`,
      [idList(ids)],
    ),

  /** The date of the stored picture; empty without one. */
  getTipMdate: async (id: number): Promise<string> => {
    const [tip] = await listOf<{ mdate: string }>(store, 'SELECT mdate FROM Tips WHERE id = ?', [id]);
    return tip?.mdate ?? '';
  },

  getTipsConfig: async (): Promise<TipsConfig | undefined> => {
    const [config] = await listOf<TipsConfig>(store, 'SELECT id, mdate, syncCount, lang FROM TipsConfig');
    return config;
  },

  getTipsCount: async (): Promise<{ count: number }> => {
    const [row] = await listOf<{ count: number }>(store, 'SELECT count(*) AS count FROM Tips');
    return { count: row?.count ?? 0 };
  },

  /** The stored tips that a text like "4,7" does not list. */
  getTipId: async (listed?: string): Promise<number[]> => {
    const rows = await listOf<{ id: number }>(store, `SELECT id FROM Tips WHERE id NOT IN ${IN_LIST}`, [
      idList(splitIds(listed)),
    ]);
    return rows.map(({ id }) => id);
  },
});
