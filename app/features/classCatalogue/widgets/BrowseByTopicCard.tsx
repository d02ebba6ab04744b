import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { setBrowseTopicImages } from '../../../config/classTopics';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { TopicEntry, TopicTagRecord } from '../records';
import { getTopicTitle } from '../topicTags';
import { useLanguage } from '../useClassLook';

interface BrowseByTopicCardProps {
  topic: TopicTagRecord;
  browseTopic?: TopicEntry;
  onPress: () => void;
  /** Width and margins are the caller's; alone the card is as wide as in a row. */
  style?: StyleProp<ViewStyle>;
}

/** A topic of classes with its picture. */
export function BrowseByTopicCard({ topic, browseTopic, onPress, style }: BrowseByTopicCardProps) {
  const title = getTopicTitle(useLanguage(), topic);
  const count = browseTopic && counted(browseTopic.classes_count, 'classes');
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      <Image source={setBrowseTopicImages(topic.id)} style={styles.picture} resizeMode="contain" aria-hidden />
      <View style={styles.texts}>
        <DefaultText title={title} fontScaling={false} style={styles.title} />
        <DefaultText title={count} style={styles.count} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 285,
    height: 125,
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 2px 5px rgba(153,160,172,0.3)',
  },
  picture: {
    position: 'absolute',
    right: 0,
    width: 140,
    height: 125,
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
  },
  texts: { position: 'absolute', top: 40, left: 15, width: 130, gap: 4 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.categoryText, fontFamily: FONTS.SFUITextSemiBold },
  count: { color: COLORS.gray_text_color, fontSize: FONTSIZE.fontSize10 },
});
