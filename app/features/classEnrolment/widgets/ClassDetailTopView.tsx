import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import type { ClassFields } from '../../../data/database/records';
import { DefaultText, Line } from '../../../widgets';
import { FactLine } from '../../../widgets/FactLine';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { updateClassBookmark } from '../../classCatalogue/bookmarks';
import { agesText } from '../../classCatalogue/cardRules';
import { ratingOf } from '../../classCatalogue/ratings';
import type { Lesson } from '../../classCatalogue/records';
import { getTopicTitle } from '../../classCatalogue/topicTags';
import { useClassLanguage, useIsBookmarked, useLanguage, useTopicTag } from '../../classCatalogue/useClassLook';
import { fullLength, titleCase } from '../classFigures';
import { shareClass } from '../shareClass';
import { ClassTitle } from './ClassTitle';
import { OverviewWidgets } from './OverviewWidgets';
import { RatingLine } from './RatingLine';

interface ClassDetailTopViewProps {
  selectedClass: ClassFields;
  classSessions: Lesson[];
  /** Offers to review the class. */
  onReviewClick?: () => void;
}

/** What a class is, above the tabs of its page. */
export function ClassDetailTopView({ selectedClass, classSessions, onReviewClick }: ClassDetailTopViewProps) {
  const language = useLanguage();
  const { total_enrolled: students } = selectedClass;
  const topic = getTopicTitle(language, useTopicTag(selectedClass.classes_topic_id));
  return (
    <View style={styles.header}>
      <Controls selectedClass={selectedClass} />
      <FactLine>
        <DefaultText title={language === 'es' ? topic : titleCase(topic)} style={styles.fact} />
        <DefaultText title={agesText(selectedClass)} style={styles.fact} />
      </FactLine>
      <ClassTitle html={selectedClass.title} style={styles.title} />
      <View style={styles.popularity}>
        <FactLine>
          {ratingOf(selectedClass) && <RatingLine reviewed={selectedClass} />}
          {students > 0 && <DefaultText title={counted(students, 'students')} style={styles.fact} />}
          {onReviewClick && (
            <Touchable onPress={onReviewClick}>
              <DefaultText title={strings('write_review')} style={styles.link} />
            </Touchable>
          )}
        </FactLine>
      </View>
      <OverviewWidgets
        sessions={classSessions.length}
        duration={fullLength(selectedClass.type, classSessions)}
        language={useClassLanguage(selectedClass)}
      />
      <Line />
    </View>
  );
}

function Controls({ selectedClass }: Pick<ClassDetailTopViewProps, 'selectedClass'>) {
  const dispatch = useAppDispatch();
  const isBookmarked = useIsBookmarked(selectedClass.id);
  const share = useSingleTap(() => dispatch(shareClass(selectedClass)));
  return (
    <View style={styles.controls}>
      <Touchable
        aria-pressed={isBookmarked}
        onPress={() => dispatch(updateClassBookmark(isBookmarked ? 0 : 1, selectedClass.id))}
        style={styles.control}
      >
        <Image source={isBookmarked ? CHECK : PLUS} style={styles.mark} aria-hidden />
        <DefaultText title={strings('my_list')} fontScaling={false} style={styles.controlText} />
      </Touchable>
      <Touchable onPress={share} style={styles.control}>
        <Icon name="share-variant" size={20} color={COLORS.primary} />
        <DefaultText title={strings('share')} fontScaling={false} style={styles.controlText} />
      </Touchable>
    </View>
  );
}

const CHECK: ImageSourcePropType = require('../../../../src/assets/images/v4/completedCheck.png');
const PLUS: ImageSourcePropType = require('../../../../src/assets/images/v4/plus.png');

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 10 },
  controls: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  control: { alignItems: 'center', gap: 4, minWidth: 56 },
  mark: { width: 20, height: 20 },
  controlText: { color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  fact: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
  title: {
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.fontSize20,
    lineHeight: FONTSIZE.fontSize20 * 1.3,
    fontFamily: FONTS.SFUITextBold,
    marginTop: 10,
  },
  popularity: { minHeight: 30, justifyContent: 'center' },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, textDecorationLine: 'underline' },
});
