import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

export interface ClassTab {
  title: string;
  /** Something in it waits to be seen. */
  isMarked?: boolean;
}

interface ClassTabsProps {
  tabs: ClassTab[];
  index: number;
  onIndexChange: (index: number) => void;
}

export const ClassTabs = ({ tabs, index, onIndexChange }: ClassTabsProps) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ title, isMarked = false }, at) => (
      <Touchable
        key={title}
        role="tab"
        aria-selected={at === index}
        onPress={() => onIndexChange(at)}
        style={[styles.tab, at === index && styles.selected]}
      >
        <DefaultText
          title={title}
          numberOfLines={1}
          fontScaling={false}
          style={[styles.title, at === index && styles.selectedTitle]}
        />
        {isMarked && <View style={styles.mark} />}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: 'white' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    gap: 5,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.tabMenuInactive,
  },
  selected: { borderBottomColor: COLORS.hamburgerBlue },
  title: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  selectedTitle: { color: COLORS.hamburgerBlue },
  mark: { width: 7, height: 7, borderRadius: 4, backgroundColor: COLORS.primary },
});
