import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { isTablet } from '../../../platform/device';
import { DefaultText, Line } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import { agesText, getFrequencyLabel, type ShownClass, startDay, typeLabel } from '../cardRules';
import { getTopic } from '../topicTags';
import { useIsBookmarked, useLanguage, useTopicTag } from '../useClassLook';
import { ClassSurface, OnCard } from './ClassSurface';
import { ClassPicture, ClassRating, ClassTitle, type OnBookmark } from './classParts';
import { RecommendDateLabel } from './dateLabels';
import { TeacherRow } from './TeacherRow';

interface RecommendedClassCardProps<C extends ShownClass> {
  classObj: C;
  onPress: (classObj: C) => void;
  updateBookmark: OnBookmark<C>;
  style?: StyleProp<ViewStyle>;
}

/** A class on its instructor's profile. */
export function RecommendedClassCard<C extends ShownClass>(props: RecommendedClassCardProps<C>) {
  const { classObj, onPress, updateBookmark, style } = props;
  const language = useLanguage();
  const topic = useTopicTag(classObj.classes_topic_id);
  const isBookmarked = useIsBookmarked(classObj.id);
  const title = plainText(classObj.title);
  return (
    <ClassSurface
      classObj={classObj}
      facts={[startDay(classObj, language), getFrequencyLabel(classObj)]}
      onPress={() => onPress(classObj)}
      style={[styles.card, style]}
    >
      <OnCard style={styles.picture}>
        <ClassPicture classObj={classObj} />
        <View style={styles.date}>
          {classObj.type !== ON_DEMAND && <RecommendDateLabel dateValue={classObj.utc_date_time} column />}
        </View>
      </OnCard>
      <View style={styles.head} pointerEvents="box-none">
        <OnCard style={styles.topic}>
          <DefaultText
            title={getTopic(topic, language)}
            numberOfLines={1}
            fontScaling={false}
            style={styles.topicText}
          />
        </OnCard>
        <IconButton
          name={isBookmarked ? 'bookmark' : 'bookmark-outline'}
          size={22}
          color={COLORS.primary}
          label={`${strings('my_list')}: ${title}`}
          aria-pressed={isBookmarked}
          onPress={() => updateBookmark(isBookmarked ? 0 : 1, classObj)}
        />
      </View>
      <OnCard style={styles.texts}>
        <ClassTitle title={classObj.title} />
        <ClassRating classObj={classObj} inWords />
      </OnCard>
      <OnCard style={styles.foot}>
        <View style={styles.chips}>
          {[agesText(classObj), getFrequencyLabel(classObj), typeLabel(classObj.type)].map((text) => (
            <DefaultText key={text} title={text} fontScaling={false} style={styles.chip} />
          ))}
        </View>
        {classObj.teacher && (
          <>
            <Line />
            <TeacherRow teacher={classObj.teacher} size={20} />
          </>
        )}
      </OnCard>
    </ClassSurface>
  );
}

const styles = StyleSheet.create({
  card: { width: 250, height: isTablet ? 360 : 330, borderRadius: 2.4 },
  picture: {
    height: isTablet ? 180 : 170,
    overflow: 'hidden',
    borderTopLeftRadius: 2.4,
    borderTopRightRadius: 2.4,
    backgroundColor: COLORS.articleBg,
  },
  date: { position: 'absolute', top: 10, left: 10 },
  head: { flexDirection: 'row', alignItems: 'center', height: 32, paddingLeft: 16 },
  topic: { flex: 1 },
  topicText: { color: COLORS.gray_text_color, fontSize: FONTSIZE.fontSize10, fontFamily: FONTS.SFUITextMedium },
  texts: { paddingLeft: 16, paddingRight: 10, gap: 4 },
  foot: { position: 'absolute', left: 16, right: 10, bottom: 10, gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  chip: {
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.hamburgerBackground,
    color: COLORS.reminder_text,
    fontSize: 9.5,
  },
});
