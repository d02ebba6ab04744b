import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { getMeetingsLabel, isClassFull, type ShownClass, startDay, typeLabel } from '../cardRules';
import { getTopic } from '../topicTags';
import { useLanguage, useTopicTag } from '../useClassLook';
import { ClassSurface, OnCard } from './ClassSurface';
import { BookmarkView, ClassPicture, ClassRating, ClassTitle, FullRibbon, type OnBookmark } from './classParts';
import { RecommendDateLabel } from './dateLabels';
import { TeacherRow } from './TeacherRow';
import { WatchedBar, watchedText } from './WatchedBar';
import { type Watching, WatchingReview } from './WatchingReview';

interface UpcomingClassCardProps<C extends ShownClass> {
  classObj: C;
  onPress: (classObj: C) => void;
  /** Without it the card does not offer the user's list. */
  updateBookmark?: OnBookmark<C>;
  /**
   * What stands at the end of the card: mostly the instructor; on an instructor's own profile how often the class
   * meets; in the home feed the kind of class alone, or for the user's next lesson an alarm clock.
   */
  look?: 'list' | 'profile' | 'feedTile' | 'nextSession';
  /** For a class that the user has begun to watch. */
  watching?: Watching;
}

/** A class in a list from top to bottom. */
export function UpcomingClassCard<C extends ShownClass>(props: UpcomingClassCardProps<C>) {
  const { classObj, onPress, updateBookmark, look = 'list', watching } = props;
  const language = useLanguage();
  const topic = useTopicTag(classObj.classes_topic_id);
  const isNextSession = look === 'nextSession';
  const hasRating = !watching || Number(classObj.total_reviews_count) < 6;
  return (
    <ClassSurface
      classObj={classObj}
      facts={[
        startDay(classObj, language),
        watching && watchedText(watching.progress),
        look === 'profile' && getMeetingsLabel(classObj),
      ]}
      onPress={() => onPress(classObj)}
      style={[styles.card, isNextSession && styles.nextSession]}
    >
      <OnCard style={styles.picture}>
        <ClassPicture classObj={classObj} />
        {watching && <WatchedBar progress={Number(watching.progress)} />}
        <View style={styles.date}>
          {classObj.type !== ON_DEMAND && <RecommendDateLabel dateValue={classObj.utc_date_time} />}
        </View>
        {look !== 'feedTile' && isClassFull(classObj) && <FullRibbon />}
      </OnCard>
      <View style={styles.texts} pointerEvents="box-none">
        <OnCard style={[styles.block, updateBookmark && styles.besideBookmark]}>
          <DefaultText title={getTopic(topic, language)} numberOfLines={1} fontScaling={false} style={styles.topic} />
          <ClassTitle title={classObj.title} />
        </OnCard>
        <OnCard>{hasRating && <ClassRating classObj={classObj} inWords />}</OnCard>
        {watching && <WatchingReview onSurface classObj={classObj} watching={watching} />}
        <OnCard style={styles.foot}>
          <Foot classObj={classObj} look={look} hasType={!watching} />
        </OnCard>
      </View>
      {updateBookmark && (
        <View style={styles.bookmark}>
          <BookmarkView classObj={classObj} updateBookmark={updateBookmark} />
        </View>
      )}
    </ClassSurface>
  );
}

interface FootProps {
  classObj: ShownClass;
  look: NonNullable<UpcomingClassCardProps<ShownClass>['look']>;
  hasType: boolean;
}

function Foot({ classObj, look, hasType }: FootProps) {
  const type = (
    <DefaultText title={typeLabel(classObj.type)} fontScaling={false} style={[styles.badge, styles.lilac]} />
  );
  if (look === 'profile' || look === 'feedTile') {
    return (
      <>
        {look === 'profile' && (
          <DefaultText title={getMeetingsLabel(classObj)} fontScaling={false} style={[styles.badge, styles.green]} />
        )}
        <View style={styles.gap} />
        {type}
      </>
    );
  }
  return (
    <>
      <View style={styles.gap}>{classObj.teacher && <TeacherRow teacher={classObj.teacher} />}</View>
      {look === 'nextSession' ? (
        <Image source={ALARM_CLOCK} style={styles.alarmClock} resizeMode="contain" aria-hidden />
      ) : (
        hasType && type
      )}
    </>
  );
}

const ALARM_CLOCK = require('../../../../src/assets/images/v4/alarmclock.png');

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 110, borderRadius: 8 },
  nextSession: { height: 110 },
  picture: {
    width: '30%',
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: COLORS.articleBg,
  },
  date: { position: 'absolute', top: 7, left: 7 },
  texts: { flex: 1, paddingHorizontal: 10, paddingVertical: 8, gap: 5 },
  block: { gap: 3 },
  besideBookmark: { paddingRight: 44 },
  topic: { color: COLORS.gray_text_color, fontSize: FONTSIZE.fontSize10, fontFamily: FONTS.SFUITextMedium },
  bookmark: { position: 'absolute', top: 0, right: 2 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 'auto' },
  gap: { flex: 1 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: COLORS.titleText,
    fontSize: FONTSIZE.fontSize10,
  },
  green: { backgroundColor: COLORS.light_green },
  lilac: { backgroundColor: '#E9E3F6' },
  alarmClock: { width: 30, height: 30 },
});
