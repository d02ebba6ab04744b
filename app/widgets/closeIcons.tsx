import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../config/strings';
import { OnGround } from './AccountGround';
import { IconButton } from './Touchable';

/** The close button at the top right of a full-screen form. */
export const TopCloseIcon = ({ onBackPress }: { onBackPress?: () => void }) => (
  <View style={styles.topRow}>
    <IconButton name="close" size={30} color={use(OnGround)} label={strings('close')} onPress={onBackPress} />
  </View>
);

interface CloseIconProps {
  onPress?: () => void;
  iconColor?: string;
}

/** A filled circle with a cross in the corner of whatever it stands in. */
export const CloseIcon = ({ onPress, iconColor }: CloseIconProps) => (
  <IconButton
    name="close-circle"
    size={40}
    color={iconColor}
    label={strings('close')}
    onPress={onPress}
    style={styles.corner}
  />
);

const styles = StyleSheet.create({
  topRow: { flexDirection: 'row-reverse', paddingTop: 10, paddingHorizontal: 3 },
  corner: { position: 'absolute', top: 0, right: 0, margin: 8 },
});
