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

/** After this part a lesson counts as watched, and begins again. */
const WATCHED = 98;

/** The second at which to go on. */
export const resumeAt = (lesson: Watched): number =>
  lessonProgress(lesson) < WATCHED ? secondsOf(lesson.position) : 0;

/** The address of the film of a lesson; empty if its kind cannot be played. */
export function filmAddress({ type, video_url }: Pick<Lesson, 'type' | 'video_url'>): string {
  if (type === 'vimeo') return video_url;
  return (type === 'mp4' || type === 'wav') && video_url ? `${APP_URL}${video_url}` : '';
}

/** The time of a player in the format of the server: "01:02:05". */
export const positionText = (seconds: number): string => secondsToHHMMSS(seconds.toFixed(2));
