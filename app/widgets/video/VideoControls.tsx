import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '../../config/strings';
import { IconButton } from '../Touchable';
import { DefaultText } from '../texts';
import { SeekBar } from './SeekBar';
import { VideoFailure } from './VideoFailure';

interface VideoControlsProps {
  paused: boolean;
  waiting: boolean;
  /** It could not be loaded; "Play" tries again. */
  hasFailed: boolean;
  time: number;
  duration: number;
  onBack: () => void;
  /** False stops it. */
  onPlay: (isWanted: boolean) => void;
  onSeek: (seconds: number) => void;
}

const SKIP = 10;

export function VideoControls({ paused, waiting, hasFailed, time, duration, ...on }: VideoControlsProps) {
  const { onBack, onPlay, onSeek } = on;
  const { top, bottom, left, right } = useSafeAreaInsets(); // in landscape the phone's own buttons are at the side
  const skip = (seconds: number) => onSeek(Math.min(Math.max(time + seconds, 0), duration));
  return (
    <View
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
      pointerEvents="box-none"
    >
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
            onPress={() => onPlay(paused)}
            style={styles.play}
          />
          {waiting && !paused && (
            <View style={styles.waiting} pointerEvents="none">
              <ActivityIndicator size={72} color="white" aria-hidden />
            </View>
          )}
        </View>
        <IconButton
          name="fast-forward-10"
          size={32}
          color="white"
          label={strings('skip_forward')}
          onPress={() => skip(SKIP)}
        />
        {hasFailed && (
          <View style={styles.failure} pointerEvents="none">
            <VideoFailure />
          </View>
        )}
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
  failure: { position: 'absolute', top: '100%', left: 0, right: 0, alignItems: 'center' },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  time: { color: 'white', fontSize: 14, fontVariant: ['tabular-nums'] },
});
