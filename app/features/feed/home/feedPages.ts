import isEqual from 'fast-deep-equal';
import { FEED_PAGE_COUNT } from '../../../config/constants';
import { AD_SERVICE_URL } from '../../../config/settings';
import { today } from '../../../core/helpers/dates';
import { reuse } from '../../../core/helpers/references';
import { signedIn } from '../../../core/store/session';
import type { AppThunk, RootState } from '../../../core/store/types';
import { Http } from '../../../data/http';
import { _wl_calculateAgeForFeed } from '../../children/ages';
import { updateMyFeedDataForKid } from '../../children/kidsActions';
import type { KidRecord } from '../../children/records';
import { ADS, FEATURED, type FeaturedRecord, type FeedItemRecord, feedAnswer } from './feedRecords';

export interface FeedPage {
  items: FeedItemRecord[];
  featured: FeaturedRecord[];
}

/** The child's age in days as its feed counts it. */
export function feedDay(kid: KidRecord): number {
  const age = _wl_calculateAgeForFeed(kid.dob, kid);
  return age === -1 ? -1 : age.totalDays;
}

/** Asks for a page of a child's feed; undefined without a usable answer. */
export const askForPage =
  (kid: KidRecord, page: number): AppThunk<Promise<FeedPage | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const { language } = getState().language;
    const reply = await Http.get(
      `kids/${kid.id}/myfeeds`,
      { days: feedDay(kid), offset: page, pagecount: FEED_PAGE_COUNT, lang: language, devicedate: today() },
      { token, reads: feedAnswer },
    );
    if (!reply.ok || reply.status !== 200) return undefined;
    const items = reply.data.data.map((item) => ({ ...item, kidId: kid.id, language }));
    return { items, featured: reply.data.featured };
  };

/** With the page it came with, from 0. */
type StoredItem = FeedItemRecord & { page: number };
type StoredFeeds = Record<number, { data: StoredItem[] } | undefined>;

const storedItems = ({ kids }: RootState, kidId: number) => (kids._wl_myfeed as StoredFeeds)[kidId]?.data ?? [];

/** A page as it was last stored, if it is in the language of the app. */
export const storedPage =
  (kidId: number, page: number): AppThunk<FeedItemRecord[]> =>
  (_, getState) =>
    storedItems(getState(), kidId).filter(
      (item) => item.page === page && item.language === getState().language.language,
    );

type StoredFeatured = Record<number, FeaturedRecord[] | undefined>;

const storedFeatured = ({ kids }: RootState) => kids._wl_featured as StoredFeatured;

/** What stands above the first day. */
export const featuredItems =
  (kidId: number): AppThunk<FeedItemRecord[]> =>
  (_, getState) => {
    const { language } = getState().language;
    const featured = storedFeatured(getState())[kidId] ?? [];
    const place = { day: 0, order: 0, kidId, language };
    return featured.flatMap(({ type, id = '' }, at) => {
      if (type === 'tips') return { ...place, id, type: FEATURED };
      return type === ADS && AD_SERVICE_URL ? { ...place, id: at, type: ADS } : [];
    });
  };

/** Stores pages that follow each other. New ones drop those behind them; what is stored already leaves them for offline times. */
export const storePages =
  (kidId: number, first: number, pages: FeedPage[]): AppThunk =>
  (dispatch, getState) => {
    const { _wl_myfeed } = getState().kids;
    const stored = storedItems(getState(), kidId);
    const items = pages.flatMap((page, at) => page.items.map((item) => ({ ...item, page: first + at })));
    const held = stored.filter(({ page }) => page >= first && page < first + pages.length);
    const data = [...stored.filter(({ page }) => page < first), ...items];
    const feeds = isEqual(held, items) ? _wl_myfeed : { ..._wl_myfeed, [kidId]: { data } };
    const known = storedFeatured(getState());
    const featured = first === 0 ? reuse(known, { ...known, [kidId]: pages[0]?.featured }) : known;
    dispatch(updateMyFeedDataForKid(feeds, featured));
  };
