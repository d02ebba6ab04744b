import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface EdgeBadgeProps {
  size: number;
  color: string;
  /** Leaves a white disc of this size inside, so that the colour is a ring. */
  inner?: number;
  children: ReactNode;
}

const circle = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/** A round badge in the middle of a card's upper edge, half above it. */
export const EdgeBadge = ({ size, color, inner, children }: EdgeBadgeProps) => (
  <View style={[styles.badge, { top: -size / 2 }, circle(size, color)]} pointerEvents="none">
    {inner ? <View style={[styles.middle, circle(inner, 'white')]}>{children}</View> : children}
  </View>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
