import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassFields } from '../../data/database/records';
import { idsIn } from '../classCatalogue/explore';
import { joinClasses, teacherIdsOf } from '../classCatalogue/joinClasses';
import { fetchClassMissingIds, fetchTeacherMissingIds } from '../classCatalogue/missingRecords';
import type { JoinedClass, TopicEntry } from '../classCatalogue/records';

type TopicClass = Pick<ClassFields, 'id' | 'classes_topic_id'>;

/** The other classes of a class's topic. */
export function relatedIds({ id, classes_topic_id }: TopicClass, topics: TopicEntry[] = []): number[] {
  const topic = topics.find((entry) => Number(entry.classes_topic_id) === Number(classes_topic_id));
  return idsIn(topic?.classes_ids).filter((other) => other !== Number(id));
}

/** Loads the other classes of a class's topic, fetching only those that the app lacks. */
export const fetchRelatedClasses =
  (shown: TopicClass): AppThunk<Promise<JoinedClass[]>> =>
  async (_, getState) => {
    const { learn, language } = getState();
    const ids = relatedIds(shown, learn.lmsObj.topics);
    if (ids.length === 0) return [];
    const { token } = signedIn(getState());
    await fetchClassMissingIds(ids, await Database.getClassByIds(ids), token);
    const rows = await Database.getClassesInfoByIds(ids);
    const teacherIds = teacherIdsOf(rows);
    await fetchTeacherMissingIds(teacherIds, await Database.getTeachersByIds(teacherIds), token);
    return joinClasses(rows, { topicTags: learn.topicTags, language: language.language });
  };
