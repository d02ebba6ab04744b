import { layoutSize } from './fontSizes';

it.each([
  [60, 320, 2, true, 60],
  [60, 320, 2, false, 58],
  [10, 400, 2, true, 13],
  [10, 400, 2, false, 11],
])('lays out %d on a window of %d points, density %d, iOS %s, as %d', (size, width, pixelDensity, ios, expected) => {
  expect(layoutSize(size, { width, pixelDensity, ios })).toBe(expected);
});
