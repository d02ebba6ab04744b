import { useEffect, useRef, useState } from 'react';
import { noteFilm } from '../../platform/touches';
import { Player } from './Player';
import type { VideoProps } from './Video.types';

/**
 * A film without controls. One that could not be loaded has stopped; the next order to play loads it anew, from where it
 * stood.
 */
export function Video({ paused = false, startAt = 0, onProgress, onPlayingChange, onFail, ...film }: VideoProps) {
  const place = useRef(startAt);
  const [wasPaused, setWasPaused] = useState(paused);
  const [hasFailed, setFailed] = useState(false);
  const [tries, setTries] = useState(0);
  useEffect(() => () => noteFilm(place, false), []);
  useEffect(() => {
    if (paused) noteFilm(place, false); // phones tell nothing of one that was still loading
  }, [paused]);
  if (wasPaused !== paused) {
    setWasPaused(paused);
    if (!paused && hasFailed) {
      setFailed(false);
      setTries(tries + 1);
    }
  }
  return (
    <Player
      {...film}
      key={tries} // a player that has failed does not recover on every phone
      paused={paused}
      startAt={place.current}
      onPlayingChange={(playing) => {
        noteFilm(place, playing);
        onPlayingChange?.(playing);
      }}
      onProgress={(time, duration) => {
        if (hasFailed || duration === 0) return; // nothing is there
        place.current = time;
        onProgress?.(time, duration);
      }}
      onFail={() => {
        setFailed(true);
        noteFilm(place, false);
        onPlayingChange?.(false);
        onFail?.();
      }}
    />
  );
}
