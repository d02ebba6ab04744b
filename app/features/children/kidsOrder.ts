// A refresh of the children may be answered after a later one, or after a child was added or deleted. Storing such an
// answer would bring back what is gone, so each fetch takes a number and old ones are dropped.

let last = 0;
let stored = 0;

/** The number of a fetch that is about to be sent. */
export function nextFetch(): number {
  last += 1;
  return last;
}

/** A child was added, edited, deleted or newly shared: answers on their way do not know of it. */
export function kidsChanged(): void {
  stored = last;
}

/** Notes that the answer of a fetch is being stored. False: it is out of date and must be dropped. */
export function takeAnswer(fetch: number): boolean {
  if (fetch <= stored) return false;
  stored = fetch;
  return true;
}
