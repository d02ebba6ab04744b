/** The card at a position of a row, which may have gone round several times. */
export const settledCard = (position: number, count: number): number =>
  count ? ((position % count) + count) % count : 0;

/** The position of a card that is nearest to the present one. */
export function nearestTurn(from: number, card: number, count: number): number {
  const ahead = settledCard(card - from, count);
  return from + (ahead > count / 2 ? ahead - count : ahead);
}
