/*
 * Checks that a turn takes the shorter way round and still ends on the wanted card.
 */
import { nearestTurn, settledCard } from './carouselPlace';

// From 0 to card 4 of 5 it is 4 ahead, more than 2.5, so the turn goes to 4 - 5 = -1.
it.each([
  [0, 4, 5, -1],
  [4, 0, 5, 5],
  [7, 3, 5, 8],
  [-6, 0, 5, -5],
])('goes from position %d to card %d of %d the shorter way', (from, card, count, expected) => {
  expect(nearestTurn(from, card, count)).toBe(expected);
  expect(settledCard(expected, count)).toBe(card);
});
