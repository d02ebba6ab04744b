import { navigate } from '../../core/navigation/service';
import type { AppThunk, RootState } from '../../core/store/types';
import { getAgeTopics } from '../classCatalogue/browse';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { leadingId, type Opening } from './target';
import type { TopicChoice } from './topicTargets';

/** The topic whose own page comes before the list of its classes. */
function topicWithPage(choice: TopicChoice, { isRunning }: Opening): number | undefined {
  if ('topic' in choice) return choice.topic.id;
  return 'topicsList' in choice && isRunning ? choice.browseTopic.classes_topic_id : undefined;
}

/** What a push message names by its id alone. */
function pushedTopic(id: number | undefined, { kids, learn }: RootState) {
  const browseTopic = learn.lmsObj.topics?.find(({ classes_topic_id }) => classes_topic_id === id);
  return browseTopic && { browseTopic, parent: 'push', topicsList: getAgeTopics(kids.kid, learn.lmsObj) };
}

/**
 * Opens the page of a topic, else the list of its classes, else all classes.
 *
 * @param data what a link has chosen, or a topic's id
 */
export const openTopic =
  (data: unknown, opening: Opening): AppThunk =>
  (dispatch, getState) => {
    const choice = typeof data === 'object' && data ? (data as TopicChoice) : undefined;
    const topicid = choice ? topicWithPage(choice, opening) : leadingId(data);
    const page = topicid && getState().learn.topics[topicid];
    const params = choice ?? pushedTopic(topicid, getState());
    if (page) navigate('NewTopicsPage', { page, topicid });
    else if (params) navigate('BrowseTopicDetails', { ...params });
    else dispatch(openClassesTab('ExploreClasses'));
  };
