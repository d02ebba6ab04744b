import type { AppThunk } from '../../core/store/types';
import type { ClassFields } from '../../data/database/records';
import { idsIn } from '../classCatalogue/catalogueEntries';
import { loadClasses } from '../classCatalogue/loadClasses';
import type { JoinedClass, TopicEntry } from '../classCatalogue/records';

type TopicClass = Pick<ClassFields, 'id' | 'classes_topic_id'>;

/** The other classes of a class's topic. */
export function relatedIds({ id, classes_topic_id }: TopicClass, topics: TopicEntry[] = []): number[] {
  const topic = topics.find((entry) => entry.classes_topic_id === classes_topic_id);
  return idsIn(topic?.classes_ids).filter((other) => other !== id);
}

export const fetchRelatedClasses =
  (shown: TopicClass): AppThunk<Promise<JoinedClass[]>> =>
  (dispatch, getState) =>
    dispatch(loadClasses(relatedIds(shown, getState().learn.lmsObj.topics)));
