import { type ReactNode, useMemo } from 'react';
import {
  type ColorValue,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../config/constants';
import { isTablet } from '../platform/device';

interface BoxProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

interface ContainerProps extends BoxProps {
  /** Its list or form reaches down to the edge of the window and keeps its own end clear (`useClearEnd`). */
  scrolls?: boolean;
}

/**
 * The outer box of a screen. It keeps clear of the clock, the camera, the home indicator and the buttons of the system.
 * Insets are those that are left: below a header there is none at the top.
 */
export function Container({ children, style, scrolls = false }: ContainerProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { above, below } = paddingsOf(style);
  return (
    <View style={[styles.fill, style, { paddingTop: above + top, paddingBottom: below + (scrolls ? 0 : bottom) }]}>
      <EdgesTaken top bottom={!scrolls}>
        {children}
      </EdgesTaken>
    </View>
  );
}

/**
 * The style for the content of a list or form that reaches down to the edge of the window: its end keeps clear of the
 * edge.
 */
export function useClearEnd(style?: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const { bottom } = useSafeAreaInsets();
  return bottom === 0 ? style : [style, { paddingBottom: paddingsOf(style).below + bottom }];
}

/** A scroll view that reaches down to the edge of the window. */
export const PageScroll = ({ contentContainerStyle, ...scroll }: ScrollViewProps) => (
  <ScrollView {...scroll} contentContainerStyle={useClearEnd(contentContainerStyle)} />
);

type Paddings = Partial<Record<'padding' | 'paddingVertical' | 'paddingTop' | 'paddingBottom', number>>;

function paddingsOf(style: StyleProp<ViewStyle>) {
  const { padding = 0, paddingVertical = padding, ...own } = (StyleSheet.flatten(style) ?? {}) as Paddings;
  return { above: own.paddingTop ?? paddingVertical, below: own.paddingBottom ?? paddingVertical };
}

interface EdgesTakenProps {
  top?: boolean;
  bottom?: boolean;
  children?: ReactNode;
}

/** For content below a header or above a bar that keeps clear of the edge of the window itself. */
export function EdgesTaken({ top, bottom, children }: EdgesTakenProps) {
  const insets = useSafeAreaInsets();
  const left = useMemo(
    () => ({ ...insets, ...(top && { top: 0 }), ...(bottom && { bottom: 0 }) }),
    [insets, top, bottom],
  );
  return <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>;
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

/** Draws nothing: headers no longer have a picture. */
export const HeaderImage = () => null;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { height: 0.5, alignSelf: 'stretch' },
  monthHeader: { flex: 1, justifyContent: 'center', padding: 10, flexDirection: isTablet ? 'row' : 'column' },
});
