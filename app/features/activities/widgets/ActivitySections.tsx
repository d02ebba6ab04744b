import { memo, type ReactElement } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { Line } from '../../../widgets';
import type { ExerciseRecord } from '../../program/exercises';
import { TilesWithImage } from '../../program/widgets/TilesWithImage';
import type { ActivitySection } from '../catalogueLists';
import { IN_SMALL_STEPS, listStyles } from './listStyles';
import { NoActivities } from './NoActivities';

interface ActivitySectionsProps {
  sections: readonly ActivitySection[];
  renderTitle: (title: string) => ReactElement;
  showCategory?: boolean;
  parent?: 'History';
  open: (activity: ExerciseRecord, section: ActivitySection) => void;
  preview: (activity: ExerciseRecord) => void;
}

/** Activities in groups. The title of a group stays at the top while its activities scroll. */
export const ActivitySections = memo(function ActivitySections({
  sections,
  renderTitle,
  open,
  preview,
  ...tile
}: ActivitySectionsProps) {
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      {...IN_SMALL_STEPS}
      contentContainerStyle={listStyles.content}
      ListEmptyComponent={NoActivities}
      renderSectionHeader={({ section }) => <View style={styles.title}>{renderTitle(section.title)}</View>}
      renderSectionFooter={() => <Line color={COLORS.separator} customStyle={styles.line} />}
      renderItem={({ item, section }) => (
        <View style={listStyles.row}>
          <TilesWithImage
            activity={item}
            showViews
            {...tile}
            onPress={() => open(item, section)}
            onLongPress={() => preview(item)}
          />
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    backgroundColor: COLORS.background,
  },
  line: { marginTop: 10, marginBottom: 8 },
});
