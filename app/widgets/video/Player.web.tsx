import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './Video.types';

const REPORT_EVERY = 500;

/** The player of the browser. */
export function Player({ address, paused = false, muted = false, startAt = 0, fit = 'contain', ...props }: VideoProps) {
  const { repeat, label, onProgress, onPlayingChange, onWaitingChange, onEnd, onFail, style, ref } = props;
  const video = useRef<HTMLVideoElement>(null);
  const report = useRef(onProgress);
  report.current = onProgress;

  /**
   * Starts the film. Browsers refuse sound that the user has not asked for, and report an error if a film is stopped
   * while it is starting. Only real failures are reported.
   */
  const play = () => video.current?.play().catch(() => video.current?.error ?? onPlayingChange?.(false));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another film begins anew
  useEffect(() => {
    if (paused) video.current?.pause();
    else play();
  }, [paused, address]);

  useEffect(() => {
    const timer = setInterval(() => {
      const { currentTime = 0, duration = 0 } = video.current ?? {};
      report.current?.(currentTime, duration || 0);
    }, REPORT_EVERY);
    return () => clearInterval(timer);
  }, []);

  const seek = (seconds: number) => {
    if (video.current) video.current.currentTime = seconds;
  };
  useImperativeHandle(ref, () => ({ seek }));

  return (
    <View style={style}>
      <video
        ref={video}
        src={address}
        aria-label={label}
        muted={muted}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: fit }}
        onLoadedMetadata={() => startAt > 0 && seek(startAt)}
        onPlay={() => onPlayingChange?.(true)}
        onPause={() => onPlayingChange?.(false)}
        onWaiting={() => onWaitingChange?.(true)}
        onPlaying={() => onWaitingChange?.(false)}
        onError={onFail}
        onEnded={() => {
          onEnd?.();
          if (repeat) play();
        }}
      />
    </View>
  );
}
