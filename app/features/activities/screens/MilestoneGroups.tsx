import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { MilestoneGroup } from '../../../config/catalogue/milestoneGroups';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import type { RootState } from '../../../core/store/types';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { DefaultText } from '../../../widgets';
import { LongList } from '../../../widgets/lists/LongList';
import { selectedKid } from '../../children/selectors';
import { MilestoneItem } from '../../milestones/widgets/MilestoneItem';
import type { ForKid } from '../../program/getActivityCalculation';
import { useActivities, useListedFor } from '../useActivities';
import { usePageEvent } from '../usePageEvent';
import { listStyles } from '../widgets/listStyles';
import { NoActivities } from '../widgets/NoActivities';

const pageName = ({ kids }: RootState) =>
  kids.isFullCatalog ? 'wl_page_activities_milestones' : 'wl_page_kids_activities_milestones';

/** The groups of milestones that activities train. */
export function MilestoneGroups() {
  const groups = useFrontSelector((state) => state.exercises._wlMilestones);
  const hasKid = useFrontSelector((state) => selectedKid(state) !== undefined);
  const forKid = useListedFor();
  const next = useRoute().name === 'Drawer_Milestones' ? 'Drawer_MilestonesActivity' : 'MilestonesActivity';
  usePageEvent(pageName);
  return (
    <LongList
      style={listStyles.screen}
      contentContainerStyle={[listStyles.content, styles.list]}
      data={groups}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={hasKid ? <Heading /> : null}
      ListEmptyComponent={<NoActivities />}
      renderItem={({ item }) => <GroupRow group={item} forKid={forKid} next={next} />}
    />
  );
}

const Heading = () => (
  <DefaultText role="heading" aria-level={1} title={strings('milestones')} style={styles.heading} />
);

interface GroupRowProps {
  group: MilestoneGroup;
  forKid: ForKid | undefined;
  /** The route that lists the group's activities. */
  next: 'MilestonesActivity' | 'Drawer_MilestonesActivity';
}

const GroupRow = memo(function GroupRow({ group, forKid, next }: GroupRowProps) {
  const language = useFrontSelector((state) => state.language.language);
  const activities = useActivities({ kind: 'milestone', item: group }, forKid);
  const name = group.language[language];
  const open = () => navigate(next, { selectedMilestone: { id: group.id, name, category: group.milestone } });
  return <MilestoneItem title={name} subTitle={counted(activities.length, 'activites')} onPress={open} />;
});

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  heading: {
    paddingBottom: 12,
    paddingHorizontal: 14,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.headerBlur,
  },
});
