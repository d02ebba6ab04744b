import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { VIDEO_STREAM_INTERVAL } from '../../../config/constants';
import { useAppDispatch } from '../../../core/store/hooks';
import { VideoScreen } from '../../../widgets/video/VideoScreen';
import { positionText } from '../lessonRules';
import { sessionStream } from '../positions';

interface ClassFilmProps {
  address: string;
  label: string;
  /** The enrolment by which the film is seen. */
  groupId: number | null | undefined;
  /** The second at which to begin. */
  startAt?: number;
  /** The film stands at this position, "HH:MM:SS". */
  onStop?: (position: string) => void;
  onClose: () => void;
}

/** Plays a lesson or a recording on the whole screen, from its opening to its closing. */
export function ClassFilm({ address, label, groupId, startAt, onStop, onClose }: ClassFilmProps) {
  const isPlaying = useRef(true);
  const [hasEnded, setEnded] = useState(false);
  const { moved, stopped } = usePosition(onStop);
  useWatchTime(hasEnded ? undefined : groupId, isPlaying);

  return (
    <VideoScreen
      visible
      label={label}
      address={address}
      startAt={startAt}
      onProgress={moved}
      onPlayingChange={(playing) => {
        isPlaying.current = playing;
        if (!playing) stopped();
      }}
      onEnd={() => {
        stopped();
        setEnded(true);
      }}
      onBack={() => {
        if (!hasEnded) stopped();
        onClose();
      }}
    />
  );
}

/** Tells each position once. A film that has not moved yet may still be on its way to where it begins. */
function usePosition(onStop: ClassFilmProps['onStop']) {
  const now = useRef({ time: 0, duration: 0 });
  const told = useRef('');
  const stopped = useRef(() => {});
  stopped.current = () => {
    const { time, duration } = now.current;
    // the last position is reported shortly before the end
    const position = positionText(duration - time < 1 ? duration : time);
    if (time === 0 || position === told.current) return;
    told.current = position;
    onStop?.(position);
  };
  useEffect(() => {
    const leaving = AppState.addEventListener('change', (state) => state !== 'active' && stopped.current());
    return () => leaving.remove();
  }, []);
  return {
    moved: (time: number, duration: number) => {
      now.current = { time, duration };
    },
    stopped: () => stopped.current(),
  };
}

/** Reports once a minute that the film is being watched. */
function useWatchTime(groupId: number | null | undefined, isPlaying: { current: boolean }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!groupId) return;
    const report = () => isPlaying.current && dispatch(sessionStream({ classes_schedule_id: groupId }));
    const timer = setInterval(report, VIDEO_STREAM_INTERVAL);
    return () => clearInterval(timer);
  }, [groupId, isPlaying, dispatch]);
}
