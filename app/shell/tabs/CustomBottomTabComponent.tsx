import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../../config/colours';
import { DATE_FORMAT } from '../../config/constants';
import { eventsMixpanel, sendToAll } from '../../core/analytics/events';
import { useToday } from '../../core/clock';
import { formatDate } from '../../core/helpers/dates';
import type { BarProps } from '../../core/navigation/bars';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { getsetPageEventDataForNavigationjs } from '../../core/store/sessionFlags';
import { hasOutgrownProgram } from '../../features/children/ages';
import { selectedKid } from '../../features/children/selectors';
import { appVersion } from '../../platform/device';
import { Line } from '../../widgets';
import { useIsLifted } from '../../widgets/layers/AboveKeyboard';
import { beginCatalogue } from '../childCatalogue';
import { AssistantButton } from './AssistantButton';
import { myChildRoute, showsMyChild } from './myChildRoute';
import { TabItem } from './TabItem';
import { type TabName, tabLook, tabOrder, tabRoute } from './tabItems';
import { useTabsAhead } from './useTabsAhead';

/** User and language as they were when the home feed last opened. */
function tabEventProperties() {
  const page = getsetPageEventDataForNavigationjs();
  return {
    user_id: page ? page.user_id : '',
    language: page ? page.language : '',
    app_version: appVersion,
    date: formatDate(new Date(), DATE_FORMAT),
  };
}

const menuTabAnalytics = (event: string) => sendToAll(event, tabEventProperties());
const sendPageEvent = (event: string) => eventsMixpanel(event, tabEventProperties());

const MY_CHILD = 4;

export function CustomBottomTabComponent({ state, navigation }: BarProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isTyping = useIsLifted();
  const kid = useAppSelector(selectedKid);
  const record = useAppSelector(({ kids }) => (kid ? kids._wl_kids[kid.id] : undefined));
  const classTabIcon = useAppSelector(({ user }) => user.remoteConfigValues.class_tab_icon);
  useToday(); // an older child has other tabs
  useAppSelector(({ language }) => language.language); // titles follow a change of language

  // The tapped tab is marked at once; its screen may take a while to draw.
  const [chosen, setChosen] = useState<TabName>();

  const isOlder = hasOutgrownProgram(kid);
  const current = state.routes[state.index]?.name ?? '';
  const tabs = tabOrder(isOlder, showsMyChild(record));
  useTabsAhead(navigation, tabs, isOlder);

  const openMyChild = () => {
    const way = myChildRoute(record);
    if (way.name === 'My Feed') navigation.navigate('My Feed');
    else navigation.navigate('My Child', way.screen && { screen: way.screen });
  };
  useRightsChange(record?.kids_mdate, state.index === MY_CHILD, openMyChild);

  const press: Record<TabName, () => void> = {
    today() {
      menuTabAnalytics('wl_menu_feed');
      navigation.navigate('My Feed', { renderAds: Date.now() }, { merge: true });
    },
    activities() {
      menuTabAnalytics('wl_menu_activities');
      dispatch(beginCatalogue());
      navigation.navigate('Activities_Tab');
      sendPageEvent('wl_page_kids_activities');
    },
    milestones() {
      menuTabAnalytics('wl_menu_milestones');
      navigation.navigate('MilestonesTab');
    },
    learn() {
      menuTabAnalytics(classTabIcon === 'class_new' ? 'wl_menu_classes' : 'wl_menu_learn');
      if (isOlder) navigation.navigate('My Feed');
      else navigation.navigate('Learn', { screen: 'ExploreClasses', params: { action: 'initialNavigation' } });
    },
    articles() {
      navigation.navigate('Articles_Tab');
    },
    myChild() {
      menuTabAnalytics('wl_menu_mychild');
      openMyChild();
      sendPageEvent('wl_page_kids_progress_report');
    },
  };

  const isInFront = useRef(true);
  isInFront.current = useIsFocused(); // no detail screen lies over the tabs
  const choose = (tab: TabName) => {
    setChosen(tab);
    afterNextFrame(() => {
      if (isInFront.current) press[tab](); // else it would close a page that has been opened since
      setChosen(undefined);
    });
  };

  return (
    <View style={[styles.bar, isTyping && styles.away]}>
      <Line color={COLORS.lineColor} />
      <View role="tablist" style={[styles.tabs, { marginBottom: bottom }]}>
        {tabs.map((tab) => (
          <TabItem
            key={tab}
            look={tabLook(tab, classTabIcon)}
            isSelected={chosen ? chosen === tab : current === tabRoute(tab, isOlder)}
            pictureSize={tab === 'articles' ? 27 : 30}
            onPress={() => choose(tab)}
          />
        ))}
      </View>
      <AssistantButton
        onPress={() => {
          menuTabAnalytics('wl_ask_ai_cta_click');
          navigation.navigate('ChatGPTScreen');
        }}
      />
    </View>
  );
}

const afterNextFrame = (run: () => void) => requestAnimationFrame(() => setTimeout(run));

/** If the rights to the child change while its reports are open, shows what is still allowed. */
function useRightsChange(changedAt: string | undefined, reportsOpen: boolean, openReports: () => void) {
  const isFocused = useIsFocused(); // no detail screen lies over the tabs
  const seen = useRef(changedAt);
  useEffect(() => {
    const before = seen.current;
    seen.current = changedAt;
    if (before && changedAt && before !== changedAt && reportsOpen && isFocused) openReports();
  });
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.whiteText },
  away: { display: 'none' },
  tabs: { flexDirection: 'row', height: 56 },
});
