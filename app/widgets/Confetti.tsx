/*
 * Runs a single animated clock from 0 to the end of the fall, and every piece derives its position
 * and rotation from that clock. The clock is linear, so its value is the number of milliseconds
 * elapsed.
 */
import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '../config/constants';
import { isWeb } from '../platform/device';
import { timing } from '../platform/motion';

const PIECES = 70;
const BETWEEN_PIECES = 20;
const FALL = 2000;
const COLOURS = [COLORS.grossMotorTint, COLORS.fineMotorTint, COLORS.primary, COLORS.sensoryTint, COLORS.catSpeechTint];

/** Lets coloured paper fall once over the whole screen. It is above everything, and touches pass through it. */
export function Confetti() {
  const { width, height } = useWindowDimensions();
  const elapsed = useRef(new Animated.Value(0)).current;
  // 70 * 20 + 2000 = 3400 ms. The last piece sets off at 69 * 20 = 1380 and lands at 3380, just
  // before the clock stops.
  const duration = PIECES * BETWEEN_PIECES + FALL;

  useEffect(() => {
    const fall = timing(elapsed, {
      toValue: duration,
      duration,
      easing: Easing.linear,
      useNativeDriver: !isWeb,
    });
    fall.start();
    return () => fall.stop();
  }, [elapsed, duration]);

  // Memoised because of the random numbers: drawn again at each render, they would make the pieces
  // jump.
  const pieces = useMemo(
    () =>
      Array.from({ length: PIECES }, (_, at) => {
        // Piece 10 falls from 200 to 2200 ms. Clamping keeps it above the screen before that and
        // below it afterwards.
        const time = [at * BETWEEN_PIECES, at * BETWEEN_PIECES + FALL];
        const moved = (outputRange: number[] | string[]) =>
          elapsed.interpolate({ inputRange: time, outputRange, extrapolate: 'clamp' });
        const drift = (Math.random() - 0.5) * 120;
        // In degrees: 360 to 1080, which is one to three full turns.
        const turns = 360 + Math.random() * 720;
        return {
          left: Math.random() * width,
          backgroundColor: COLOURS[at % COLOURS.length],
          transform: [
            { translateY: moved([-30, height + 30]) },
            { translateX: moved([0, drift]) },
            { rotate: moved(['0deg', `${turns}deg`]) },
          ],
        };
      }),
    [elapsed, width, height],
  );

  return (
    <View style={styles.screen} pointerEvents="none" aria-hidden>
      {pieces.map((piece, at) => (
        <Animated.View key={at} style={[styles.piece, piece]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 1000 },
  piece: { position: 'absolute', top: 0, width: 9, height: 14, borderRadius: 2 },
});
