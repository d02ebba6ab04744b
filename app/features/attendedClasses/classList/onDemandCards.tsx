import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { DefaultText, Line } from '../../../widgets';
import { lessonsText } from '../../classCatalogue/cardRules';
import { getCompletionProgress } from '../../classCatalogue/classSessions';
import { getTopic } from '../../classCatalogue/topicTags';
import { useLanguage, useTopicTag } from '../../classCatalogue/useClassLook';
import { ClassSurface, OnCard } from '../../classCatalogue/widgets/ClassSurface';
import { ClassPicture, ClassTitle } from '../../classCatalogue/widgets/classParts';
import { TeacherRow } from '../../classCatalogue/widgets/TeacherRow';
import { WatchedBar, watchedText } from '../../classCatalogue/widgets/WatchedBar';
import { WatchingReview } from '../../classCatalogue/widgets/WatchingReview';
import type { ScheduleSessionRow } from '../records';

interface OnDemandCardProps {
  classObj: ScheduleSessionRow;
  userReviewFlag: boolean;
  reviewPopup: () => void;
  navigateToClassDetails: () => void;
}

/** A class begun, in the row of those to go on with. A review can be sent again from here. */
export const OnDemandContinueWatchCard = (props: OnDemandCardProps) => (
  <HeldClassCard {...props} style={styles.tall} pictureStyle={styles.tallPicture}>
    <View style={styles.tallTexts} pointerEvents="box-none">
      <Outline {...props} canRepeat />
    </View>
    <OnCard style={styles.foot}>
      <LessonCount {...props} />
      {props.classObj.teacher.image && (
        <>
          <Line />
          <TeacherRow teacher={props.classObj.teacher} size={20} />
        </>
      )}
    </OnCard>
  </HeldClassCard>
);

/** An on-demand class in the list of all that the user holds. */
export const MyPurchaseCard = (props: OnDemandCardProps) => (
  <HeldClassCard {...props} style={styles.wide} pictureStyle={styles.widePicture}>
    <View style={styles.wideTexts} pointerEvents="box-none">
      <Outline {...props} />
      <OnCard style={styles.last}>
        <TeacherRow teacher={props.classObj.teacher} />
        <LessonCount {...props} />
      </OnCard>
    </View>
  </HeldClassCard>
);

interface HeldClassCardProps extends OnDemandCardProps {
  style: ViewStyle;
  pictureStyle: ViewStyle;
  children: ReactNode;
}

/** The whole card leads to the class; only the stars on it do something else. */
const HeldClassCard = ({ classObj, navigateToClassDetails, style, pictureStyle, children }: HeldClassCardProps) => (
  <ClassSurface
    classObj={classObj}
    facts={[watchedText(getCompletionProgress(classObj)), lessonsText(classObj.sessions.length)]}
    onPress={navigateToClassDetails}
    style={[styles.card, style]}
  >
    <OnCard style={pictureStyle}>
      <ClassPicture classObj={classObj} />
      <WatchedBar progress={Number(getCompletionProgress(classObj))} />
    </OnCard>
    {children}
  </ClassSurface>
);

const LessonCount = ({ classObj }: Pick<OnDemandCardProps, 'classObj'>) => (
  <DefaultText title={lessonsText(classObj.sessions.length)} fontScaling={false} style={styles.chip} />
);

function Outline({ classObj, userReviewFlag, reviewPopup, canRepeat }: OnDemandCardProps & { canRepeat?: boolean }) {
  const topic = useTopicTag(classObj.classes_topic_id);
  const language = useLanguage();
  return (
    <>
      <OnCard style={styles.outline}>
        <DefaultText title={getTopic(topic, language)} numberOfLines={1} fontScaling={false} style={styles.topic} />
        <ClassTitle title={classObj.title} />
      </OnCard>
      <WatchingReview onSurface classObj={classObj} watching={{ isReviewed: userReviewFlag, canRepeat, reviewPopup }} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 6 },
  tall: { width: isTablet ? 350 : 235, height: isTablet ? 350 : 320 },
  tallPicture: {
    height: isTablet ? 190 : 170,
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: COLORS.articleBg,
  },
  tallTexts: { paddingHorizontal: 16, paddingTop: 8 },
  foot: { position: 'absolute', left: 16, right: 16, bottom: 10, gap: 6 },
  wide: { flexDirection: 'row', minHeight: 130 },
  widePicture: {
    width: '30%',
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderBottomLeftRadius: 6,
    backgroundColor: COLORS.articleBg,
  },
  wideTexts: { flex: 1, padding: 10 },
  outline: { gap: 3 },
  topic: { color: COLORS.gray_text_color, fontSize: FONTSIZE.fontSize10, fontFamily: FONTS.SFUITextMedium },
  last: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginTop: 'auto' },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.light_green,
    color: COLORS.titleText,
    fontSize: FONTSIZE.fontSize10,
  },
});
