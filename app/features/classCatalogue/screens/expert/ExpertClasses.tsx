import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings, type TextKey } from '../../../../config/strings';
import { pushScreen } from '../../../../core/navigation/service';
import { CardList } from '../../../../widgets/CardRow';
import { Spinner } from '../../../../widgets/Spinner';
import { useSingleTap } from '../../../../widgets/useSingleTap';
import type { ClassListParams } from '../../classLists';
import type { Expert } from '../../records';
import { ClassHeaderComponent } from '../../widgets/ClassHeaderComponent';
import type { OnBookmark } from '../../widgets/classParts';
import { RecommendedClassCard } from '../../widgets/RecommendedClassCard';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { type ClassGroup, groupKey } from '../classGroups';
import { profileRows } from './expert';

interface CardActions {
  onPress: (classObj: ClassGroup) => void;
  updateBookmark: OnBookmark<ClassGroup>;
}

interface ExpertClassesProps extends CardActions {
  teacher: Expert;
  /** Undefined until they are loaded. */
  groups: ClassGroup[] | undefined;
}

/** The instructor's classes by their kind, each with the way to all of them. */
export function ExpertClasses({ teacher, groups, ...actions }: ExpertClassesProps) {
  const rows = useMemo(() => profileRows((groups ?? []).map((group) => ({ ...group, teacher }))), [groups, teacher]);
  const openList = useSingleTap((list: ClassListParams) => pushScreen('BrowseClassesList', list));
  if (!groups) return <Spinner />;

  const heading = (title: TextKey, classes: ClassGroup[], subparent?: ClassListParams['subparent']) => {
    const list = { classes, title: strings(title), parent: 'upcoming', teacherId: teacher.id, subparent } as const;
    return <ClassHeaderComponent title={strings(title)} onPress={() => openList(list)} />;
  };
  return (
    <>
      {rows.upcoming.length > 0 && (
        <View style={styles.section}>
          {heading('upcoming_classes', rows.upcoming)}
          <View style={styles.list}>
            {rows.upcoming.map((group) => (
              <UpcomingClassCard key={groupKey(group)} classObj={group} look="profile" {...actions} />
            ))}
          </View>
        </View>
      )}
      {rows.onDemand.length > 0 && (
        <View style={styles.section}>
          {heading('on_demand_class', rows.onDemand, 'expert_on_demand')}
          <ClassCards classes={rows.onDemand} {...actions} />
        </View>
      )}
      {rows.privateCoaching.length > 0 && (
        <View style={styles.section}>
          {heading('464', rows.privateCoaching, 'expert_private_coaching')}
          <ClassCards classes={rows.privateCoaching} {...actions} />
        </View>
      )}
    </>
  );
}

const ClassCards = ({ classes, ...actions }: CardActions & { classes: ClassGroup[] }) => (
  <CardList
    data={classes}
    keyExtractor={groupKey}
    renderItem={({ item }) => <RecommendedClassCard classObj={item} {...actions} />}
    style={styles.row}
    contentContainerStyle={styles.cards}
  />
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 14 },
  list: { gap: 12 },
  row: { marginHorizontal: -14 },
  cards: { paddingHorizontal: 14, paddingTop: 2, paddingBottom: 8, gap: 12 },
});
