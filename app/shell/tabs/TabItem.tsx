import { Image, Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/colours';
import { FONTSIZE } from '../../config/fontSizes';
import { FONTS } from '../../config/fonts';
import { strings } from '../../config/strings';
import { isTablet } from '../../platform/device';
import { DefaultText } from '../../widgets';
import type { TabLook } from './tabItems';

/** Titles stand on one line, however large the pictures are. */
const PLACE = 30;

interface TabItemProps {
  look: TabLook;
  isSelected: boolean;
  pictureSize: number;
  onPress: () => void;
}

export function TabItem({ look, isSelected, pictureSize, onPress }: TabItemProps) {
  const title = strings(look.title);
  return (
    <Pressable role="tab" aria-selected={isSelected} aria-label={title} style={styles.tab} onPress={onPress}>
      {isSelected && <View style={styles.mark} />}
      <Image
        source={isSelected ? look.selected : look.unselected}
        style={{ width: pictureSize, height: pictureSize, margin: (PLACE - pictureSize) / 2 }}
        resizeMode="contain"
      />
      <DefaultText
        fontScaling={false}
        numberOfLines={1}
        style={[styles.title, { color: isSelected ? COLORS.primary : COLORS.inactiveIcon }]}
        title={title}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    flexDirection: isTablet ? 'row' : 'column',
    alignItems: 'center',
    justifyContent: 'center',
    gap: isTablet ? 4 : 0,
  },
  mark: { position: 'absolute', top: 0, left: 0, right: 0, height: 2, backgroundColor: COLORS.primary },
  title: {
    fontFamily: FONTS.HelveticaRegular,
    fontSize: isTablet ? 17 : FONTSIZE.fontSize10, // six titles fit side by side, in Spanish too
    textAlign: 'center',
  },
});
