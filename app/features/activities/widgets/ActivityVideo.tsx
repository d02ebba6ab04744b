import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isWeb, useWindowSize } from '../../../platform/device';
import { timing } from '../../../platform/motion';
import { CategoryImage, DefaultText } from '../../../widgets';
import { useAtRest } from '../../../widgets/layers/useAtRest';
import { Touchable } from '../../../widgets/Touchable';
import { Video } from '../../../widgets/video/Video';
import { VideoFailure } from '../../../widgets/video/VideoFailure';
import type { ExerciseRecord } from '../../program/exercises';
import { setVideoThumbnailImages } from '../../program/setVideoThumbnailImages';

interface ActivityVideoProps {
  activity: ExerciseRecord;
  /** Follows another activity in the same sheet. */
  isNext: boolean;
  onPlay: (isFirst: boolean) => void;
  /** Lies over the frame when the film has ended. */
  atEnd: (size: { width: number; height: number }) => ReactNode;
}

type Stage = 'new' | 'playing' | 'paused' | 'ended' | 'failed';

const FADE = 2000;

/** An activity's film. A tap starts and stops it. */
export function ActivityVideo({ activity, isNext, onPlay, atEnd }: ActivityVideoProps) {
  const [stage, setStage] = useState<Stage>('new');
  const [isLoading, setLoading] = useState(false);
  const { width, height } = useWindowSize(); // on a tablet held sideways the title would be out of sight
  const [size, setSize] = useState({ width: 0, height: 0 });
  const hasPlayed = useRef(false);
  const [isLoaded, setLoaded] = useState(false);
  useAtRest(true, () => setLoaded(true)); // the film would hold up the sheet's first frames
  const label = useFading(isNext);

  const address = activity.vimeo_sd;
  const isPlaying = stage === 'playing';
  const press = () => {
    label.fadeOut();
    if (!isPlaying) {
      onPlay(!hasPlayed.current);
      hasPlayed.current = true;
    }
    setLoaded(true);
    setStage(isPlaying ? 'paused' : 'playing');
  };

  /** Calls stop a film, too, and it goes on after them. */
  const follow = (playing: boolean) =>
    setStage((now) => {
      if (now !== 'playing' && now !== 'paused') return now;
      return playing ? 'playing' : 'paused';
    });

  return (
    <View
      style={[styles.frame, { height: Math.min((width * 9) / 16, height * 0.5) }]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {address && isLoaded && (
        <Video
          address={address}
          paused={!isPlaying}
          fit="cover"
          onWaitingChange={setLoading}
          onPlayingChange={follow}
          onEnd={() => setStage('ended')}
          onFail={() => setStage((now) => (now === 'new' ? now : 'failed'))}
          style={StyleSheet.absoluteFill}
        />
      )}
      {(stage === 'new' || stage === 'ended' || stage === 'failed') && <Poster activity={activity} />}
      {isPlaying && isLoading && <ActivityIndicator size="large" color="white" style={styles.middle} aria-hidden />}
      {address && stage !== 'ended' && (
        <Touchable label={strings(isPlaying ? 'pause' : 'play')} onPress={press} style={styles.middle}>
          {stage === 'new' && <Image source={PLAY} style={styles.play} />}
        </Touchable>
      )}
      {stage === 'failed' && (
        <View style={styles.middle} pointerEvents="none">
          <VideoFailure title={strings('video_does_not_load')} />
        </View>
      )}
      {Boolean(activity.activity_label) && stage !== 'ended' && (
        <Animated.View style={[styles.label, { opacity: label.opacity }]} pointerEvents="none">
          <DefaultText title={activity.activity_label} style={styles.labelText} />
        </Animated.View>
      )}
      {stage === 'ended' && atEnd(size)}
    </View>
  );
}

/** The film's still picture. An activity that is newer than this release shows its category instead. */
function Poster({ activity }: { activity: ExerciseRecord }) {
  const picture = setVideoThumbnailImages(activity.id);
  if (picture) return <Image source={picture} style={styles.picture} />;
  return (
    <View style={styles.noPicture}>
      <CategoryImage category={activity.category} size={150} color="white" />
    </View>
  );
}

function useFading(fadesIn: boolean) {
  const opacity = useRef(new Animated.Value(fadesIn ? 0 : 1)).current;
  const fade = (toValue: number) => timing(opacity, { toValue, duration: FADE, useNativeDriver: !isWeb }).start();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the activity comes up
  useEffect(() => {
    if (fadesIn) fade(1);
  }, []);
  return { opacity, fadeOut: () => fade(0) };
}

const PLAY = require('../../../../src/assets/images/v4/play.png');

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden', backgroundColor: 'white' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: 64, height: 64 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  noPicture: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.primary_100,
  },
  label: {
    position: 'absolute',
    top: 10,
    left: 10,
    maxWidth: '80%',
    padding: 10,
    borderRadius: 5,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  labelText: { color: 'white', fontSize: FONTSIZE.bodyText },
});
