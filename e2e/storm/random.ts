/** Numbers that a seed repeats. */
export function seeded(seed: number) {
  let state = seed;
  // The mulberry32 generator: 32-bit steps, then a number from 0 up to but not including 1.
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  // Gives 0 to limit - 1: 0.99 with limit 5 is 4.
  const below = (limit: number) => Math.floor(next() * limit);
  return {
    below,
    oneIn: (chances: number) => below(chances) === 0,
    oneOf: <T>(list: readonly T[]) => list[below(list.length)] as T,
  };
}

export type Random = ReturnType<typeof seeded>;
