import type { Language } from '../../config/strings';
import { dayjs, formatDate, spokenDay } from '../../core/helpers/dates';

/** From when live classes count towards the reward. The remote configuration has it in English: "Dec 15, 2026". */
export function loyaltyStart(date: string, language: Language): { day: string; date: string } {
  const day = dayjs(date, 'MMM D, YYYY', true);
  if (language === 'en' || !day.isValid()) return { day: date.slice(0, -6), date };
  return { day: spokenDay(day, language), date: formatDate(day, 'D [de] MMMM [de] YYYY', language) };
}
