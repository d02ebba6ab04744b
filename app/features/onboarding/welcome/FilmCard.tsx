import { useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { Touchable } from '../../../widgets/Touchable';
import { Video } from '../../../widgets/video/Video';
import type { VideoProps } from '../../../widgets/video/Video.types';
import { VideoFailure } from '../../../widgets/video/VideoFailure';

/** "poster": not begun, or stopped for good. */
export type FilmState = 'poster' | 'playing' | 'paused';

interface FilmCardProps extends Pick<VideoProps, 'address' | 'startAt' | 'onProgress'> {
  state: FilmState;
  onChange: (change: (state: FilmState) => FilmState) => void;
  onPress: () => void;
  poster: ImageSourcePropType;
  /** What the film shows. */
  title: string;
  frame: ImageStyle;
}

/** A film that a tap starts and pauses. Stopped by its end, the browser or a failure it shows its poster again. */
export function FilmCard({ state, onChange, onPress, poster, title, frame, ...film }: FilmCardProps) {
  const [hasFailed, setFailed] = useState(false);
  const stop = () => onChange((now) => (now === 'playing' ? 'poster' : now));
  return (
    <Touchable
      label={`${strings(state === 'playing' ? 'pause' : 'play')}: ${title}`}
      onPress={() => {
        setFailed(false);
        onPress();
      }}
      style={[frame, styles.frame]}
    >
      <View style={[StyleSheet.absoluteFill, styles.layers]} pointerEvents="none">
        <Image source={poster} style={styles.poster} resizeMode="cover" />
        {state === 'poster' && (hasFailed ? <VideoFailure /> : <Image source={play} style={styles.play} />)}
        {state !== 'poster' && (
          <Video
            {...film}
            paused={state === 'paused'}
            fit="cover"
            onPlayingChange={(playing) => !playing && stop()}
            onFail={() => {
              setFailed(true);
              onChange(() => 'poster');
            }}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </Touchable>
  );
}

const play = require('../../../../src/assets/images/v4/play.png');

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  layers: { alignItems: 'center', justifyContent: 'center' },
  poster: { position: 'absolute', width: '100%', height: '100%' },
  play: { width: 64, height: 64 },
});
