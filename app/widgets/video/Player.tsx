import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { usePlayback } from './usePlayback';
import type { VideoProps } from './Video.types';

/** The player of the phone. It has sound even if the phone is set to silent. */
export function Player({ address, paused = false, muted = false, startAt = 0, fit = 'contain', ...props }: VideoProps) {
  const {
    repeat = false,
    isAlone,
    label,
    onProgress,
    onPlayingChange,
    onWaitingChange,
    onEnd,
    onFail,
    style,
    ref,
  } = props;
  const player = useVideoPlayer(address ?? null, (created) => {
    created.timeUpdateEventInterval = 0.5;
    created.currentTime = startAt;
  });
  const { seek } = usePlayback(player, { paused, repeat, onPlayingChange, onEnd });

  useEffect(() => {
    player.muted = muted;
  }, [player, muted]);
  useImperativeHandle(ref, () => ({ seek }));

  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'statusChange', ({ status }) => {
    onWaitingChange?.(status === 'loading');
    if (status === 'error') onFail?.();
  });

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={fit}
      // Android's cheaper kind of view is a hole in the window, which does not move with the page and cannot be cut off
      // by a frame
      surfaceType={isAlone ? 'surfaceView' : 'textureView'}
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={style}
    />
  );
}
