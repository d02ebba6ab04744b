import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { Line } from '../../../widgets';
import { SectionedList } from '../../../widgets/lists/SectionedList';
import type { ExerciseRecord } from '../../program/exercises';
import { TilesWithImage } from '../../program/widgets/TilesWithImage';
import type { ActivitySection } from '../catalogueLists';
import { listStyles } from './listStyles';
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
    <SectionedList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={listStyles.content}
      ListEmptyComponent={<NoActivities />}
      renderTitle={(section) => <View style={styles.title}>{renderTitle(section.title)}</View>}
      renderEnd={() => <Line color={COLORS.separator} customStyle={styles.line} />}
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
