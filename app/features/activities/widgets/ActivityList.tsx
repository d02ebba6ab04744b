import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { LongList, type LongListHandle } from '../../../widgets/lists/LongList';
import type { ExerciseRecord } from '../../program/exercises';
import { TilesWithImage } from '../../program/widgets/TilesWithImage';
import type { ActivityViews } from '../useActivityViews';
import { listStyles } from './listStyles';
import { NoActivities } from './NoActivities';

interface ActivityListProps extends ActivityViews {
  activities: readonly ExerciseRecord[];
  /** The heading, which scrolls with the list. */
  title?: string;
  subtitle?: string;
  /** Most lines of a title. */
  numberOfLines?: number;
  ref?: Ref<LongListHandle>;
}

/** Activities with their category, one below the other. */
export const ActivityList = memo(function ActivityList({
  activities,
  title,
  subtitle,
  ref,
  ...tile
}: ActivityListProps) {
  return (
    <LongList
      ref={ref}
      data={activities}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={listStyles.content}
      ListHeaderComponent={<Heading title={title} subtitle={subtitle} />}
      ListEmptyComponent={<NoActivities />}
      renderItem={({ item }) => <ActivityRow activity={item} {...tile} />}
    />
  );
});

const Heading = ({ title, subtitle }: Pick<ActivityListProps, 'title' | 'subtitle'>) => (
  <View style={styles.heading}>
    {title && <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />}
    {title && subtitle && <DefaultText title={subtitle} style={styles.subtitle} />}
  </View>
);

type ActivityRowProps = Omit<ActivityListProps, 'activities' | 'title' | 'subtitle' | 'ref'> & {
  activity: ExerciseRecord;
};

const ActivityRow = memo(function ActivityRow({ activity, numberOfLines, open, preview }: ActivityRowProps) {
  return (
    <View style={listStyles.row}>
      <TilesWithImage
        activity={activity}
        showCategory
        showViews
        numberOfLines={numberOfLines}
        onPress={() => open(activity)}
        onLongPress={() => preview(activity)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { minHeight: 12, alignItems: 'center', gap: 2, paddingTop: 8, paddingBottom: 12 },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle, color: COLORS.headerBlur },
  subtitle: { fontSize: FONTSIZE.bodyText, color: COLORS.slateGray },
});
