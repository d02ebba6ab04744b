export interface Range {
  minimumDate?: Date;
  maximumDate?: Date;
}

// Around today: the past holds every child's birthday, the future every due date.
const YEARS_BACK = 30;
const YEARS_AHEAD = 3;

export function yearChoices({ minimumDate, maximumDate }: Range, chosen: Date): number[] {
  const now = new Date().getFullYear();
  const first = minimumDate?.getFullYear() ?? Math.min(now - YEARS_BACK, chosen.getFullYear());
  const last = maximumDate?.getFullYear() ?? Math.max(now + YEARS_AHEAD, chosen.getFullYear());
  return Array.from({ length: Math.max(last - first + 1, 1) }, (_, at) => last - at);
}

export const daysOfMonth = (date: Date): number => new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();

/** The date with another year, month or day. The 31st becomes the last day of a shorter month. */
export function withDatePart(date: Date, part: { year?: number; month?: number; day?: number }): Date {
  const { year = date.getFullYear(), month = date.getMonth(), day = date.getDate() } = part;
  const changed = new Date(date);
  changed.setFullYear(year, month, Math.min(day, daysOfMonth(new Date(year, month))));
  return changed;
}

export function withinRange(date: Date, { minimumDate, maximumDate }: Range): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  if (maximumDate && date > maximumDate) return maximumDate;
  return date;
}
