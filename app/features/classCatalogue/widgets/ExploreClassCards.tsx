import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { DefaultText } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import { agesText, type ShownClass } from '../cardRules';
import { getTopicTitle } from '../topicTags';
import { useLanguage, useTopicTag } from '../useClassLook';
import { ClassSurface, OnCard } from './ClassSurface';
import { getDynamicHeight, getDynamicWidth, getImageHeight } from './cardSizes';
import { BookmarkView, ClassRating, ClassTitle, type OnBookmark } from './classParts';
import { ExploreCardPicture, useDateTexts } from './ExploreCardPicture';
import { TeacherRow } from './TeacherRow';
import { watchedText } from './WatchedBar';

/** The row a card stands in: it decides the card's size and what it shows. */
export type CardType =
  | 'recommend'
  | 'myList'
  | 'upcoming'
  | 'recentlyViewed'
  | 'dynamic_topics'
  | 'private'
  | 'on-demand'
  | 'enrolled'
  | 'watchAgain'
  | 'popular';

interface ExploreClassCardsProps<C extends ShownClass> {
  classObj: C;
  cardType: CardType;
  onPress: (classObj: C) => void;
  updateBookmark?: OnBookmark<C>;
  /** For enrolled classes and those to be watched again. */
  goToClassRoomClick?: (classObj: C) => void;
  rescheduleClick?: (classObj: C) => void;
  /** The watched share of an enrolled class in percent. */
  completionProgress?: number;
}

const NAME_LENGTH = 25;

/** A class in a row of classes. */
export function ExploreClassCards<C extends ShownClass>(props: ExploreClassCardsProps<C>) {
  const { classObj, cardType, onPress, updateBookmark, goToClassRoomClick } = props;
  const { teacher } = classObj;
  const isHeld = cardType === 'enrolled' || cardType === 'watchAgain';
  return (
    <ClassSurface
      classObj={classObj}
      facts={[...useDateTexts(classObj, cardType), watchedText(props.completionProgress ?? 0)]}
      onPress={() => onPress(classObj)}
      style={[styles.card, { width: getDynamicWidth(cardType), height: getDynamicHeight(cardType) }]}
    >
      <ExploreCardPicture
        classObj={classObj}
        cardType={cardType}
        height={getImageHeight(cardType)}
        progress={props.completionProgress}
        onClassRoom={() => goToClassRoomClick?.(classObj)}
        onReschedule={() => props.rescheduleClick?.(classObj)}
      />
      <OnCard style={styles.texts}>
        {cardType !== 'popular' && <TopicAndAges classObj={classObj} />}
        <ClassTitle title={classObj.title} />
        <ClassRating classObj={classObj} />
      </OnCard>
      {teacher && (
        <View style={styles.foot} pointerEvents="box-none">
          <OnCard style={styles.teacher}>
            <TeacherRow teacher={teacher} size={20} maxCharacters={NAME_LENGTH} />
          </OnCard>
          {isHeld && (
            <IconButton
              name="information-outline"
              size={25}
              color={COLORS.primary}
              label={`${strings('go_to_classroom')}: ${plainText(classObj.title)}`}
              onPress={() => goToClassRoomClick?.(classObj)}
            />
          )}
          {!isHeld && cardType !== 'popular' && updateBookmark && (
            <BookmarkView classObj={classObj} updateBookmark={updateBookmark} />
          )}
        </View>
      )}
    </ClassSurface>
  );
}

function TopicAndAges({ classObj }: { classObj: ShownClass }) {
  const language = useLanguage();
  const topic = useTopicTag(classObj.classes_topic_id);
  return (
    <View style={styles.facts}>
      <DefaultText title={getTopicTitle(language, topic)} numberOfLines={1} fontScaling={false} style={styles.topic} />
      <View style={styles.divider} />
      <DefaultText title={agesText(classObj)} numberOfLines={1} fontScaling={false} style={styles.fact} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10 },
  texts: { paddingHorizontal: 10, paddingTop: 8, gap: 4 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fact: { flexShrink: 0, color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  topic: { flexShrink: 1, color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  divider: { width: 1, height: 12, backgroundColor: COLORS.cloudyBlue },
  foot: {
    position: 'absolute',
    left: 10,
    right: 4,
    bottom: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
  },
  teacher: { flex: 1 },
});
