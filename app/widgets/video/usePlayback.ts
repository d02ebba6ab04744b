import { useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { onCallEnd } from '../../platform/calls';
import { onReturn } from '../../platform/returns';
import type { VideoProps } from './Video.types';

type Playback = Pick<VideoProps, 'onPlayingChange' | 'onEnd'> & { paused: boolean; repeat: boolean };

/** A call and the end of its film are reported within this time, in either order. */
const AT_ONCE = 2000;

/**
 * Starts and stops a film as `paused` says, and reports when it stops for another reason. A film that is loading, or
 * whose app is in the background, has not stopped: it goes on afterwards. So does one that a phone call has stopped.
 */
export function usePlayback(player: VideoPlayer, { paused, repeat, onPlayingChange, onEnd }: Playback) {
  const isWaiting = useRef(false);
  const hasStopped = useRef(false);
  const stoppedAt = useRef(0); // stopped by something other than the user; 0 if not
  const isAtEnd = useRef(false);
  const change = useRef(onPlayingChange);
  change.current = onPlayingChange;

  useEffect(() => {
    if (paused) {
      // one that has stopped by itself may go on at once; an order to stop would keep it from that
      if (!hasStopped.current) player.pause();
      return;
    }
    hasStopped.current = false;
    if (isAtEnd.current) player.replay();
    else player.play();
    isAtEnd.current = false;
    return onReturn((isLate) => {
      if (isLate)
        change.current?.(false); // else it would go on hours later, and wake a sleeping baby
      else player.play();
    });
  }, [player, paused]);

  useEffect(
    () =>
      onCallEnd((since) => {
        if (Math.abs(stoppedAt.current - since) < AT_ONCE) player.play();
      }),
    [player],
  );

  useEventListener(player, 'statusChange', ({ status }) => {
    isWaiting.current = status === 'loading';
  });
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (!isPlaying && (isWaiting.current || AppState.currentState !== 'active')) return;
    if (isPlaying && paused && !hasStopped.current) return; // the answer to an earlier command
    hasStopped.current = !isPlaying;
    stoppedAt.current = isPlaying || paused ? 0 : Date.now();
    onPlayingChange?.(isPlaying);
  });
  useEventListener(player, 'playToEnd', () => {
    onEnd?.();
    if (repeat) player.replay();
    else isAtEnd.current = true;
  });

  return {
    seek(seconds: number) {
      isAtEnd.current = false;
      player.currentTime = seconds;
    },
  };
}
