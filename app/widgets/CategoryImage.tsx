import { StyleSheet, View } from 'react-native';
import { categoryIcon } from '../config/catalogue/categoryLooks';
import { DefaultIcon } from './icons/DefaultIcon';

interface CategoryImageProps {
  /** The category's name, English or Spanish. */
  category?: string;
  size?: number;
  color?: string;
}

/** The category's glyph in its colour; nothing for a name that is no category. */
export function CategoryImage({ category, size, color }: CategoryImageProps) {
  const icon = categoryIcon(category);
  if (!icon) return null;
  const side = size || 15;
  return (
    <View style={[styles.box, { height: side }]}>
      <DefaultIcon
        name={icon.glyph}
        size={side}
        color={color || icon.color}
        style={{ height: side, lineHeight: side }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
