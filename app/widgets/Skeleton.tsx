import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../config/constants';
import { strings } from '../config/strings';
import { isWeb } from '../platform/device';
import { Card } from './Card';

interface SkeletonProps {
  style?: StyleProp<ViewStyle>;
}

/** A grey shape that breathes where content is on its way. */
export const Skeleton = ({ style }: SkeletonProps) =>
  isWeb ? <View style={[styles.shape, style, inBrowser.breathing]} /> : <Breathing style={style} />;

function Breathing({ style }: SkeletonProps) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const to = (toValue: number) =>
      // biome-ignore lint/plugin: nothing moves, and without a duration it would never end
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true, isInteraction: false });
    const breathing = Animated.loop(Animated.sequence([to(0.45), to(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);
  return <Animated.View style={[styles.shape, style, { opacity }]} />;
}

// A page full of shapes that are moved by code would keep a browser too busy to load what they wait for.
const inBrowser = StyleSheet.create({
  breathing: {
    animationKeyframes: [{ from: { opacity: 1 }, to: { opacity: 0.45 } }],
    animationDuration: '700ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

/** Stands for a card with a picture, a title and two lines. */
export const SkeletonCard = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Card style={[styles.card, style]}>
    <View accessible role="status" aria-label={strings('loading')}>
      <Skeleton style={styles.picture} />
      <Skeleton style={styles.title} />
      <Skeleton style={styles.line} />
      <Skeleton style={[styles.line, styles.lastLine]} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  shape: { backgroundColor: COLORS.tabMenuInactive, borderRadius: 6 },
  card: { margin: 10 },
  picture: { height: 150, marginBottom: 16 },
  title: { height: 18, width: '60%', marginBottom: 12 },
  line: { height: 12, marginBottom: 8 },
  lastLine: { width: '80%' },
});
