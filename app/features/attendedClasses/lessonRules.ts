import { APP_URL } from '../../config/settings';
import { secondsToHHMMSS, totalSeconds } from '../../core/helpers/durations';
import type { Lesson } from '../classCatalogue/records';

type Watched = Pick<Lesson, 'duration' | 'position'>;

const secondsOf = (time: string | null | undefined) => (time && totalSeconds(time)) || 0;

/** The watched share in percent, to two decimals; above 100 when the position lies beyond the lesson's end. */
export function lessonProgress({ duration, position }: Watched): number {
  const watched = secondsOf(position);
  return watched === 0 ? 0 : Number(((100 * watched) / secondsOf(duration)).toFixed(2));
}

/** From here on a lesson counts as watched and begins anew. */
const WATCHED = 98;

/** The second at which to go on. */
export const resumeAt = (lesson: Watched): number =>
  lessonProgress(lesson) < WATCHED ? secondsOf(lesson.position) : 0;

/** Where a lesson's film lies; empty for a kind that cannot be played. */
export function filmAddress({ type, video_url }: Pick<Lesson, 'type' | 'video_url'>): string {
  if (type === 'vimeo') return video_url;
  return (type === 'mp4' || type === 'wav') && video_url ? `${APP_URL}${video_url}` : '';
}

/** A player's time as the server keeps it: "01:02:05". */
export const positionText = (seconds: number): string => secondsToHHMMSS(seconds.toFixed(2));
