import { navigate } from '../../core/navigation/service';
import type { AppThunk, RootState } from '../../core/store/types';
import { atMost } from '../../platform/inTime';
import { fetchTopicPages, getAgeTopics } from '../classCatalogue/browse';
import type { TopicPageRecord } from '../classCatalogue/records';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { type LinkData, leadingId, type Opener, type Opening } from './target';
import { hasTopics, type TopicChoice } from './topicTargets';
import { webTarget } from './webTargets';

/** The page of a topic may take this long. After that its classes are shown without it. */
const PAGE_PATIENCE = 4000;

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

/** The page of a topic, which is loaded after the list of topics. */
const pageOf =
  (id: number): AppThunk<Promise<TopicPageRecord | undefined>> =>
  async (dispatch, getState) => {
    const { topics, lmsObj } = getState().learn;
    const hasPage = lmsObj.topics?.some((topic) => topic.classes_topic_id === id && topic.page_mdate);
    if (!topics[id] && hasPage) await atMost(PAGE_PATIENCE, dispatch(fetchTopicPages(String(id))));
    return getState().learn.topics[id];
  };

/** A topic: as a link has chosen it, as a path when the link came too early for that, or by its id. */
function readChoice(data: LinkData | undefined, state: RootState): LinkData | undefined {
  const isPath = typeof data === 'string' && data.includes('/classes/');
  return isPath ? webTarget({ kind: 'web', text: data, path: data, query: '' }, state).target?.data : data;
}

const isChoice = (data: LinkData | undefined): data is TopicChoice =>
  typeof data === 'object' && data !== null && ('browseTopic' in data || 'browseByAge' in data);

/** Opens the page of a topic, else the list of its classes, else all classes. */
export const openTopic: Opener = (data, opening) => async (dispatch, getState) => {
  if (!hasTopics(getState())) {
    opening.waitInCatalogue(); // which loads them, tells what goes wrong and tries again
    if (!(await opening.comes(() => hasTopics(getState())))) return undefined;
  }
  const named = readChoice(data, getState());
  const choice = isChoice(named) ? named : undefined;
  const topicid = choice ? topicWithPage(choice, opening) : leadingId(named);
  const page = topicid && (await dispatch(pageOf(topicid)));
  const params = choice ?? pushedTopic(topicid, getState());
  if (page) return () => navigate('NewTopicsPage', { page, topicid });
  return params ? () => navigate('BrowseTopicDetails', { ...params }) : openClassesTab('ExploreClasses');
};
