/*
 * Checks on which side of its button a list opens, and from which edges it is placed.
 */
import { dropdownPlace } from './dropdownPlace';

const window = { width: 400, height: 800 };
const button = (x: number, y: number) => ({ x, y, width: 100, height: 40 });

// A button at y 500 ends at 540 and leaves 260 of 800 below. A list of 200 fits there; one of 300
// opens above, at 500 - 300 = 200. At x 280 only 120 remain to the right, so the list is held at
// 120 - 100 = 20 from the right edge.
it.each([
  ['below, from the left', button(20, 100), undefined, { top: 140, left: 20 }],
  ['below, up to the right', button(280, 100), undefined, { top: 140, right: 20, width: 200 }],
  ['below while the list fits', button(20, 500), 200, { top: 540, left: 20, height: 200 }],
  ['above when it does not', button(20, 500), 300, { top: 200, left: 20, height: 300 }],
  ['above, but not out of the window', button(20, 450), 600, { top: 0, left: 20, height: 600 }],
  ['above without a known height', button(20, 600), undefined, { bottom: 200, left: 20 }],
])('opens the list %s', (_, frame, height, expected) => {
  expect(dropdownPlace({ window, button: frame, height, width: 200 })).toEqual(expected);
});
