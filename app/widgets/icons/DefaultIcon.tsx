import type { StyleProp, TextStyle } from 'react-native';
import { type GlyphName, ICON_GLYPHS } from '../../config/glyphs';
import { isWeb } from '../../platform/device';
import { Text } from '../texts';

interface DefaultIconProps {
  name: GlyphName;
  size?: number;
  color?: string;
  /** What it says, where no text beside it does; it is read out with the control that it stands in. */
  label?: string;
  style?: StyleProp<TextStyle>;
}

/** A pictogram of the app's own icon font. */
export function DefaultIcon({ name, size = 12, color, label, style }: DefaultIconProps) {
  return (
    <Text
      aria-hidden={!label}
      aria-label={label}
      role={isWeb && label ? 'img' : undefined} // only browsers need it to heed the label
      allowFontScaling={false}
      style={[{ fontFamily: 'icomoon', fontSize: size, color }, style]}
    >
      {String.fromCodePoint(ICON_GLYPHS[name])}
    </Text>
  );
}
