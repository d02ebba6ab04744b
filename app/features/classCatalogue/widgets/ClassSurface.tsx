import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';

interface ClassSurfaceProps {
  /** What assistive technology reads out. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A card that opens by a tap anywhere but on its own controls. Its touch area lies below the content: boxes that hold
 * controls are `box-none`, all others `none`, so that taps fall through them.
 */
export const ClassSurface = ({ label, onPress, style, children }: ClassSurfaceProps) => (
  <View style={[styles.card, style]}>
    <Touchable label={label} onPress={useSingleTap(onPress)} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: 'white', boxShadow: '0 2px 5px rgba(153,160,172,0.3)' },
});
