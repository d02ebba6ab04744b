import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { Touchable } from '../../../widgets/Touchable';

interface CategoryCardProps {
  imgUrl: ImageSourcePropType;
  /** The name that the picture shows. */
  label: string;
  selected: boolean;
  onPress: () => void;
}

/** A picture tile of a carousel. Its border keeps its size whether it is selected or not. */
export const CategoryCard = ({ imgUrl, label, selected, onPress }: CategoryCardProps) => (
  <Touchable label={label} aria-pressed={selected} onPress={onPress} style={[styles.tile, selected && styles.selected]}>
    <Image source={imgUrl} style={styles.picture} resizeMode="contain" />
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { borderWidth: 4, borderRadius: 12, borderColor: 'transparent' },
  selected: { borderColor: COLORS.whiteText },
  picture: { width: isTablet ? 170 : 136, height: isTablet ? 100 : 80, borderRadius: 8 },
});
