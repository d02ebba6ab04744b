import { useMemo } from 'react';
import type { Language } from '../../config/strings';
import { useAppSelector } from '../../core/store/hooks';
import type { ClassFields } from '../../data/database/records';
import { isInCatalogue } from './catalogueEntries';
import type { TopicTagRecord } from './records';

export const useLanguage = (): Language => useAppSelector((state) => state.language.language);

/** The language of a class. A link also opens those of the other one, which the app's catalogue does not hold: not known. */
export function useClassLanguage({ id, classes_topic_id }: ClassFields): Language | undefined {
  const language = useLanguage();
  const lmsObj = useAppSelector(({ learn }) => learn.lmsObj);
  const isOfApp = useMemo(() => isInCatalogue(lmsObj, { id, classes_topic_id }), [lmsObj, id, classes_topic_id]);
  return isOfApp ? language : undefined;
}

export const useIsBookmarked = (classId: number): boolean =>
  useAppSelector(({ learn }) => learn.classesBookmarks.some((bookmark) => bookmark.class_id === classId));

export const useTopicTag = (topicId: number): TopicTagRecord | undefined =>
  useAppSelector(({ learn }) => learn.topicTags.find((tag) => tag.id === topicId));
