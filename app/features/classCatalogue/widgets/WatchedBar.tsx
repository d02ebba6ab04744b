import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';

interface WatchedBarProps {
  progress: number;
  /** How dark the picture is behind the bar. */
  shade?: number;
}

/** Along the lower edge of a picture: how much has been watched, in percent. Nothing before the first minute. */
export function WatchedBar({ progress, shade = 0.3 }: WatchedBarProps) {
  if (!(progress > 0)) return null;
  const share = Math.min(progress, 100);
  const percent = Math.round(share);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${percent} %`}
      aria-valuenow={percent}
      style={[styles.track, { backgroundColor: `rgba(0,0,0,${shade})` }]}
    >
      <View style={[styles.bar, { width: `${share}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { height: 5, backgroundColor: COLORS.grossMotorTint },
});
