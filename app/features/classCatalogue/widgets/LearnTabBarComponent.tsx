import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { BarProps } from '../../../core/navigation/bars';
import { navigate } from '../../../core/navigation/service';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { selectedKid } from '../../children/selectors';

const TABS = [
  { route: 'ExploreClasses', title: 'exploreClasses' },
  { route: 'MyClasses', title: 'myClasses' },
] as const;

/** Leads between the catalogue and the user's own classes. */
export function LearnTabBarComponent({ state }: Pick<BarProps, 'state'>) {
  useAppSelector(({ language }) => language.language); // titles follow a change of language
  useExploreForNewChild();
  return (
    <View role="tablist" style={styles.bar}>
      {TABS.map(({ route, title }) => {
        const isActive = state.routes[state.index]?.name === route;
        return (
          <Touchable
            key={route}
            role="tab"
            aria-selected={isActive}
            onPress={() => navigate(route)}
            style={[styles.tab, isActive && styles.active]}
          >
            <DefaultText
              title={strings(title)}
              fontScaling={false}
              style={[styles.title, isActive && styles.activeTitle]}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/** If another child has been selected since, the classes begin with the catalogue. */
function useExploreForNewChild() {
  const kidId = useAppSelector((state) => selectedKid(state)?.id);
  const latest = useRef(kidId);
  latest.current = kidId;
  const shown = useRef(kidId);
  useFocusEffect(
    useCallback(() => {
      if (!shown.current || !latest.current || shown.current === latest.current) return;
      shown.current = latest.current;
      navigate('ExploreClasses');
    }, []),
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: 'white' },
  tab: { flex: 1, alignItems: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  active: { borderBottomColor: COLORS.hamburgerBlue },
  title: {
    color: COLORS.gray_text_color,
    fontSize: isTablet ? FONTSIZE.headerTitle : FONTSIZE.titleSize,
    fontFamily: FONTS.SFUITextMedium,
  },
  activeTitle: { color: COLORS.hamburgerBlue },
});
