import { FETCH_GET_TOPIC_TAGS } from '../../core/actionTypes';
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

export const topicTagsKind: ContentKind<TopicTagsReply> = {
  path: 'classes/tags',
  everything: { syncCount: 0, mdate: '' },
  held: ({ learn }) => ({ syncCount: learn.topicTagsSyncCount || undefined, mdate: learn.mdate || undefined }),
  count: (body) => body.count ?? 0,
  listsWithdrawn: true,
  store: insertOrUpdateTopicTags,
  optional: true,
  isBroken: ({ learn }) => learn.topicTags.length === 0,
};
