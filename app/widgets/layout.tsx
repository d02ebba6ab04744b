import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { COLORS } from '../config/constants';
import { isIOS, isTablet } from '../platform/device';

interface BoxProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The outer box of a screen, clear of the notch and the home indicator. */
export function Container({ children, style }: BoxProps) {
  const Box = isIOS ? SafeAreaView : View;
  return <Box style={[styles.fill, style]}>{children}</Box>;
}

export const Space = ({ height }: { height?: number }) => <View style={{ height }} />;

interface LineProps {
  color?: ColorValue;
  customStyle?: StyleProp<ViewStyle>;
}

export const Line = ({ color = COLORS.lineColor, customStyle }: LineProps) => (
  <View style={[styles.line, customStyle, { backgroundColor: color }]} />
);

/** Lays its content side by side on tablets, one below the other on phones. */
export const MonthHeaderCard = ({ children, style }: BoxProps) => (
  <View style={[styles.monthHeader, style]}>{children}</View>
);

/** Draws nothing: headers have no picture any more. */
export const HeaderImage = () => null;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { height: 0.5, alignSelf: 'stretch' },
  monthHeader: { flex: 1, justifyContent: 'center', padding: 10, flexDirection: isTablet ? 'row' : 'column' },
});
