import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tileOf } from '../../../config/catalogue/categoryLooks';
import { _wl_milestones } from '../../../config/catalogue/milestoneGroups';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { isTablet } from '../../../platform/device';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { LIST_LOOK, ModalDropdown } from '../../../widgets/ModalDropdown';
import { byCategory } from '../catalogueLists';
import { useActivities, useListedFor } from '../useActivities';
import { useActivityViews } from '../useActivityViews';
import { ActivitySections } from '../widgets/ActivitySections';
import { ListHeading } from '../widgets/ListHeading';
import { listStyles } from '../widgets/listStyles';

/** The activities that train a group of milestones. */
export function MilestonesActivity() {
  const navigation = useNavigation();
  const language = useFrontSelector((state) => state.language.language);
  const groups = useFrontSelector((state) => state.exercises._wlMilestones);
  const { selectedMilestone } = useRouteParams<'MilestonesActivity' | 'Drawer_MilestonesActivity'>();
  const [chosen, setChosen] = useState(selectedMilestone?.category);
  const group = _wl_milestones.find(({ milestone }) => milestone === chosen) ?? groups[0];

  const forKid = useListedFor('dob');
  const activities = useActivities(group && { kind: 'milestone', item: group }, forKid);
  const sections = useMemo(() => byCategory(activities), [activities]);
  const views = useActivityViews(forKid !== undefined);
  const name = group?.language[language] ?? '';
  return (
    <View style={listStyles.screen}>
      <ListHeading title={strings('selected_milestone')} link={strings('viewall')} onPress={navigation.goBack} />
      <ModalDropdown
        label={strings('selected_milestone')}
        options={groups.map(({ milestone, language: names }) => ({ milestone, name: names[language] }))}
        selectedMilestones={{ name }}
        onSelect={({ milestone }) => setChosen(milestone)}
        style={styles.dropdown}
        dropdownStyle={styles.options}
      >
        <View style={styles.box}>
          <DefaultText title={name} numberOfLines={1} style={styles.chosen} />
          <Icon name="chevron-down" color={COLORS.headerBlur} />
        </View>
      </ModalDropdown>
      <ActivitySections
        key={group?.id}
        sections={sections}
        renderTitle={categoryTitle}
        open={useCallback((activity) => views.open(activity), [views.open])}
        preview={views.preview}
      />
      {views.element}
    </View>
  );
}

function categoryTitle(category: string) {
  const tile = tileOf(category);
  return (
    <>
      {tile && <DefaultIcon name={tile.icon} size={isTablet ? 24 : 20} color={tile.iconColor} />}
      <DefaultText
        role="heading"
        aria-level={2}
        title={category}
        style={[styles.category, { color: tile?.iconColor }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  dropdown: { marginHorizontal: 10, marginBottom: 6 },
  options: { ...LIST_LOOK, right: 10, maxHeight: 300 },
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: COLORS.subSideHeader,
    backgroundColor: 'white',
  },
  chosen: { flexShrink: 1, fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
  category: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle },
});
