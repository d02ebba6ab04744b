import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

interface DetailTabsProps<T extends TextKey> {
  tabs: readonly T[];
  selected: T;
  onSelect: (tab: T) => void;
}

export const DetailTabs = <T extends TextKey>({ tabs, selected, onSelect }: DetailTabsProps<T>) => (
  <View style={styles.bar} role="tablist">
    {tabs.map((tab) => (
      <Touchable
        key={tab}
        role="tab"
        aria-selected={tab === selected}
        style={[styles.tab, tab === selected && styles.selected]}
        onPress={() => onSelect(tab)}
      >
        <DefaultText title={strings<TextKey>(tab)} style={[styles.text, tab === selected && styles.selectedText]} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row', backgroundColor: COLORS.tabMenuInactive },
  tab: { flex: 1, alignItems: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  selected: { backgroundColor: 'white', borderColor: COLORS.grossMotorTint },
  text: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
  selectedText: { fontFamily: FONTS.SFUITextMedium, color: COLORS.titleText },
});
