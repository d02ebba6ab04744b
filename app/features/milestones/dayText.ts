import type { Language } from '../../config/strings';
import { formatDate } from '../../core/helpers/dates';
import { capitalize } from '../../widgets/capitalize';

/** "Mar", in either language three letters long. */
export const shortMonth = (day: string, language: Language): string =>
  capitalize(formatDate(day, 'MMM', language)).slice(0, 3);

/** "Mar 05". */
export const shortDay = (day: string, language: Language): string =>
  `${shortMonth(day, language)} ${formatDate(day, 'DD')}`;
