/*
 * Checks the watched percentage, the second to go on at and the time text for the server, among
 * them values at the edge of rounding and of the 98 % mark.
 */
import { lessonProgress, positionText, resumeAt } from './lessonRules';

it.each([
  ['00:30:00', undefined, 0, 0],
  ['00:00:00', '00:00:00', 0, 0],
  ['02:46:40', '02:42:59', 97.79, 9779],
  ['27:46:40', '27:13:19', 98, 0], // 97.999
  ['00:10:00', '00:09:48', 98, 0],
  ['00:10:00', '00:12:00', 120, 0],
  ['00:00:00', '00:00:05', Number.POSITIVE_INFINITY, 0],
])('of %s watched to %s: %d %%, goes on at %d', (duration, position, progress, start) => {
  expect(lessonProgress({ duration, position })).toBe(progress);
  expect(resumeAt({ duration, position })).toBe(start);
});

// 59.996 is rounded to 60.00 before it is formatted, hence a full minute.
it.each([
  [3725.4, '01:02:05'],
  [59.996, '00:01:00'],
  [360_000, '100:00:00'],
])('reports %d seconds as %s', (seconds, text) => expect(positionText(seconds)).toBe(text));
