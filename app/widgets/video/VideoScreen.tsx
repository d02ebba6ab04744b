import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { strings } from '../../config/strings';
import { useWithoutTouch } from '../../platform/withoutTouch';
import { Layer } from '../layers/Layer';
import { useLandscape } from './useLandscape';
import { Video } from './Video';
import type { VideoHandle, VideoProps } from './Video.types';
import { VideoControls } from './VideoControls';

interface VideoScreenProps
  extends Pick<VideoProps, 'address' | 'repeat' | 'startAt' | 'onProgress' | 'onPlayingChange'> {
  visible: boolean;
  label: string;
  /** Turns phones to landscape while the film is open. */
  landscape?: boolean;
  onBack: () => void;
  onEnd?: () => void;
  /** Drawn over the film. */
  children?: ReactNode;
}

/** A film on the whole screen, with controls that leave while it runs. It begins at once, and says so when it cannot. */
export function VideoScreen({ visible, landscape = true, onBack, ...film }: VideoScreenProps) {
  useLandscape(visible && landscape);
  return (
    <Layer visible={visible} label={film.label} dim={1} onClose={onBack}>
      {(progress) => (
        <Animated.View style={[styles.screen, { opacity: progress }]}>
          <StatusBar hidden showHideTransition="slide" />
          <Film {...film} onBack={onBack} />
        </Animated.View>
      )}
    </Layer>
  );
}

const CONTROLS_SHOWN_FOR = 4000;

function Film({ label, onBack, onProgress, onPlayingChange, children, ...film }: Omit<VideoScreenProps, 'visible'>) {
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(false);
  const [waiting, setWaiting] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [{ time, duration }, setPosition] = useState({ time: film.startAt ?? 0, duration: 0 });
  const controls = useControls(paused || waiting);

  const play = (isWanted: boolean) => {
    controls.show();
    setPaused(!isWanted);
    if (hasFailed) setWaiting(true); // it is loaded anew
    setFailed(false);
  };

  return (
    <View style={styles.screen}>
      <Video
        {...film}
        isAlone
        ref={video}
        label={label}
        paused={paused}
        onWaitingChange={setWaiting}
        onFail={() => setFailed(true)}
        onPlayingChange={(playing) => {
          setPaused(!playing);
          onPlayingChange?.(playing);
        }}
        onProgress={(at, length) => {
          setPosition({ time: at, duration: length });
          onProgress?.(at, length);
        }}
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        style={StyleSheet.absoluteFill}
        role="button"
        aria-label={strings('show_controls')}
        aria-hidden={controls.shown}
        tabIndex={controls.shown ? -1 : 0}
        onPress={() => (hasFailed ? play(true) : controls.toggle())}
      />
      {controls.shown && (
        <VideoControls
          paused={paused}
          waiting={waiting}
          hasFailed={hasFailed}
          time={time}
          duration={duration}
          onBack={onBack}
          onPlay={play}
          onSeek={(seconds) => {
            controls.show();
            setPosition({ time: seconds, duration });
            video.current?.seek(seconds);
          }}
        />
      )}
      {children}
    </View>
  );
}

/**
 * Shown while the film is not running, and for a while after each touch. With a screen reader or a keyboard they are
 * always shown.
 */
function useControls(stands: boolean) {
  const stay = useWithoutTouch() || stands;
  const [touched, setTouched] = useState(1); // 0 hides them
  useEffect(() => {
    if (stay || touched === 0) return;
    const timer = setTimeout(() => setTouched(0), CONTROLS_SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [stay, touched]);
  const show = () => setTouched((count) => count + 1);
  return { shown: stay || touched > 0, show, toggle: () => (touched > 0 ? setTouched(0) : show()) };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
