import { topicTagsMapping } from '../../config/constants';
import type { RootState } from '../../core/store/types';
import type { AgeEntry, TopicEntry, TopicTagRecord } from '../classCatalogue/records';
import { CLASSES, type OwnTarget } from './target';

/** What a link to a topic, to an age group or to several topics shows; also what the page of their classes opens with. */
export type TopicChoice =
  | { topic: TopicTagRecord; browseTopic: TopicEntry; topicSelected: number }
  | { browseByAge: AgeEntry; isBrowseByAge: true; isBrowseByAgeSplash: true }
  | { browseTopic: TopicEntry; topicsList: TopicEntry[] };

/** Whether links to topics can be understood yet. */
export const hasTopics = ({ learn }: RootState) => learn.topicTags.length > 0 && learn.lmsObj.topics !== undefined;

const chosen = (data: TopicChoice): OwnTarget => ({ page: 'redirect_topic_details', data });

/** The classes of a topic; all of them when the topic has none. */
export function topicTarget(id: number | undefined, { learn }: RootState): OwnTarget {
  const topic = learn.topicTags.find((tag) => tag.id === id);
  const browseTopic = learn.lmsObj.topics?.find(({ classes_topic_id }) => classes_topic_id === id);
  if (!topic || !browseTopic || browseTopic.classes_count === 0) return CLASSES;
  return chosen({ topic, browseTopic, topicSelected: topic.id });
}

export function namedTopicTarget(name: string, state: RootState): OwnTarget {
  const row = topicTagsMapping.find((topic) => topic.name.toUpperCase() === name.toUpperCase());
  return topicTarget(row?.id, state);
}

/** The age group that begins or ends with so many months, as links write it. */
const AGE_CODES: Record<string, string> = {
  '12': 'babies',
  '36': 'toddler',
  '60': 'preschool',
  '108': 'middle school',
  '156': 'preteens',
  '227': 'teenagers',
};

const numbersAfter = (part: string, path: string): string[] =>
  [...path.matchAll(new RegExp(`${part}(\\d+)`, 'g'))].map(([, digits = '']) => digits);

function getTopicByAge(path: string, groups: AgeEntry[]): AgeEntry | undefined {
  const types = numbersAfter('age-', path).flatMap((code) => AGE_CODES[code] ?? []);
  return types.length > 0 ? groups.find(({ type }) => types.includes(type)) : groups[0];
}

/** The topics that the path names, in its order, else all. */
function getTopicsArray(path: string, topics: TopicEntry[]): TopicEntry[] {
  const ids = new Set(numbersAfter('topic-', path).map(Number));
  if (ids.size === 0) return topics;
  return [...ids].flatMap((id) => topics.find(({ classes_topic_id }) => classes_topic_id === id) ?? []);
}

const NEEDED = ['lang-', 'age-', 'instructor-', 'type-'];

/** "/classes/browse/lang-en/age-all/instructor-0/topic-3/type-live" */
export function browseTarget(path: string, { learn }: RootState): OwnTarget | undefined {
  if (!NEEDED.every((part) => path.includes(part))) return undefined;
  const { topics = [], classes_by_age = [] } = learn.lmsObj;
  if (/age-all(\/|$)/.test(path)) {
    const topicsList = getTopicsArray(path, topics);
    return topicsList[0] ? chosen({ browseTopic: topicsList[0], topicsList }) : CLASSES;
  }
  const browseByAge = getTopicByAge(path, classes_by_age);
  return browseByAge ? chosen({ browseByAge, isBrowseByAge: true, isBrowseByAgeSplash: true }) : CLASSES;
}
