import type { AddToCalendar } from './calendar.types';
import { saveFile } from './saveFile.web';

const time = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');
const text = (value: string) =>
  value
    .replace(/[\\;,]/g, '\\$&')
    .split(/\n/)
    .map((line) => line.trim())
    .join('\\n');

/** Saves an event file, which opens in whatever calendar the computer has. */
export const addToCalendar: AddToCalendar = async ({ title, start, end }) => {
  const lines = [
    ...['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Wiggleloom//EN', 'BEGIN:VEVENT'],
    ...[`UID:${time(start)}-${crypto.randomUUID()}`, `DTSTAMP:${time(new Date())}`],
    ...[`DTSTART:${time(start)}`, `DTEND:${time(end)}`, `SUMMARY:${text(title)}`],
    ...['END:VEVENT', 'END:VCALENDAR', ''],
  ];
  saveFile(new File([lines.join('\r\n')], 'class.ics', { type: 'text/calendar' }));
  return true;
};
