import type { StyleProp, TextStyle } from 'react-native';
import { type GlyphName, ICON_GLYPHS } from '../../config/glyphs';
import { Text } from '../texts';

interface DefaultIconProps {
  name: GlyphName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A pictogram of the app's own icon font. */
export function DefaultIcon({ name, size = 12, color, style }: DefaultIconProps) {
  return (
    <Text aria-hidden allowFontScaling={false} style={[{ fontFamily: 'icomoon', fontSize: size, color }, style]}>
      {String.fromCodePoint(ICON_GLYPHS[name])}
    </Text>
  );
}
