import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import type { VideoProps } from './Video.types';

/** A film without controls. Its sound plays whatever the silent switch says. */
export function Video({ address, paused = false, muted = false, startAt = 0, fit = 'contain', ...props }: VideoProps) {
  const { repeat, label, onProgress, onPlayingChange, onWaitingChange, onEnd, onFail, style, ref } = props;
  const player = useVideoPlayer(address ?? null, (created) => {
    created.timeUpdateEventInterval = 0.5;
    created.currentTime = startAt;
  });

  useEffect(() => {
    player.muted = muted;
  }, [player, muted]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'playingChange', ({ isPlaying }) => onPlayingChange?.(isPlaying));
  useEventListener(player, 'statusChange', ({ status }) => {
    onWaitingChange?.(status === 'loading');
    if (status === 'error') onFail?.();
  });
  useEventListener(player, 'playToEnd', () => {
    onEnd?.();
    if (repeat) player.replay();
  });

  return <VideoView player={player} nativeControls={false} contentFit={fit} aria-label={label} style={style} />;
}
