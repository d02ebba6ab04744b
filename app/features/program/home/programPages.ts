import { WL_MAX_AGE } from '../../../config/constants';
import { _wl_calculateAge, _wl_calculateMonths } from '../../children/ages';
import type { KidRecord } from '../../children/records';

const NAVIGATION_HEADER = 64;
const LEAST_ROOM_BELOW = 170;

/** Whether the program's rows draw together, so that something of the feed shows below them. */
export function isMinimized(kid: KidRecord | undefined, windowHeight: number): boolean {
  if (!kid || _wl_calculateMonths(kid.dob) > WL_MAX_AGE) return false;
  const rows = _wl_calculateAge(kid.dob, kid.id, kid) >= 2 ? 9 : 7;
  return windowHeight - (75 + 48 * rows + NAVIGATION_HEADER + 30) < LEAST_ROOM_BELOW;
}

/** The page of a day; the first one for a day before all of them. */
export const startPage = (days: string[], day: string): number => Math.max(0, days.lastIndexOf(day));
