import { commonProperties, eventsMixpanel, sendToAll } from '../../../core/analytics/events';
import { report } from '../../../core/analytics/report';
import type { AppThunk } from '../../../core/store/types';
import { KeyValue } from '../../../platform/keyValue';
import { deviceProperties } from '../../../platform/model';
import { updateArticleReadCount } from '../articleActions';

const OPEN_COUNT = 'article_open_Count';

const countOpening = async () => {
  const before = Number.parseInt((await KeyValue.getItem(OPEN_COUNT)) ?? '', 10) || 0;
  const articles_open_count = String(before + 1);
  await KeyValue.setItem(OPEN_COUNT, articles_open_count);
  eventsMixpanel('peopleSet', { articles_open_count });
};

/** Counts an article as read, here and at the server. */
export const reportArticle =
  (id: number): AppThunk =>
  (dispatch) => {
    dispatch(updateArticleReadCount(id));
    countOpening().catch(() => undefined);
    dispatch(report('wl_page_article', { article_id: String(id) }));
  };

const SLOW = 2000;

/** Reports an article that took long to appear, though it was stored. */
export const reportArticleLoadTime =
  (startedAt: number, readAt: number): AppThunk =>
  (_, getState) => {
    const renderTime = Date.now() - startedAt;
    const dbTime = readAt - startedAt;
    if (renderTime <= SLOW || dbTime <= 0) return;
    const { user_id, app_version, date } = commonProperties(getState());
    sendToAll('wl_article_load_time', {
      user_id,
      app_version,
      date,
      renderTime,
      dbTime,
      ...deviceProperties,
    });
  };
