export interface Range {
  minimumDate?: Date;
  maximumDate?: Date;
}

// Years around today: enough for each child's birthday and for each due date.
const YEARS_BACK = 30;
const YEARS_AHEAD = 3;

export function yearChoices({ minimumDate, maximumDate }: Range, chosen: Date): number[] {
  const now = new Date().getFullYear();
  const first = minimumDate?.getFullYear() ?? Math.min(now - YEARS_BACK, chosen.getFullYear());
  const last = maximumDate?.getFullYear() ?? Math.max(now + YEARS_AHEAD, chosen.getFullYear());
  return Array.from({ length: Math.max(last - first + 1, 1) }, (_, at) => last - at);
}

/** The days of the range in a month, or its months in a year: a picker must not offer what it would refuse. */
const within = (
  { minimumDate, maximumDate }: Range,
  choices: number[],
  first: (choice: number) => Date,
  last: (choice: number) => Date,
) =>
  choices.filter(
    (choice) => !(minimumDate && last(choice) < minimumDate) && !(maximumDate && first(choice) > maximumDate),
  );

const upTo = (count: number, from: number) => Array.from({ length: count }, (_, at) => at + from);

export function monthChoices(range: Range, chosen: Date): number[] {
  const year = chosen.getFullYear();
  return within(
    range,
    upTo(12, 0),
    (month) => new Date(year, month, 1),
    (month) => new Date(year, month + 1, 0, 23, 59),
  );
}

export function dayChoices(range: Range, chosen: Date): number[] {
  const [year, month] = [chosen.getFullYear(), chosen.getMonth()];
  return within(
    range,
    upTo(daysOfMonth(chosen), 1),
    (day) => new Date(year, month, day),
    (day) => new Date(year, month, day, 23, 59),
  );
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
