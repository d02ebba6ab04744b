import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';

interface WatchedBarProps {
  progress: number;
  /** How dark the picture is behind the bar. */
  shade?: number;
}

const percentOf = (progress: number | string) => Math.round(Math.min(Number(progress), 100));

/** "40 %"; nothing before the first minute. */
export const watchedText = (progress: number | string): string | undefined =>
  Number(progress) > 0 ? `${percentOf(progress)} %` : undefined;

/** Along the lower edge of a picture: how much has been watched, in percent. Nothing before the first minute. */
export function WatchedBar({ progress, shade = 0.3 }: WatchedBarProps) {
  if (!(progress > 0)) return null;
  const share = Math.min(progress, 100);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={watchedText(progress)}
      aria-valuenow={percentOf(progress)}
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
