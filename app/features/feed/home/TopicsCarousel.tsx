/*
 * Shows a row of topic cards and opens the page of the one that is pressed. The topics and their
 * tags come from the store; an entry becomes a card only when it has both a tag and classes. A
 * press dispatches a thunk that picks one of two screens.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { CardRow } from '../../../widgets/CardRow';
import { getAgeTopics } from '../../classCatalogue/browse';
import type { TopicEntry, TopicTagRecord } from '../../classCatalogue/records';
import { BrowseByTopicCard } from '../../classCatalogue/widgets/BrowseByTopicCard';
import { ClassHeaderComponent } from '../../classCatalogue/widgets/ClassHeaderComponent';
import { EDGE } from './feedEdge';

const openTopic =
  (topic: TopicTagRecord, browseTopic: TopicEntry, topicsList: TopicEntry[]): AppThunk =>
  (dispatch, getState) => {
    dispatch(report('wl_feed_categories_carousel_click'));
    // Looked up at the press and not at the render, so a page that has come in between is used.
    const page = getState().learn.topics[topic.id];
    if (page) navigate('NewTopicsPage', { page, topicid: topic.id, parent: 'feed' });
    else navigate('BrowseTopicDetails', { topic, browseTopic, parent: 'feed', topicsList });
  };

/** The topics of the classes, those for the child's age first. */
export function TopicsCarousel() {
  const dispatch = useAppDispatch();
  const { lmsObj, topicTags } = useAppSelector((state) => state.learn);
  const kid = useAppSelector((state) => state.kids.kid);
  // Stays unfiltered, because a press hands on this whole list, including topics that get no card.
  const topics = getAgeTopics(kid, lmsObj);
  // Filters and pairs in one pass: a topic with a tag and 3 classes gives one pair, one with 0
  // classes or no tag gives an empty array, which `flatMap` drops.
  const shown = topics.flatMap((entry) => {
    const tag = topicTags.find(({ id }) => id === entry.classes_topic_id);
    return tag && entry.classes_count > 0 ? [{ entry, tag }] : [];
  });
  if (shown.length === 0) return null;
  return (
    <View>
      <ClassHeaderComponent title={strings('browse_expert_classes')} />
      <CardRow edge={EDGE} contentContainerStyle={styles.cards}>
        {shown.map(({ entry, tag }) => (
          <BrowseByTopicCard
            key={tag.id}
            topic={tag}
            browseTopic={entry}
            onPress={() => dispatch(openTopic(tag, entry, topics))}
          />
        ))}
      </CardRow>
    </View>
  );
}

const styles = StyleSheet.create({ cards: { paddingBottom: 6 } });
