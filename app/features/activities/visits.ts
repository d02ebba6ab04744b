import { DATE_FORMAT, TYPE_ACTIVITY_COMPLETED, TYPE_VIDEO } from '../../config/constants';
import { commonProperties, eventsMixpanel, sendToAll } from '../../core/analytics/events';
import { formatDate, today } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { KeyValue } from '../../platform/keyValue';

export type VisitKind = typeof TYPE_ACTIVITY_COMPLETED | typeof TYPE_VIDEO;

const firstDateKey = (contentId: number, kind: VisitKind) => `${contentId}_${kind}_date`;

/** One count after the other: two at once would both start from the same total. */
let counting: Promise<unknown> = Promise.resolve();

/**
 * Counts an activity that was played or done, at most once a day, and gives the device's total of that kind. The
 * activity's own entry holds the total as it stood then; only its presence counts.
 */
export function _wl_visit(contentId: number, kind: VisitKind): Promise<number> {
  const count = async () => {
    const content = `${contentId}_${kind}`;
    const totalKey = `${kind}_totalCount`;
    const dayKey = `${content}_countIncreaseDate`;
    const [known, stored, lastDay] = await Promise.all([content, totalKey, dayKey].map(KeyValue.getItem));
    const isFirst = !known || !stored;
    const total = Number(stored ?? 0) + (isFirst || lastDay !== today() ? 1 : 0);
    await KeyValue.setMany({
      [totalKey]: String(total),
      [content]: String(total),
      [dayKey]: today(),
      ...(isFirst ? { [firstDateKey(contentId, kind)]: formatDate(Date.now(), DATE_FORMAT) } : {}),
    });
    return total;
  };
  const counted = counting.then(count);
  counting = counted.catch(() => undefined);
  return counted;
}

const REPORTS = {
  [TYPE_ACTIVITY_COMPLETED]: { event: 'wl_coreaction', prefix: 'coreaction' },
  [TYPE_VIDEO]: { event: 'wl_proxy_coreaction', prefix: 'play' },
};

/**
 * Counts an activity and reports it.
 *
 * @param forKid the activity's screen offers its marks for the selected child
 */
export const reportVisit =
  (activityId: number, kind: VisitKind, forKid: boolean): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const count = await _wl_visit(activityId, kind);
    const common = commonProperties(getState());
    const first = (await KeyValue.getItem(firstDateKey(activityId, kind))) ?? common.date;
    const { event, prefix } = REPORTS[kind];
    const counted = {
      [`${prefix}_count`]: String(count),
      [`${prefix}_first_date`]: first,
      [`${prefix}_last_date`]: common.date,
    };
    eventsMixpanel('peopleSet', counted);
    const kids = getState().kids.kids.length;
    sendToAll(event, {
      ...common,
      content_id: String(activityId),
      kids_count: kids > 0 ? String(kids) : '',
      source: forKid ? 'kidpage' : 'general',
      ...counted,
    });
  };
