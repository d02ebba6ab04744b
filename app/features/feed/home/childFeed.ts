import isEqual from 'fast-deep-equal';
import { report } from '../../../core/analytics/report';
import { reuse } from '../../../core/helpers/references';
import type { AppDispatch } from '../../../core/store/types';
import type { KidRecord } from '../../children/records';
import { assemblePage } from './assemblePage';
import { askForPage, type FeedPage, featuredItems, feedDay, storedPage, storePages } from './feedPages';
import { ADS, type FeedEntry } from './feedRecords';
import { repairTables } from './repairTables';

export interface FeedView {
  /** The content above the first day. */
  featured: readonly FeedEntry[];
  entries: readonly FeedEntry[];
  /** A further page is on its way. */
  isLoading: boolean;
  /** "missing": the server has not answered, and nothing is stored that could be shown instead. */
  state: 'awaited' | 'here' | 'missing';
}

export const NOTHING: FeedView = { featured: [], entries: [], isLoading: false, state: 'awaited' };

/**
 * At first each call of `fillGaps` looks for missing content; later only every so many calls, since it may not exist
 * any more.
 */
const LONGEST_REST = 32;

/** After this time a feed of another day is shown until the server answers. Today's is most likely still current. */
const PATIENCE = 1000;

/**
 * The feed of one child. It grows page by page. The steps run one after the other, except that late pictures do not
 * stop the next one. What is shown stays until its replacement is complete.
 *
 * @param onShown gets everything that is to be shown, at each change
 */
export function openChildFeed(dispatch: AppDispatch, child: KidRecord, onShown: (view: FeedView) => void) {
  const kidId = child.id;
  let kid = child;
  let view = NOTHING;
  let pages: FeedEntry[][] = [];
  /** The server has given the pages that are shown. */
  let isCurrent = false;
  /** It has not answered when it was last asked for them. */
  let hasFailed = false;
  let isAtEnd = false;
  let isWhole = true;
  /** The cards came before the content above them. That would push them down, so it waits for `makeRoom`. */
  let isFeaturedLate = false;
  let told = new Set<string>();

  const show = (changed: Partial<FeedView>) => {
    view = reuse(view, { ...view, entries: pages.flat(), ...changed });
    onShown(view);
  };
  const put = (at: number, entries: FeedEntry[], featured: readonly FeedEntry[] = view.featured) => {
    pages = [...pages.slice(0, at), entries, ...pages.slice(at + 1)];
    show({ featured, state: 'here' });
  };

  let last: Promise<unknown> = Promise.resolve();
  /**
   * @param work calls `goOn` to let the next step begin before its own end, so that a reader does not wait for pictures
   * further up
   */
  const inTurn = <T>(work: (goOn: () => void) => Promise<T>) => {
    let goOn = () => {};
    const early = new Promise<void>((resolve) => {
      goOn = resolve;
    });
    const own = last.then(() => work(goOn));
    last = Promise.race([early, own.catch(() => undefined)]);
    return own;
  };

  let round = 0;

  /**
   * Shows the stored pages at once, with the content that is stored now.
   *
   * @param goOn called when there is something to read and the rest takes long
   * @returns whether it did not have to wait for pictures
   */
  async function assemble(count: number, goOn?: () => void) {
    round += 1;
    const own = round;
    const before = pages.length;
    const above = dispatch(featuredItems(kidId));
    let ready: FeedEntry[] | undefined;
    const featuring = dispatch(assemblePage(above, view.featured, told)).then((page) => {
      ready = page.entries;
      return page;
    });
    const parts = Array.from({ length: count }, (_, at) => {
      const showPart = (part: FeedEntry[]) => {
        if (before > 0 || own !== round) return;
        isFeaturedLate = ready === undefined;
        put(at, part, ready ?? above.filter(({ type }) => type === ADS));
        if (isCurrent && part.length > 0) goOn?.();
      };
      return dispatch(assemblePage(dispatch(storedPage(kidId, at)), view.entries, told, showPart));
    });
    const [featured, ...complete] = await Promise.all([featuring, ...parts]);
    if (own !== round) return false;
    const grown = pages.slice(Math.max(count, before)); // while the pictures were on their way
    pages = [...complete.map(({ entries }) => entries), ...grown];
    isWhole = [featured, ...complete].every((page) => page.isWhole) && (grown.length === 0 || isWhole);
    show({ featured: isFeaturedLate ? view.featured : featured.entries, state: 'here' });
    return complete.every(({ wasAtHand }) => wasAtHand);
  }

  /**
   * Asks for all pages that are shown at the same time, because the reader waits for them. The result is nothing unless
   * all have come.
   */
  async function ask(): Promise<FeedPage[] | undefined> {
    const asked = Array.from({ length: Math.max(pages.length, 1) }, (_, at) => dispatch(askForPage(kid, at)));
    const answers: FeedPage[] = [];
    for (const answer of await Promise.all(asked)) {
      if (!answer) return undefined;
      answers.push(answer);
      if (answer.items.length === 0) break;
    }
    return answers;
  }

  async function renew(goOn: () => void): Promise<boolean> {
    told = new Set();
    const stored = dispatch(storedPage(kidId, 0));
    const featured = dispatch(featuredItems(kidId));
    let early: Promise<boolean> | undefined;
    const showStored = () => {
      if (stored.length > 0 && pages.length === 0) early = assemble(1, goOn);
    };
    const timer = setTimeout(showStored, stored[0]?.day === feedDay(kid) ? 0 : PATIENCE);
    const answers = await ask();
    clearTimeout(timer);

    hasFailed = answers === undefined;
    if (!answers) {
      if (!early) showStored();
      if (stored.length === 0 && pages.length === 0) show({ state: 'missing' });
      return (await early) ?? false;
    }
    isCurrent = true;
    isAtEnd = answers.at(-1)?.items.length === 0;
    dispatch(storePages(kidId, 0, answers));
    dispatch(repairTables());
    const isSame = isEqual(stored, dispatch(storedPage(kidId, 0)));
    if (!isSame) isFeaturedLate = false;
    const isShown = early && isSame && isEqual(featured, dispatch(featuredItems(kidId)));
    if (isShown && view.entries.length > 0) goOn();
    const wasAtHand = await (isShown ? early : assemble(answers.length, goOn));
    if (view.entries.length === 0 && !isAtEnd) await grow(goOn);
    return wasAtHand ?? false;
  }

  async function grow(goOn: () => void): Promise<void> {
    const at = pages.length;
    // without the new first page, only content that was stored with the old one fits
    const answer = isCurrent ? await dispatch(askForPage(kid, at)) : undefined;
    if (answer?.items.some(({ order }) => order === 1)) {
      await renew(goOn); // the server's feed has started over
      return;
    }
    if (answer) {
      isAtEnd = answer.items.length === 0;
      dispatch(storePages(kidId, at, [answer]));
    }
    const stored = dispatch(storedPage(kidId, at));
    if (stored.length === 0) return;
    const own = round;
    let hasPart = false;
    const showPart = (part: FeedEntry[]) => {
      put(at, part);
      hasPart = part.length > 0;
      if (hasPart) goOn();
    };
    const page = await dispatch(assemblePage(stored, view.entries, told, showPart));
    if (at <= 3) dispatch(report(`wl_feed_refresh_${at}`));
    if (own !== round) return; // all pages are being loaded again
    const { entries } = page;
    isWhole &&= page.isWhole;
    put(at, entries);
    if (entries.length === 0 && !hasPart && !isAtEnd) await grow(goOn); // the list has not grown and would not ask again
  }

  const complete = () =>
    inTurn(async (goOn) => {
      goOn();
      if (pages.length > 0) await assemble(pages.length);
    });

  let rest = 0;
  let left = 0;

  let renewal: Promise<boolean> | undefined;
  return {
    /** Loads what is shown again. A call that is still waiting for its turn serves all others. */
    renew(latest = kid) {
      kid = latest;
      renewal ??= inTurn((goOn) => {
        renewal = undefined;
        return renew(goOn);
      });
      return renewal;
    },
    /** Tries again to load missing content. */
    complete,
    /** The reader is not at the first cards: late content above them may push them down now. */
    async makeRoom() {
      if (!isFeaturedLate) return;
      isFeaturedLate = false;
      await complete();
    },
    /** The same, now and then, while anything is missing. */
    async fillGaps(isConnectedAgain: boolean) {
      if (isConnectedAgain) rest = left = 0;
      left -= 1;
      if (isWhole || left >= 0) return;
      rest = Math.min(2 * rest + 1, LONGEST_REST);
      left = rest;
      await complete();
    },
    async loadMore() {
      if (pages.length === 0 || view.isLoading || isAtEnd) return;
      show({ isLoading: true });
      const growth = inTurn(grow);
      await last;
      show({ isLoading: false });
      await growth;
    },
    hasFailed: () => hasFailed,
  };
}
