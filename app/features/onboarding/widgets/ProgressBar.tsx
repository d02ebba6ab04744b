import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';

/** @param value from 0 to 1 */
export const ProgressBar = ({ value, style }: { value: number; style?: StyleProp<ViewStyle> }) => (
  <View
    accessible
    role="progressbar"
    aria-valuenow={Math.round(value * 100)}
    aria-label={strings('loading')}
    style={[styles.bar, style]}
  >
    <View style={[styles.done, { width: `${value * 100}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.paleGrey },
  done: { height: '100%', borderRadius: 4, backgroundColor: COLORS.grossMotorTint },
});
