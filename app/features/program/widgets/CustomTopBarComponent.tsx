import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import type { BarProps } from '../../../core/navigation/bars';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { hasHistoryTab } from '../../activities/selectors';
import { hasOutgrownProgram } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { updateCustomTabIndex } from '../exercisesActions';

const BY_CATEGORY = 1;
const BY_AGE = 4;

interface CatalogueTab {
  index: number;
  route: 'By Category' | 'By Milestone' | 'By Place' | 'HistoryAndAge_Tab';
  label: TextKey;
  /** Of the row's width, compared with the others. */
  width: number;
}

const openTab =
  ({ index, route }: Pick<CatalogueTab, 'index' | 'route'>): AppThunk =>
  (dispatch, getState) => {
    dispatch(updateCustomTabIndex(index));
    navigate(route);
    if (index === BY_AGE && getState().kids.isFullCatalog) dispatch(reportPage('wl_page_activities_age'));
  };

/** Each visit of the catalogue begins with the categories, for an older child with the ages. */
const openFirstTab =
  (navigation: BarProps['navigation']): AppThunk =>
  (dispatch, getState) => {
    const isOlder = hasOutgrownProgram(selectedKid(getState()));
    const first = isOlder ? 'HistoryAndAge_Tab' : 'By Category';
    dispatch(updateCustomTabIndex(isOlder ? BY_AGE : BY_CATEGORY));
    const { routes, index } = navigation.getState();
    // At the first visit the tabs cannot be reached from outside yet. A way to where one is would draw all of it again.
    if (routes[index]?.name !== first) navigation.navigate(first);
  };

/** The catalogue's tabs: by category, by milestone, by place, and by age or history. */
export function CustomTopBarComponent({ navigation }: BarProps) {
  const dispatch = useAppDispatch();
  const hasHistory = useAppSelector(hasHistoryTab);
  const isFullCatalog = useAppSelector(({ kids }) => kids.isFullCatalog);
  const selected = useAppSelector(({ exercises }) => exercises.customTabIndex);

  useFocusEffect(
    useCallback(() => {
      dispatch(openFirstTab(navigation));
    }, [dispatch, navigation]),
  );

  const tabs: CatalogueTab[] = [
    { index: BY_CATEGORY, route: 'By Category', label: 'by_category', width: isFullCatalog ? 0.56 : 0.58 },
    { index: 2, route: 'By Milestone', label: 'by_milestones', width: 0.5 },
    { index: 3, route: 'By Place', label: 'by_places', width: 0.5 },
    {
      index: BY_AGE,
      route: 'HistoryAndAge_Tab',
      label: hasHistory ? 'by_history' : 'by_age',
      width: isFullCatalog ? 0.44 : 0.42,
    },
  ];
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map((tab) => {
        const isSelected = tab.index === selected;
        return (
          <Touchable
            key={tab.index}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, { flex: tab.width }, isSelected && styles.selected]}
            onPress={() => dispatch(openTab(tab))}
          >
            <DefaultText
              fontScaling={false}
              numberOfLines={1}
              title={strings(tab.label)}
              style={[styles.label, isSelected && styles.selectedLabel]}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: COLORS.whiteText },
  tab: { alignItems: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: COLORS.grossMotorTint },
  label: { color: COLORS.inactiveIcons, fontSize: isTablet ? FONTSIZE.titleSizeHeading : FONTSIZE.tabLabel },
  selectedLabel: { color: COLORS.grossMotorTint },
});
