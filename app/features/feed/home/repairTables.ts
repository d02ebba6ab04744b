import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import { syncArticlesNow, syncTipsNow } from '../contentKinds';

const lacksColumn = (check: string) => check.includes('no such column');

/** Loads all articles and tips again when their tables cannot be used, as after a damaged file. */
export const repairTables = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().sync.syncing) return; // the first sync is about to fill them
  const [articles, tips] = await Promise.all([Database.checkArticleTable(), Database.checkTipTable()]);
  if (articles !== 'FAILED' && !lacksColumn(articles) && !lacksColumn(tips)) return;
  await Promise.all([Database.alterArticleTable(articles), Database.alterTipTable(tips)]);
  await dispatch(syncTipsNow());
  await dispatch(syncArticlesNow());
};
