import { report } from '../../../core/analytics/report';
import type { AppThunk, RootState } from '../../../core/store/types';
import { feedVideoPicture, fetchImageAndStore } from '../../../data/pictures';
import { type ExploreSections, fetchUpcomingObj } from '../../classCatalogue/explore';
import { type FeedContent, gatherContent } from './feedContent';
import { FEATURED, type FeedEntry, type FeedItemRecord } from './feedRecords';

/** The item with its content; undefined when that cannot be loaded. */
function joined(
  item: FeedItemRecord,
  content: FeedContent,
  carousels: ExploreSections | undefined,
  { feedVideos }: RootState,
): FeedEntry | undefined {
  const id = Number(item.id);
  switch (item.type) {
    case 'articles':
    case 'monthly_overview': {
      const article = content.articles.get(id);
      return article && { ...item, article };
    }
    case FEATURED:
    case 'tips': {
      const tip = content.tips.get(id);
      return tip && { ...item, tip };
    }
    case 'expert_classes': {
      const found = content.classes.get(id);
      return found && { ...item, class: { ...found, utc_date_time: item.utc_date_time } };
    }
    case 'feed_videos':
      return feedVideos.feedVideos.some((video) => video.id === id) ? item : undefined;
    case 'upcoming_classes':
      return { ...item, carousels };
    default:
      return item;
  }
}

const CLASS_CAROUSELS = { upcoming: 'live', ondemand: 'ondemand', recentlyAddedClasses: 'added' } as const;

function carouselsIn({ type }: FeedItemRecord, classes: ExploreSections | undefined): string[] {
  if (type === 'expert_topic') return ['categories'];
  if (type !== 'upcoming_classes') return [];
  const lists = Object.keys(CLASS_CAROUSELS) as (keyof typeof CLASS_CAROUSELS)[];
  return lists.filter((list) => classes?.[list]?.length).map((list) => CLASS_CAROUSELS[list]);
}

/** @param told what has been reported of this load: a page that is only completed reports nothing twice */
const reportCarousels =
  (items: FeedItemRecord[], classes: ExploreSections | undefined, told: Set<string>): AppThunk =>
  (dispatch) => {
    for (const item of items) {
      for (const name of carouselsIn(item, classes)) {
        const key = `${item.order} ${name}`;
        if (!told.has(key)) dispatch(report(`wl_feed_${name}_carousel`));
        told.add(key);
      }
    }
  };

/** The page may be read without a connection: its films have their posters then, as its articles have their pictures. */
const keepPosters =
  (items: FeedItemRecord[]): AppThunk =>
  (_, getState) => {
    const shown = items.filter(({ type }) => type === 'feed_videos').map(({ id }) => Number(id));
    for (const video of getState().feedVideos.feedVideos) {
      if (shown.includes(video.id)) fetchImageAndStore(feedVideoPicture(video));
    }
  };

interface AssembledPage {
  entries: FeedEntry[];
  /** It did not have to wait for pictures. */
  wasAtHand: boolean;
  /** False: something could not be loaded. */
  isWhole: boolean;
}

/** After this time the part that is there is shown, and the rest when it has come. */
const PATIENCE = 3000;

/**
 * Loads the content for the items of a page.
 *
 * @param known what is shown already: it stays where there is nothing newer
 * @param told what has been reported of this load
 * @param onPart gets what is there if the rest takes long
 */
export const assemblePage =
  (
    items: FeedItemRecord[],
    known: readonly FeedEntry[],
    told: Set<string>,
    onPart?: (entries: FeedEntry[]) => void,
  ): AppThunk<Promise<AssembledPage>> =>
  async (dispatch, getState) => {
    const content: FeedContent = { articles: new Map(), tips: new Map(), classes: new Map(), downloads: 0 };
    let carousels: ExploreSections | undefined;
    const shown = ({ id, type }: FeedItemRecord) => known.find((entry) => entry.id === id && entry.type === type);
    const complete = () =>
      items.flatMap((item) => {
        const entry = joined(item, content, carousels, getState());
        if (entry) return entry;
        const before = shown(item);
        return before ? { ...before, ...item } : [];
      });
    const timer = onPart && setTimeout(() => onPart(complete()), PATIENCE);
    const hasCarousels = items.some(({ type }) => type === 'upcoming_classes');
    await Promise.all([
      dispatch(gatherContent(items, content)),
      hasCarousels &&
        dispatch(fetchUpcomingObj()).then((found) => {
          carousels = found;
        }),
    ]);
    clearTimeout(timer);
    dispatch(keepPosters(items));
    dispatch(reportCarousels(items, carousels, told));
    const entries = complete();
    return { entries, wasAtHand: content.downloads === 0, isWhole: entries.length === items.length };
  };
