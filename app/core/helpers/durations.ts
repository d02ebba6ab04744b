const wholeNumber = (value: number | string | undefined) => Number.parseInt(String(value), 10);
const twoDigits = (value: number) => String(value).padStart(2, '0');

export function secondsToMMSS(seconds: number | string): string {
  const total = wholeNumber(seconds);
  return `${twoDigits(Math.floor(total / 60) % 60)}:${twoDigits(total % 60)}`;
}

export const secondsToHHMMSS = (seconds: number | string): string =>
  `${twoDigits(Math.floor(wholeNumber(seconds) / 3600))}:${secondsToMMSS(seconds)}`;

/** The seconds of an "HH:MM:SS" text; not a number when a part is missing. */
export function totalSeconds(time: string): number {
  const [hours, minutes, seconds] = time.split(':').map(wholeNumber);
  return (hours ?? Number.NaN) * 3600 + (minutes ?? Number.NaN) * 60 + (seconds ?? Number.NaN);
}
