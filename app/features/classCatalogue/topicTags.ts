import type { Language } from '../../config/strings';
import { CLEAR_TOPIC_TAG, FETCH_GET_TOPIC_TAGS } from '../../core/actionTypes';
import { reuse } from '../../core/helpers/references';
import type { AppThunk } from '../../core/store/types';
import type { ContentKind } from '../../data/sync/contentKind';
import { mergeById } from '../../data/sync/delta';
import type { TopicTagRecord } from './records';

export interface TopicTagsReply {
  data?: TopicTagRecord[];
  count?: number;
  lastModifiedDate?: string;
  mdate?: string;
  isDeleted?: boolean;
  /** The whole list, once a tag has been withdrawn. */
  deletedResponse?: TopicTagRecord[];
}

const tagsFetched = (topicTags: TopicTagRecord[], topicTagsSyncCount?: number, mdate?: string) =>
  ({ type: FETCH_GET_TOPIC_TAGS, topicTags, topicTagsSyncCount, mdate }) as const;

/** Lays an answer over the stored list. */
export const insertOrUpdateTopicTags =
  ({ data, count = 0, lastModifiedDate, mdate, isDeleted, deletedResponse }: TopicTagsReply): AppThunk =>
  (dispatch, getState) => {
    const stored = getState().learn.topicTags;
    // without count and date: the next sync asks for all tags
    if (isDeleted && deletedResponse?.length) dispatch(tagsFetched(reuse(stored, deletedResponse)));
    else if (data?.length === 0) dispatch(tagsFetched(stored, count, mdate));
    else if (data) dispatch(tagsFetched(mergeById(stored, data), count, lastModifiedDate));
  };

export const topicTags: ContentKind<TopicTagsReply> = {
  path: 'classes/tags',
  everything: { syncCount: 0, mdate: '' },
  held: ({ learn }) => ({ syncCount: learn.topicTagsSyncCount || undefined, mdate: learn.mdate || undefined }),
  count: (body) => body.count ?? 0,
  listsWithdrawn: true,
  store: insertOrUpdateTopicTags,
  optional: true,
  isBroken: ({ learn }) => learn.topicTags.length === 0,
};

export const clearTopicTags = () => ({ type: CLEAR_TOPIC_TAG }) as const;

/** The tag's name in a language; there is no other language to fall back to. */
export function getTopicTitle(language: Language, tag: Partial<TopicTagRecord> | undefined): string {
  return (language === 'es' ? tag?.category_name_es : tag?.category_name_en) || '';
}

/** The same in capitals. */
export const getTopic = (tag: Partial<TopicTagRecord> | undefined, language: Language): string =>
  getTopicTitle(language, tag).toUpperCase();

/** The name on a small tile: one like "Feeding & Nutrition" takes two lines. */
export function getTopicTileTitle(language: Language, tag: Partial<TopicTagRecord>): string {
  const title = getTopicTitle(language, tag);
  return title.includes('&') ? title.replace(/\s+/, '\n') : title;
}
