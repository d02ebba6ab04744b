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
import { ADS, FEATURED, type FeaturedRecord, type FeedItemRecord } from './feedRecords';

export interface FeedPage {
  items: FeedItemRecord[];
  featured: FeaturedRecord[];
}

type FeedAnswer = { data: Omit<FeedItemRecord, 'kidId' | 'language'>[]; featured?: FeaturedRecord[] };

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
    const reply = await Http.get<FeedAnswer>(
      `kids/${kid.id}/myfeeds`,
      { days: feedDay(kid), offset: page, pagecount: FEED_PAGE_COUNT, lang: language, devicedate: today() },
      { token },
    );
    if (!reply.ok || reply.status !== 200 || !Array.isArray(reply.data.data)) return undefined;
    const items = reply.data.data.map((item) => ({ ...item, kidId: kid.id, language }));
    return { items, featured: reply.data.featured ?? [] };
  };

type StoredFeeds = Record<number, { data: FeedItemRecord[] } | undefined>;

const storedItems = ({ kids }: RootState, kidId: number) => (kids._wl_myfeed as StoredFeeds)[kidId]?.data ?? [];

const pageOf = (items: FeedItemRecord[], page: number) =>
  items.slice(page * FEED_PAGE_COUNT, (page + 1) * FEED_PAGE_COUNT);

/** A page as it was last stored, if it is in the language of the app. */
export const storedPage =
  (kidId: number, page: number): AppThunk<FeedItemRecord[]> =>
  (_, getState) =>
    pageOf(storedItems(getState(), kidId), page).filter((item) => item.language === getState().language.language);

/** What stands above the first day. */
export const featuredItems =
  (kidId: number): AppThunk<FeedItemRecord[]> =>
  (_, getState) => {
    const { kids, language } = getState();
    const featured: FeaturedRecord[] = Array.isArray(kids._wl_featured) ? kids._wl_featured : [];
    const shared = { day: 0, order: 0, kidId, language: language.language };
    return featured.flatMap(({ type, id }, at) => {
      if (type === 'tips') return { ...shared, id, type: FEATURED };
      return type === ADS && AD_SERVICE_URL ? { ...shared, id: at, type: ADS } : [];
    });
  };

/**
 * Stores a page. A new one drops the pages after it; one that says what is stored already leaves them for offline times.
 *
 * @returns whether the page is new
 */
export const storePage =
  (kidId: number, page: number, { items, featured }: FeedPage): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { _wl_myfeed, _wl_featured } = getState().kids;
    const stored = storedItems(getState(), kidId);
    const isNew = !isEqual(pageOf(stored, page), items);
    const data = isNew ? [...stored.slice(0, page * FEED_PAGE_COUNT), ...items] : stored;
    const feeds = isNew ? { ..._wl_myfeed, [kidId]: { data } } : _wl_myfeed;
    dispatch(updateMyFeedDataForKid(feeds, reuse<unknown>(_wl_featured, featured) as typeof _wl_featured));
    return isNew;
  };
