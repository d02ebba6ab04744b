// Counted, since a device's clock may jump.
let moment = 0;

/** Marks the present moment, to tell what has happened before and since. */
export function markMoment(): number {
  moment += 1;
  return moment;
}
