/** Dates travel as "YYYY-MM-DD HH:mm:ss" texts: wall time of Los Angeles, or UTC for what starts at a moment. */

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const losAngeles = new Intl.DateTimeFormat('en-CA', {
  timeZone: 'America/Los_Angeles',
  hourCycle: 'h23',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
});

export const serverText = (ms: number): string => losAngeles.format(ms).replace(', ', ' ');

export const utcText = (ms: number): string => new Date(ms).toISOString().slice(0, 19).replace('T', ' ');

/** Reads the server's form and that of JavaScript, with a "T" and a "Z". */
export const fromUtcText = (text: string): number => Date.parse(`${text.replace(' ', 'T').replace(/Z$/, '')}Z`);

/** The text `seconds` later on the same wall clock, so that dates rise as texts even when summer time ends. */
export const secondsLater = (text: string, seconds: number): string => utcText(fromUtcText(text) + seconds * SECOND);

/** The last of some dates or days; "" of none. */
export const latest = (dates: string[]): string => [...dates].sort().at(-1) ?? '';

/** The calendar day on this machine, which is also the day of the phone or browser beside it. */
export function dayText(ms: number): string {
  const date = new Date(ms);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
}

export const daysLater = (day: string, days: number): string => utcText(Date.parse(day) + days * DAY).slice(0, 10);

/** The same day of the month, or that month's last day. */
export function monthsLater(day: string, months: number): string {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const lastOfMonth = new Date(Date.UTC(year, month + months, 0));
  return new Date(Date.UTC(year, month - 1 + months, Math.min(date, lastOfMonth.getUTCDate())))
    .toISOString()
    .slice(0, 10);
}

export const daysBetween = (from: string, to: string): number => Math.round((Date.parse(to) - Date.parse(from)) / DAY);

/** Whole months from one day to another, negative when the first lies ahead. */
export function monthsBetween(from: string, to: string): number {
  const [y1 = 0, m1 = 0] = from.split('-').map(Number);
  const [y2 = 0, m2 = 0] = to.split('-').map(Number);
  const months = (y2 - y1) * 12 + m2 - m1;
  return monthsLater(from, months) > to ? months - 1 : months;
}
