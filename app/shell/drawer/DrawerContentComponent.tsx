import { FlatList, Image, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../../config/colours';
import { FONTS } from '../../config/fonts';
import { strings } from '../../config/strings';
import { reportPage } from '../../core/analytics/report';
import type { DrawerProps } from '../../core/navigation/bars';
import { useDrawerStatus } from '../../core/navigation/navigators';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { forceSync } from '../../data/sync/userRefresh';
import { logout } from '../../features/accounts/logout';
import { isWeb } from '../../platform/device';
import { DefaultText, Loader } from '../../widgets';
import { Icon } from '../../widgets/icons/Icon';
import { openFullCatalogue } from '../childCatalogue';
import { DrawerKids } from './DrawerKids';
import { menuEntries } from './menuEntries';

export function DrawerContentComponent({ navigation }: DrawerProps) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const isOpen = useDrawerStatus() === 'open';
  const isProfessional = useAppSelector((state) => Boolean(state.user.user?.pro));
  const loggingOut = useAppSelector((state) => state.logout.loggingOut);
  useAppSelector((state) => state.language.language); // texts follow a change of language

  const openCatalogue = () => {
    navigation.closeDrawer();
    dispatch(openFullCatalogue());
    navigation.navigate('AllActivities', { isDrawerMenu: true });
    dispatch(reportPage('wl_page_activities'));
  };

  return (
    <View
      // on phones the drawer is visible while it is being dragged, before it counts as open
      aria-hidden={!isWeb && !isOpen}
      style={[styles.drawer, { paddingTop: top + 12, paddingBottom: bottom }, isWeb && (isOpen ? SHOWN : HIDDEN)]}
    >
      {isProfessional && <DefaultText style={styles.professional} title={strings('professional')} />}

      <Pressable role="button" style={styles.catalogue} onPress={openCatalogue}>
        <View style={styles.grow}>
          <DefaultText style={styles.catalogueTitle} title={strings('browse_All_Activities')} />
          <DefaultText style={styles.catalogueSubtitle} title={strings('0_36_months')} />
        </View>
        <Icon name="chevron-right" size={28} color={COLORS.hamburgerRightArrow} />
      </Pressable>

      <DrawerKids onChosen={navigation.closeDrawer} />

      <FlatList
        style={styles.grow}
        data={menuEntries}
        keyExtractor={({ text }) => text}
        renderItem={({ item }) => (
          <Pressable
            role="button"
            style={styles.entry}
            onPress={() => {
              navigation.closeDrawer();
              dispatch(item.open(navigation.navigate));
            }}
          >
            <Image source={item.icon} style={styles.icon} resizeMode="contain" />
            <DefaultText style={styles.entryText} title={strings(item.text)} />
          </Pressable>
        )}
      />

      <View style={styles.bottom}>
        <Pressable
          role="button"
          style={[styles.button, { backgroundColor: COLORS.greenColor }]}
          onPress={() => {
            navigation.closeDrawer();
            dispatch(forceSync());
          }}
        >
          <DefaultText style={styles.buttonText} title={strings('sync_now')} />
        </Pressable>
        <Pressable
          role="button"
          style={[styles.button, { backgroundColor: COLORS.hamburgerButtonLogout }]}
          onPress={() => dispatch(logout())}
        >
          <DefaultText style={styles.buttonText} title={strings('logout')} />
        </Pressable>
      </View>

      <Loader loading={loggingOut} />
    </View>
  );
}

/**
 * In a browser the controls of a closed drawer must not get the focus. They are hidden when it has slid away, after the
 * time that it inherits from the drawer.
 */
const sliding = { transitionProperty: 'visibility', transitionDuration: 'inherit' };
const SHOWN = { ...sliding, visibility: 'visible' } as ViewStyle;
const HIDDEN = { ...sliding, visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: COLORS.hamburgerBackground },
  grow: { flex: 1 },
  professional: { fontSize: 25, color: COLORS.hamburgerBlue, textAlign: 'center', marginVertical: 10 },
  catalogue: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: COLORS.hamburgerBackgroundWhite,
  },
  catalogueTitle: { fontFamily: FONTS.SFUITextSemiBold, fontSize: 17, color: COLORS.hamburgerBlue },
  catalogueSubtitle: { fontSize: 14, color: COLORS.subtext, marginTop: 2 },
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 20, gap: 14 },
  icon: { width: 35, height: 32 },
  entryText: { flex: 1, fontSize: 16, color: COLORS.titleText },
  bottom: { flexDirection: 'row' },
  button: { flex: 1, minHeight: 54, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontFamily: FONTS.SFUITextSemiBold, fontSize: 16, color: COLORS.whiteText },
});
