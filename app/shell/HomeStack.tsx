import { useNavigation } from '@react-navigation/native';
import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/colours';
import { strings } from '../config/strings';
import { createSinglePage } from '../core/navigation/singlePage';
import { useAppSelector } from '../core/store/hooks';
import { selectedKid } from '../features/children/selectors';
import { HeaderTitle } from '../features/children/widgets/HeaderTitle';
import { KidImage } from '../features/children/widgets/KidImage';
import { EdgesTaken } from '../widgets/layout';
import type { HomeRoutes } from './routes';
import { TabNavigator } from './TabNavigator';

const Page = createSinglePage<HomeRoutes>();

/** Below the clock. */
const HEIGHT = 56;

export function HomeStack() {
  return (
    <Page.Navigator
      screenLayout={({ children }) => (
        <View style={styles.page}>
          <HomeHeader />
          <EdgesTaken top>{children}</EdgesTaken>
        </View>
      )}
    >
      <Page.Screen name="TabNavigator" component={TabNavigator} />
    </Page.Navigator>
  );
}

/** Menu, the selected child with the way to the others, and the child's picture as the way to its settings. */
function HomeHeader() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const hasKid = useAppSelector((state) => selectedKid(state) !== undefined);
  return (
    <ImageBackground
      source={require('../../src/assets/images/bot-bg.png')}
      resizeMode="stretch"
      style={[styles.header, { height: top + HEIGHT, paddingTop: top }]}
    >
      <Pressable
        role="button"
        aria-label={strings('menu')}
        style={styles.side}
        onPress={() => navigation.dispatch({ type: 'TOGGLE_DRAWER' })}
      >
        <Image source={require('../../src/assets/images/menu.png')} style={styles.menu} resizeMode="contain" />
      </Pressable>
      <View style={styles.title}>
        <HeaderTitle />
      </View>
      <Pressable
        role="button"
        aria-label={strings('child_settings')}
        aria-hidden={!hasKid}
        disabled={!hasKid}
        style={styles.side}
        onPress={() => navigation.navigate('FamilyShare', { action: 'edit_child' })}
      >
        <KidImage />
      </Pressable>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: COLORS.primary,
  },
  side: { minWidth: 60, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  menu: { width: 24, height: 20 },
  title: { flex: 1, alignItems: 'center' },
});
