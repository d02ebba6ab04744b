import type { Language } from '../../config/strings';
import { useAppSelector } from '../../core/store/hooks';
import type { TopicTagRecord } from './records';

export const useLanguage = (): Language => useAppSelector((state) => state.language.language);

export const useIsBookmarked = (classId: number): boolean =>
  useAppSelector(({ learn }) => learn.classesBookmarks.some((bookmark) => bookmark.class_id === classId));

export const useTopicTag = (topicId: number): TopicTagRecord | undefined =>
  useAppSelector(({ learn }) => learn.topicTags.find((tag) => tag.id === topicId));
