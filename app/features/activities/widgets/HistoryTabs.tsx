import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import type { HistoryList } from '../history';

const TABS: readonly { list: HistoryList; label: TextKey; color: string; inactive: string }[] = [
  { list: 'favorites', label: 'bookmarks', color: COLORS.catSpeechTint, inactive: COLORS.inactiveIcon },
  { list: 'archived', label: 'tooeasy', color: COLORS.primary, inactive: COLORS.subHeaderBlur },
  { list: 'advanced', label: 'toodifficult', color: COLORS.tooDifficult, inactive: COLORS.subHeaderBlur },
];

interface HistoryTabsProps {
  selected: HistoryList;
  onSelect: (list: HistoryList) => void;
}

export const HistoryTabs = ({ selected, onSelect }: HistoryTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {TABS.map(({ list, label, color, inactive }) => {
      const isSelected = list === selected;
      const tint = isSelected ? color : inactive;
      return (
        <Touchable
          key={list}
          role="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(list)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          {list === 'favorites' ? (
            <Icon name="bookmark-outline" size={24} color={tint} />
          ) : (
            <DefaultIcon
              name={list === 'archived' ? 'ico-too-easy-blue' : 'ico-too-difficult-blue'}
              size={24}
              color={tint}
            />
          )}
          <DefaultText fontScaling={false} title={strings(label)} style={styles.label} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 12, backgroundColor: COLORS.whiteText },
  tab: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8, borderBottomWidth: 3, borderColor: 'transparent' },
  selected: { borderColor: COLORS.grossMotorTint },
  label: { fontSize: FONTSIZE.bodyText, color: COLORS.headerBlur },
});
