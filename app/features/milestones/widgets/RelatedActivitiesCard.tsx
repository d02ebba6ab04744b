import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { isTablet, useWindowSize } from '../../../platform/device';
import { CategoryImage, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { OutcomeMark } from '../../activities/widgets/OutcomeMark';
import type { ExerciseRecord } from '../../program/exercises';
import { setVideoThumbnailImages } from '../../program/setVideoThumbnailImages';
import { useActivityLook } from '../../program/widgets/useActivityLook';

interface RelatedActivitiesCardProps {
  activity: ExerciseRecord;
  _navRelatedActivity: (activity: ExerciseRecord) => void;
  onActivityLongPress: (activity: ExerciseRecord) => void;
}

/** An activity that trains a milestone: its picture, its category and whether it was done today. */
export function RelatedActivitiesCard({
  activity,
  _navRelatedActivity,
  onActivityLongPress,
}: RelatedActivitiesCardProps) {
  const { width } = useWindowSize();
  const { title, isDoneToday } = useActivityLook(activity);
  return (
    <Touchable
      style={[styles.card, { width: width / 2 }]}
      onPress={() => _navRelatedActivity(activity)}
      onLongPress={() => onActivityLongPress(activity)}
    >
      <Image source={setVideoThumbnailImages(activity.id)} style={styles.picture} resizeMode="cover" />
      <View style={styles.bottom}>
        <View style={styles.texts}>
          <View style={styles.category}>
            <CategoryImage category={activity.category} size={isTablet ? 18 : 12} />
            <DefaultText title={activity.category} numberOfLines={1} style={styles.categoryName} />
          </View>
          <DefaultText title={title} numberOfLines={1} style={styles.title} />
        </View>
        {isDoneToday && <OutcomeMark kind="completed" />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    height: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.separator,
    backgroundColor: 'white',
  },
  picture: { width: '100%', height: '70%', flexShrink: 1, backgroundColor: COLORS.tabMenuInactive }, // large texts take of it
  bottom: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, paddingVertical: 4, gap: 4 },
  texts: { flex: 1 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  categoryName: { flexShrink: 1, fontSize: FONTSIZE.categorySubText, color: COLORS.subtext },
  title: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.bodyText, color: COLORS.titleText },
});
