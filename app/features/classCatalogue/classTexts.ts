import { ON_DEMAND } from '../../config/constants';
import { counted, strings } from '../../config/strings';

export function getClassType(type: string, list: string): string {
  const short = list === 'popular' || list === 'enrolled'; // the date stands beside it
  switch (type) {
    case ON_DEMAND:
      return strings('on_demand_label');
    case 'live':
      return strings(short ? 'live_group_short' : 'live_group');
    case 'private':
      return strings(short ? 'live_private_short' : 'live_private');
    default:
      return '';
  }
}

/** One end of a class's age range, given in months; before birth they count down from 0. */
export function getAgeFormat(months: number | string | null | undefined): string {
  const age = Number(months ?? Number.NaN);
  if (Number.isNaN(age)) return '';
  if (age < -3) return String(age);
  if (age < 0) return strings('prenatal');
  const whole = Math.floor(age);
  if (whole === 0) return strings('newborn');
  return whole > 35 ? counted(Math.floor(whole / 12), 'years') : counted(whole, 'months');
}
