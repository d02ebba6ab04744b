import { commonProperties, sendToAll } from '../../../core/analytics/events';
import type { AppThunk, RootState } from '../../../core/store/types';
import { type ExploreSections, fetchUpcomingObj } from '../../classCatalogue/explore';
import { type FeedContent, gatherContent } from './feedContent';
import { ADS, FEATURED, type FeedEntry, type FeedItemRecord } from './feedRecords';

/** Cards that need no content of their own, or find it in the store. */
const COMPLETE = [
  ...['health_stats', 'reminder', 'birthday', 'share', 'family_sharing', 'LMS', 'milestone_reminder'],
  ...['expert_topic', 'user_poll', ADS],
];

/** The item with what it shows; undefined when that cannot be had, or for a kind that this version does not know. */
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
      return found && { ...item, class: found };
    }
    case 'feed_videos':
      return feedVideos.feedVideos.some((video) => video.id === id) ? item : undefined;
    case 'upcoming_classes':
      return { ...item, carousels };
    default:
      return COMPLETE.includes(item.type) ? item : undefined;
  }
}

const CAROUSEL_EVENTS = { upcoming: 'live', ondemand: 'ondemand', recentlyAddedClasses: 'added' } as const;

const reportCarousels =
  (items: FeedItemRecord[], carousels: ExploreSections | undefined): AppThunk =>
  (_, getState) => {
    const lists = Object.keys(CAROUSEL_EVENTS) as (keyof typeof CAROUSEL_EVENTS)[];
    const names = [
      ...items.filter(({ type }) => type === 'expert_topic').map(() => 'categories'),
      ...lists.filter((list) => carousels?.[list]?.length).map((list) => CAROUSEL_EVENTS[list]),
    ];
    for (const name of names) sendToAll(`wl_feed_${name}_carousel`, commonProperties(getState()));
  };

/** Whoever waits longer than this sees what is there, and the rest when it has come. */
const PATIENCE = 3000;

/**
 * Completes the items of a page with what they show.
 *
 * @param onPart gets what is complete when the rest takes long
 */
export const assemblePage =
  (items: FeedItemRecord[], onPart: (entries: FeedEntry[]) => void): AppThunk<Promise<FeedEntry[]>> =>
  async (dispatch, getState) => {
    const content: FeedContent = { articles: new Map(), tips: new Map(), classes: new Map() };
    let carousels: ExploreSections | undefined;
    const complete = () => items.flatMap((item) => joined(item, content, carousels, getState()) ?? []);
    const timer = setTimeout(() => onPart(complete()), PATIENCE);
    const hasCarousels = items.some(({ type }) => type === 'upcoming_classes');
    await Promise.all([
      dispatch(gatherContent(items, content)),
      hasCarousels &&
        dispatch(fetchUpcomingObj()).then((found) => {
          carousels = found;
        }),
    ]);
    clearTimeout(timer);
    dispatch(reportCarousels(items, carousels));
    return complete();
  };
