import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '../../config/constants';
import { Path, Svg } from '../../platform/svg';
import { DRAWINGS } from './drawings';

export type IconName = keyof typeof DRAWINGS;

export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing beside a text or in a button. The name for screen readers belongs to what it stands in. */
export function Icon({ name, size = 24, color = COLORS.defaultText, style }: IconProps) {
  return (
    <View style={[{ width: size, height: size }, style]} aria-hidden>
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Path d={DRAWINGS[name]} fill={color} />
      </Svg>
    </View>
  );
}
