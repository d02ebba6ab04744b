import type { Language } from '../../../config/strings';
import { each, list, maybe, number, numberOrNone, record, text, wholeList, word } from '../../../data/answers/readers';
import type { ArticleRow } from '../../../data/database/articles';
import type { TipRow } from '../../../data/database/tips';
import type { Banner } from '../../../platform/ads';
import type { ExploreSections } from '../../classCatalogue/explore';
import type { JoinedClass } from '../../classCatalogue/records';

/** The type of tips that stand above the first day. */
export const FEATURED = 'featured';

/** The type of a place for an advertisement. */
export const ADS = 'ads';

/** An item of a child's feed. The server names what it shows; the content comes from the app's own stores. */
export interface FeedItemRecord {
  id: number | '';
  type: string;
  /** The child's age in days on which it stands, counted as the request's: from the due date, where there is one. */
  day: number;
  /** The place in the whole feed, from 1. */
  order: number;
  /** The content's date; without one the app's copy of the content counts as current. */
  mdate?: string | 0;
  /** Of classes: the instructor's date. */
  teachers_mdate?: string;
  /** Of classes: when the next lesson starts. */
  utc_date_time?: string | null;
  kidId: number;
  language: Language;
}

export type ToldFeedItem = Omit<FeedItemRecord, 'kidId' | 'language'>;

const feedItem = record<ToldFeedItem>({
  id: numberOrNone,
  type: text,
  ...each(number, 'day', 'order'),
  mdate: (told) => (number(told) === 0 && !text(told).includes('-') ? 0 : text(told)),
  teachers_mdate: maybe(text),
  utc_date_time: maybe(text),
});

/** Tips, and places for advertisements. */
export interface FeaturedRecord {
  type: 'tips' | 'ads';
  id?: number | '';
}

const featuredRecord = record<FeaturedRecord>({ type: word<FeaturedRecord['type']>(), id: maybe(numberOrNone) });

export const feedAnswer = record({ data: wholeList(feedItem), featured: list(featuredRecord) });

/** An item with what it shows. Polls, videos and growth are read from the store by those who draw them. */
export interface FeedEntry extends FeedItemRecord {
  article?: ArticleRow;
  tip?: TipRow;
  class?: JoinedClass;
  carousels?: ExploreSections;
  banner?: Banner;
}
