import { navigate, notePlace, routeInFront } from '../../core/navigation/service';
import type { AppThunk, RootState } from '../../core/store/types';
import { atMost } from '../../platform/inTime';
import { fetchTopicPages, getAgeTopics } from '../classCatalogue/browse';
import type { TopicPageRecord } from '../classCatalogue/records';
import { openClassesTab } from '../classEnrolment/openClassesTab';
import { leadingId, type Opening } from './target';
import { hasTopics, type TopicChoice } from './topicTargets';
import { webTarget } from './webTargets';

/** Nobody who has read on for so long is led away by a link. */
const PATIENCE = 30_000;
/** So long the page of a topic may take; its classes are shown without it. */
const PAGE_PATIENCE = 4000;

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Waits for the topics in the classes' tab, which loads them, tells what goes wrong and tries again.
 *
 * @returns whether they have come, and the user is still there
 */
const topicsCome =
  ({ isWanted }: Opening): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(openClassesTab('ExploreClasses'));
    const places = [routeInFront(), 'ExploreClasses']; // the tab, and its page once that has been drawn
    const isWaiting = () => isWanted() && places.includes(routeInFront());
    for (const end = Date.now() + PATIENCE; isWaiting() && Date.now() < end; await pause(200))
      if (hasTopics(getState())) return true;
    return false;
  };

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

/** What stands for a topic: what a link has chosen, its path when it came too early for that, or a topic's id. */
function readChoice(data: unknown, state: RootState): unknown {
  const isPath = typeof data === 'string' && data.includes('/classes/');
  return isPath ? webTarget({ kind: 'web', text: data, path: data, query: '' }, state).target?.data : data;
}

/** Opens the page of a topic, else the list of its classes, else all classes. */
export const openTopic =
  (data: unknown, opening: Opening): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!hasTopics(getState()) && !(await dispatch(topicsCome(opening)))) return;
    const named = readChoice(data, getState());
    const choice = typeof named === 'object' && named ? (named as TopicChoice) : undefined;
    const topicid = choice ? topicWithPage(choice, opening) : leadingId(named);
    const isStillHere = notePlace();
    const page = topicid && (await dispatch(pageOf(topicid)));
    if (!opening.isWanted() || !isStillHere()) return;
    const params = choice ?? pushedTopic(topicid, getState());
    if (page) navigate('NewTopicsPage', { page, topicid });
    else if (params) navigate('BrowseTopicDetails', { ...params });
    else dispatch(openClassesTab('ExploreClasses'));
  };
