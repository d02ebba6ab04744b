import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '../config/constants';
import { strings } from '../config/strings';
import { IconButton, TOUCH_SIZE } from './Touchable';
import { useSingleTap } from './useSingleTap';

interface BackButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A white circle with an arrow. A second quick tap is ignored, else it would leave two pages. */
export const BackButton = ({ onPress, style }: BackButtonProps) => (
  <IconButton
    name="arrow-left"
    size={22}
    color={COLORS.titleText}
    label={strings('back')}
    onPress={useSingleTap(onPress)}
    hitSlop={12}
    style={[styles.circle, style]}
  />
);

const styles = StyleSheet.create({
  circle: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    borderRadius: TOUCH_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(41,51,64,0.25)',
  },
});
