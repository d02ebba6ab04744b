import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { setBrowseTopicImages } from '../../../config/classTopics';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { getAgeTopics } from '../../classes/browse';
import type { TopicEntry, TopicTagRecord } from '../../classes/records';
import { getTopicTitle } from '../../classes/topicTags';

const openTopic =
  (topic: TopicTagRecord, browseTopic: TopicEntry, topicsList: TopicEntry[]): AppThunk =>
  (_, getState) => {
    sendToAll('wl_feed_categories_carousel_click', commonProperties(getState()));
    const page = getState().learn.topics[topic.id];
    if (page) navigate('NewTopicsPage', { page, topicid: topic.id, parent: 'feed' });
    else navigate('BrowseTopicDetails', { topic, browseTopic, parent: 'feed', topicsList });
  };

/** The topics of the classes, those for the child's age first. */
export function TopicsCarousel() {
  const dispatch = useAppDispatch();
  const { lmsObj, topicTags } = useAppSelector((state) => state.learn);
  const kid = useAppSelector((state) => state.kids.kid);
  const language = useAppSelector((state) => state.language.language);
  const topics = getAgeTopics(kid, lmsObj);
  const shown = topics.flatMap((entry) => {
    const tag = topicTags.find(({ id }) => id === entry.classes_topic_id);
    return tag && entry.classes_count > 0 ? [{ entry, tag }] : [];
  });
  if (shown.length === 0) return null;
  return (
    <View>
      <DefaultText role="heading" title={strings('browse_expert_classes')} style={styles.heading} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {shown.map(({ entry, tag }) => (
          <Card key={tag.id} style={styles.card}>
            <Touchable style={styles.touch} onPress={() => dispatch(openTopic(tag, entry, topics))}>
              <View style={styles.texts}>
                <DefaultText title={getTopicTitle(language, tag)} fontScaling={false} style={styles.title} />
                <DefaultText
                  title={`${entry.classes_count} ${strings(entry.classes_count < 2 ? 'class' : 'classes')}`}
                  style={styles.count}
                />
              </View>
              <Image source={setBrowseTopicImages(tag.id)} style={styles.picture} resizeMode="cover" aria-hidden />
            </Touchable>
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    paddingVertical: 10,
    color: COLORS.primary,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.subTitleSize,
  },
  row: { gap: 10, paddingBottom: 6 },
  card: { width: 285, height: 125, padding: 0, borderRadius: 8, overflow: 'hidden' },
  touch: { flex: 1, flexDirection: 'row' },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: 15, gap: 6 },
  title: { color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSizeHeading },
  count: { color: COLORS.gray_text_color, fontSize: FONTSIZE.tabLabel },
  picture: { width: 130, height: 125 },
});
