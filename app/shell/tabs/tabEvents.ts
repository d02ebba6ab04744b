import { DATE_FORMAT } from '../../config/constants';
import { eventsMixpanel, sendToAll } from '../../core/analytics/events';
import { formatDate } from '../../core/helpers/dates';
import { getsetPageEventDataForNavigationjs } from '../../core/store/sessionFlags';
import { appVersion } from '../../platform/device';

/** User and language are those that the home feed stored when it last opened. */
function properties() {
  const page = getsetPageEventDataForNavigationjs();
  return {
    user_id: page ? page.user_id : '',
    language: page ? page.language : '',
    app_version: appVersion,
    date: formatDate(new Date(), DATE_FORMAT),
  };
}

export const menuTabAnalytics = (event: string) => sendToAll(event, properties());
export const sendPageEvent = (event: string) => eventsMixpanel(event, properties());
