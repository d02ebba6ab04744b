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
import { tabsOf } from '../reports/tabs';

/** The reports on the selected child that the user may see. */
export function MyChildTabBarComponent({ state }: BarProps) {
  const record = useAppSelector((store) => store.kids._wl_kids[selectedKid(store)?.id ?? 0]);
  useAppSelector(({ language }) => language.language); // titles follow a change of language
  const current = state.routes[state.index]?.name;
  return (
    <View role="tablist" style={styles.bar}>
      {tabsOf(record).map(({ route, title }) => (
        <Touchable
          key={route}
          role="tab"
          aria-selected={route === current}
          onPress={() => navigate(route)}
          style={[styles.tab, route === current && styles.active]}
        >
          <DefaultText
            title={strings(title)}
            fontScaling={false}
            style={[styles.title, route === current && styles.activeTitle]}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 20, backgroundColor: 'white' },
  tab: { alignItems: 'center', paddingHorizontal: 8, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  active: { borderBottomColor: COLORS.grossMotorTint },
  title: {
    fontFamily: FONTS.SFUITextMedium,
    fontSize: isTablet ? FONTSIZE.headerTitle : FONTSIZE.subTitleSize,
    color: COLORS.blueGray,
  },
  activeTitle: { color: COLORS.grossMotorTint },
});
