import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { BarProps } from '../../../core/navigation/bars';
import { resetAndNavigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { sessionOf } from '../../../core/store/session';
import { DefaultText } from '../../../widgets';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { nameOrBaby } from '../../children/childWords';
import { addChildFlow, childAdded } from '../../children/kidsActions';
import { selectedKid } from '../../children/selectors';
import { canShareKid } from '../selectors';
import { AddChildFirstPopup } from './AddChildFirstPopup';

interface SettingsTab {
  route: 'Profile' | 'Share Child' | 'Reminders';
  title: string;
}

/** The header of the child settings: whose they are, the way out, and the tabs that the user may open. */
export function FamilyShareTabBarComponent({ state, navigation }: BarProps) {
  const { top } = useSafeAreaInsets();
  const adding = useAppSelector(({ kids }) => kids.isAddKidFlow);
  const added = useAppSelector(({ kids }) => kids.isChildAdded);
  const name = useAppSelector((store) => nameOrBaby(store.kids._wl_kids[selectedKid(store)?.id ?? 0]));
  const mayShare = useAppSelector(canShareKid);
  const professional = useAppSelector(({ user }) => Boolean(user.user.pro));
  const [saveFirst, setSaveFirst] = useState(false);
  useEndOfAddFlow();
  useLeavingWithoutChild();

  const unsaved = adding && !added;
  const tabs: SettingsTab[] = [
    { route: 'Profile', title: strings('profile') },
    ...(mayShare || (adding && !professional)
      ? [{ route: 'Share Child', title: strings('share_child') } as const]
      : []),
    { route: 'Reminders', title: strings('reminders') },
  ];

  // Links and push messages name a tab without knowing whether the user may open it.
  const current = state.routes[state.index]?.name;
  const isHidden = !tabs.some(({ route }) => route === current);
  useEffect(() => {
    if (isHidden) navigation.navigate('Profile');
  }, [isHidden, navigation]);

  const close = () => {
    if ((adding && added) || !navigation.canGoBack()) resetAndNavigate('DrawerStack');
    else navigation.getParent()?.goBack();
  };

  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.header}>
        <DefaultText
          title={unsaved ? strings('add_child') : name}
          role="heading"
          aria-level={1}
          numberOfLines={1}
          style={styles.name}
        />
        <IconButton
          name="close"
          size={26}
          color={COLORS.grayColor}
          label={strings('close')}
          onPress={close}
          style={styles.close}
        />
      </View>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ route, title }) => (
          <TabItem
            key={route}
            title={title}
            active={route === current}
            onPress={() => (unsaved && route !== 'Profile' ? setSaveFirst(true) : navigation.navigate(route))}
          />
        ))}
      </View>
      <AddChildFirstPopup visible={saveFirst} _onClose={() => setSaveFirst(false)} />
    </View>
  );
}

/**
 * Another device has taken the child away whose settings these are. Those of the next one, or of nobody, must not stand in
 * their place: "Delete" would be about a sibling.
 */
function useLeavingWithoutChild() {
  const kidId = useAppSelector((store) => selectedKid(store)?.id);
  const isSignedIn = useAppSelector((store) => sessionOf(store) !== undefined);
  const isChangedHere = useAppSelector(({ kids, addChild }) => {
    const { deletingChild, deleteChildSuccess } = addChild; // leaves by itself
    return kids.isAddKidFlow || kids.isChildAdded || deletingChild || deleteChildSuccess;
  });
  const opened = useRef(kidId);
  useEffect(() => {
    if (isChangedHere) opened.current = kidId;
    else if (isSignedIn && kidId !== opened.current) resetAndNavigate('DrawerStack');
  }, [isChangedHere, isSignedIn, kidId]);
}

/** However the settings are left, the next opening is for an existing child again. */
function useEndOfAddFlow() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(addChildFlow(false));
      dispatch(childAdded(false));
    },
    [dispatch],
  );
}

interface TabItemProps {
  title: string;
  active: boolean;
  onPress: () => void;
}

const TabItem = ({ title, active, onPress }: TabItemProps) => (
  <Touchable role="tab" aria-selected={active} onPress={onPress} style={[styles.tab, active && styles.activeTab]}>
    <DefaultText title={title} fontScaling={false} style={[styles.tabText, active && styles.activeText]} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: 'white', boxShadow: `0 2px 4px ${COLORS.lineShade}` },
  header: { minHeight: 50, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 56 },
  name: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
  close: { position: 'absolute', right: 6, top: 3 },
  tabs: { flexDirection: 'row' },
  // A long title takes room from the short ones: on a narrow phone it would reach the edge.
  tab: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 8, borderBottomWidth: 2, borderColor: 'transparent' },
  activeTab: { borderColor: COLORS.primary },
  tabText: { fontSize: FONTSIZE.subTitleSize, color: COLORS.grayColor },
  activeText: { color: COLORS.primary, fontFamily: FONTS.SFUITextSemiBold },
});
