import { FETCH_GET_TOPIC_TAGS } from '../../core/actionTypes';
import type { AppThunk } from '../../core/store/types';
import type { ContentKind } from '../../data/sync/contentKind';
import { type Extent, mergeWithdrawing, type WithdrawingReply, withdrawingReply } from '../../data/sync/delta';
import { clearTopicTags } from './learnActions';
import { type TopicTagRecord, topicTagRecord } from './records';

type TopicTagsReply = WithdrawingReply<TopicTagRecord>;

export const insertOrUpdateTopicTags =
  (reply: TopicTagsReply, extent: Extent): AppThunk =>
  (dispatch, getState) => {
    const merged = mergeWithdrawing(getState().learn.topicTags, reply, extent);
    const { records: topicTags, count: topicTagsSyncCount, mdate } = merged;
    dispatch({ type: FETCH_GET_TOPIC_TAGS, topicTags, topicTagsSyncCount, mdate });
  };

export const topicTagsKind: ContentKind<TopicTagsReply> = {
  path: 'classes/tags',
  reads: withdrawingReply(topicTagRecord),
  shownBy: { routes: ['My Feed', 'Learn'], otherwise: 'next' },
  everything: { syncCount: 0, mdate: '' },
  held: ({ learn }) => ({ syncCount: learn.topicTagsSyncCount || undefined, mdate: learn.mdate || undefined }),
  count: (body) => body.count ?? 0,
  listsWithdrawn: true,
  store: insertOrUpdateTopicTags,
  forget: clearTopicTags,
  optional: true,
  isBroken: ({ learn }) => learn.topicTags.length === 0,
};
