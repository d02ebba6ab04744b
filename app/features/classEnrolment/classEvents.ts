import { ON_DEMAND } from '../../config/constants';
import { commonProperties, eventsAppsFlyer, eventsFaceBook, sendToAll } from '../../core/analytics/events';
import { report } from '../../core/analytics/report';
import type { AppThunk } from '../../core/store/types';
import type { ClassFields } from '../../data/database/records';
import { getTopicTitle } from '../classCatalogue/topicTags';

const SIMPLE = 'simple cta';

/** Which text the enrolment button is tried out with; it changes nothing but the events' names. */
const buttonEvent =
  (what: 'view' | 'click'): AppThunk<string> =>
  (_, getState) => {
    const variant = getState().user.remoteConfigValues.stickyButtonConfigVariable.toLowerCase() || SIMPLE;
    return `wl_class_details_${variant === SIMPLE ? 'CTA' : 'TxtCTA'}_${what}`;
  };

export const reportButtonClick = (): AppThunk => (dispatch) => dispatch(report(dispatch(buttonEvent('click'))));

/** A class's page has been opened. */
export const reportClassView =
  ({ id, title, type, classes_topic_id }: ClassFields): AppThunk =>
  (dispatch, getState) => {
    const { learn, language, user } = getState();
    const common = commonProperties(getState());
    if (type === ON_DEMAND && user.remoteConfigValues.stickyButtonConfigVariable) {
      sendToAll(dispatch(buttonEvent('view')), common);
    }
    const topic = getTopicTitle(
      language.language,
      learn.topicTags.find((tag) => tag.id === classes_topic_id),
    );
    sendToAll('wl_classes_viewclass', { ...common, class_id: id, topic, name: title, type: 'Classes' });
    const content = { content_category: topic, content_name: title, type: 'Classes', ...common };
    eventsFaceBook('fb_mobile_content_view', { content_ids: id, content_type: 'product_group', ...content });
    eventsAppsFlyer('af_content_view', { af_content_id: id, af_content_type: 'product_group', ...content });
  };
