import { ON_DEMAND } from '../../config/constants';
import { totalSeconds } from '../../core/helpers/durations';
import type { ClassType } from '../../data/database/records';
import { getOndemandClassDuraion } from '../classCatalogue/classSessions';
import type { Lesson } from '../classCatalogue/records';

/** Each word with a capital and the rest small: "BABY care" becomes "Baby Care". */
export const titleCase = (text: string): string =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/**
 * The length of a class in whole minutes. For an on-demand class that is all lessons together. Lessons of other classes
 * are on separate days, so the first one counts.
 */
export function fullLength(type: ClassType, lessons: Pick<Lesson, 'duration'>[]): number {
  const length = type === ON_DEMAND ? getOndemandClassDuraion(lessons) : lessons[0]?.duration;
  return Math.floor((length ? totalSeconds(length) : 0) / 60);
}
