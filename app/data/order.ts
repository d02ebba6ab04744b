/**
 * Who goes first when something is loaded, be it a request, a picture or code:
 * - now: what a press or a screen waits for; it leaves at once
 * - shown: pictures in sight
 * - next: what the next screens need
 * - last: what nobody looks at yet
 */
export type Rank = 'now' | 'shown' | 'next' | 'last';

const AT_ONCE: Record<Rank, number> = { now: Number.POSITIVE_INFINITY, shown: 6, next: 4, last: 3 };
const RANKS = Object.keys(AT_ONCE) as Rank[];

/** What has run for this time waits for a slow server, and no longer keeps others waiting. */
const HOLDS_UP = 8000;

/**
 * After a press several requests follow each other. Those of the rank "last" begin when there have been none for this
 * time.
 */
const QUIET = 300;

interface Job {
  /** Asked again at each turn, since another screen may have been opened. */
  rank: () => Rank;
  start: () => void;
}

let waiting: Job[] = [];
const running = new Set<{ rank: Rank; since: number }>();
let busyUntil = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

const goesBefore = (one: Rank, other: Rank) => RANKS.indexOf(one) < RANKS.indexOf(other);

/** Milliseconds until a job of this rank may start, as far as is known now. */
function pauseBefore(rank: Rank): number {
  const now = Date.now();
  const all = [...running];
  if (all.filter((job) => job.rank === rank).length >= AT_ONCE[rank]) return HOLDS_UP;
  const ahead = all.filter((job) => goesBefore(job.rank, rank)).map(({ since }) => since + HOLDS_UP - now);
  return Math.max(0, rank === 'last' ? busyUntil + QUIET - now : 0, ...ahead);
}

/** Starts what may start now. To be called when another screen is shown. */
export function reorder() {
  clearTimeout(timer);
  for (const rank of RANKS) {
    for (const job of waiting.filter((it) => it.rank() === rank)) {
      const pause = pauseBefore(rank);
      if (pause > 0) {
        timer = setTimeout(reorder, pause);
        return;
      }
      waiting = waiting.filter((it) => it !== job);
      job.start();
    }
  }
}

/** Loads something when its turn has come. */
export function inOrder<T>(rank: () => Rank, load: () => Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const start = () => {
      const own = { rank: rank(), since: Date.now() };
      running.add(own);
      const end = () => {
        running.delete(own);
        if (own.rank === 'now') busyUntil = Date.now();
        reorder();
      };
      load().finally(end).then(resolve, reject);
    };
    if (rank() === 'now') start();
    else {
      waiting.push({ rank, start });
      reorder();
    }
  });
}
