import { commonProperties, eventsMixpanel, sendToAll } from '../../core/analytics/events';
import type { AppThunk } from '../../core/store/types';
import { KeyValue } from '../../platform/keyValue';

const OPENINGS = 'activity_open_Counts';

/** Reports that an activity was opened, and how many times that has happened on this device. */
export const _wl_page_activity_video =
  (activityId: number): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const count = String(Number(await KeyValue.getItem(OPENINGS)) + 1);
    await KeyValue.setItem(OPENINGS, count);
    eventsMixpanel('peopleSet', { activity_open_count: count });
    sendToAll('wl_page_activity_video', { ...commonProperties(getState()), video_id: String(activityId) });
  };

/** Reports what happens to the open activity when it belongs to the daily program. */
export const _wlDailyProgramAnalytics =
  (event: 'wl_daily_program_view' | 'wl_daily_program_play'): AppThunk =>
  (_, getState) => {
    const { id } = getState().exercises.activity;
    sendToAll(event, { ...commonProperties(getState()), content_id: id === undefined ? '' : String(id) });
  };

export const reportInfoPage = (): AppThunk => (_, getState) =>
  eventsMixpanel('wl_page_info', commonProperties(getState()));
