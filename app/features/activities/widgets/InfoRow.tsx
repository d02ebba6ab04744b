import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { numFormatterActivity } from '../../../core/helpers/numbers';
import { CategoryImage, DefaultText } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import type { Mark } from '../../children/marks';
import type { ExerciseRecord } from '../../program/exercises';
import { ActivityHelper } from './ActivityHelper';

interface InfoRowProps {
  activity: ExerciseRecord;
  bookmark?: { isSet: boolean; onPress: (mark: Mark) => void };
}

/** The activity's category and popularity, with what else there is to tap. */
export function InfoRow({ activity, bookmark }: InfoRowProps) {
  const [isExplaining, setExplaining] = useState(false);
  const mark = useSingleTap(() => bookmark?.onPress(bookmark.isSet ? -1 : 1));
  const views = activity.view_count
    ? counted(activity.view_count, 'views', numFormatterActivity(activity.view_count))
    : '';
  return (
    <View style={styles.info}>
      <CategoryImage category={activity.category} size={15} />
      <DefaultText title={activity.category} style={styles.category} />
      <DefaultText title={views} style={styles.views} />
      <IconButton
        name="information-outline"
        color={COLORS.subHeaderBlur}
        label={strings('136')}
        onPress={() => setExplaining(true)}
      />
      {bookmark && (
        <IconButton
          name="bookmark-outline"
          color={bookmark.isSet ? COLORS.catSpeechTint : COLORS.subSideHeader}
          label={strings('bookmark')}
          aria-pressed={bookmark.isSet}
          onPress={mark}
        />
      )}
      <ActivityHelper
        activityLabel={activity.activity_label}
        showActivityHelper={isExplaining}
        _onClose={() => setExplaining(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 16, paddingRight: 8 },
  category: { fontSize: FONTSIZE.bodyText, color: COLORS.slateGray },
  views: { flex: 1, fontSize: FONTSIZE.bodyText, color: COLORS.subHeaderBlur },
});
