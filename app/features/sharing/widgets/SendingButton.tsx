import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';

/** Stands in the place of a button while its request runs, so that it is not sent twice. */
export const SendingButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.button, style]} accessible role="status" aria-busy aria-label={strings('loading')}>
    <ActivityIndicator size="large" color="white" aria-hidden />
  </View>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.grossMotorTint,
  },
});
