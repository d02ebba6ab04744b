import { commonProperties, eventsMixpanel, sendToAll } from '../../core/analytics/events';
import { report } from '../../core/analytics/report';
import { sessionOf } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { KeyValue } from '../../platform/keyValue';
import { deviceProperties } from '../../platform/model';

const OPENINGS = 'activity_open_Counts';

/** Reports that an activity was opened, and how many times that has happened on this device. */
export const _wl_page_activity_video =
  (activityId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const count = String(Number(await KeyValue.getItem(OPENINGS)) + 1);
    await KeyValue.setItem(OPENINGS, count);
    eventsMixpanel('peopleSet', { activity_open_count: count });
    dispatch(report('wl_page_activity_video', { video_id: String(activityId) }));
  };

/** Reports what happens to the open activity when it belongs to the daily program. */
export const _wlDailyProgramAnalytics =
  (event: 'wl_daily_program_view' | 'wl_daily_program_play'): AppThunk =>
  (dispatch, getState) => {
    const { id } = getState().exercises.activity;
    dispatch(report(event, { content_id: id === undefined ? '' : String(id) }));
  };

/** An opening that takes longer is reported. */
const SLOW_OPENING = 2000;

export const reportActivityLoadTime =
  (renderTime: number): AppThunk =>
  (_, getState) => {
    if (renderTime <= SLOW_OPENING) return;
    const { app_version, date } = commonProperties(getState());
    const user_id = sessionOf(getState())?.userId ?? '';
    sendToAll('wl_activity_load_time', { user_id, app_version, date, renderTime, ...deviceProperties });
  };
