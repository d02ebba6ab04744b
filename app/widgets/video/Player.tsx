import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';
import { usePlayback } from './usePlayback';
import type { VideoProps } from './Video.types';

/** The phones' own player. Its sound plays whatever the silent switch says. */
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
      // Android's cheaper way is a hole in the window, which neither moves with a page nor is cut by a frame
      surfaceType={isAlone ? 'surfaceView' : 'textureView'}
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={style}
    />
  );
}
