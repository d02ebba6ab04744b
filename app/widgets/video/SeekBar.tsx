import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/constants';
import { TOUCH_SIZE } from '../Touchable';
import type { SeekBarProps } from './SeekBar.types';

const STEP = 10;

/** Where the film stands. It moves with the finger and seeks when that lets go. */
export function SeekBar({ label, time, duration, onSeek }: SeekBarProps) {
  const width = useRef(1);
  const [dragged, setDragged] = useState<number>();
  const under = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(Math.max(nativeEvent.locationX / width.current, 0), 1) * duration;
  const shown = dragged ?? time;
  return (
    <View
      accessible
      accessibilityRole="adjustable" // an iPhone takes no steps from the role "slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={Math.round(duration)}
      aria-valuenow={Math.round(shown)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onSeek(time + (nativeEvent.actionName === 'increment' ? STEP : -STEP))
      }
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => duration > 0}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => setDragged(under(event))}
      onResponderMove={(event) => setDragged(under(event))}
      onResponderRelease={(event) => {
        onSeek(under(event));
        setDragged(undefined);
      }}
      style={styles.area}
    >
      <View style={styles.track} pointerEvents="none">
        <View style={[styles.played, { width: `${duration > 0 ? (shown / duration) * 100 : 0}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, height: TOUCH_SIZE, justifyContent: 'center' },
  track: { height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,0.4)' },
  played: { height: 5, backgroundColor: COLORS.grossMotorTint },
});
