import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { SubTab } from './subTabs';

interface SubTabBarProps {
  tabs: SubTab[];
  selected: SubTab | undefined;
  onSelect: (tab: SubTab) => void;
}

const TITLES = { live: '459', onDemand: '460' } as const;

export const SubTabBar = ({ tabs, selected, onSelect }: SubTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map((tab) => (
      <Touchable
        key={tab}
        role="tab"
        aria-selected={tab === selected}
        onPress={() => onSelect(tab)}
        style={[styles.tab, tab === selected && styles.selected]}
      >
        <DefaultText
          title={strings(TITLES[tab])}
          fontScaling={false}
          style={[styles.title, tab === selected && styles.selectedTitle]}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginTop: 12,
    padding: 3,
    borderRadius: 25,
    backgroundColor: COLORS.articleBg,
  },
  tab: { flex: 1, alignItems: 'center', borderRadius: 22 },
  selected: { backgroundColor: 'white' },
  selectedTitle: { color: COLORS.hamburgerBlue },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
});
