import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { strings } from '../../config/strings';
import { IconButton } from '../Touchable';
import { DefaultText } from '../texts';
import { SeekBar } from './SeekBar';

interface VideoControlsProps {
  paused: boolean;
  waiting: boolean;
  time: number;
  duration: number;
  onBack: () => void;
  onPausedChange: (paused: boolean) => void;
  onSeek: (seconds: number) => void;
}

const SKIP = 10;

export function VideoControls({ paused, waiting, time, duration, onBack, onPausedChange, onSeek }: VideoControlsProps) {
  const skip = (seconds: number) => onSeek(Math.min(Math.max(time + seconds, 0), duration));
  return (
    <View style={styles.screen} pointerEvents="box-none">
      <IconButton
        name="arrow-left"
        size={28}
        color="white"
        label={strings('back')}
        onPress={onBack}
        style={styles.back}
      />
      <View style={styles.middle} pointerEvents="box-none">
        <IconButton name="rewind-10" size={32} color="white" label={strings('skip_back')} onPress={() => skip(-SKIP)} />
        <View>
          <IconButton
            name={paused ? 'play' : 'pause'}
            size={52}
            color="white"
            label={strings(paused ? 'play' : 'pause')}
            onPress={() => onPausedChange(!paused)}
            style={styles.play}
          />
          {waiting && !paused && (
            <ActivityIndicator size={72} color="white" aria-hidden style={styles.waiting} pointerEvents="none" />
          )}
        </View>
        <IconButton
          name="fast-forward-10"
          size={32}
          color="white"
          label={strings('skip_forward')}
          onPress={() => skip(SKIP)}
        />
      </View>
      <View style={styles.bottom}>
        <DefaultText title={clock(time)} style={styles.time} />
        <SeekBar label={strings('position_in_video')} time={time} duration={duration} onSeek={onSeek} />
        <DefaultText title={clock(duration)} style={styles.time} />
      </View>
    </View>
  );
}

const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', backgroundColor: 'rgba(0,0,0,0.35)' },
  back: { alignSelf: 'flex-start', margin: 12 },
  middle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 28 },
  play: { width: 72, height: 72 },
  waiting: { position: 'absolute' },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  time: { color: 'white', fontSize: 14, fontVariant: ['tabular-nums'] },
});
