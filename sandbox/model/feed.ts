/*
 * Lays out a child's feed for today and the days before it. dayPlans fixes what each day holds,
 * choosing articles, tips and videos by the child's age in days, so that a day keeps its entries
 * when it is seen again later, as long as the lists stay the same. feedOf then puts birthdays in
 * front, drops what lies before birth or does not suit an unborn child, and numbers the rest.
 * featuredOf is separate and shares only the choice of suitable tips.
 */
import type { Lang } from '../content/types';
import type { Entry } from '../core/catalogue';
import { daysBetween, daysLater, monthsBetween, monthsLater, utcText } from '../core/dates';
import type { Sandbox } from '../core/sandbox';
import type { Kid } from '../core/state';
import { openGroups, startOf } from './classes/groups';
import { teacherDate } from './classes/records';

export interface FeedItem {
  /**
   * Empty if there is no entry to show, or if the newest growth entry is too old.
   */
  id: number | '';
  type: string;
  /**
   * The child's age on the day the item belongs to, not a date.
   */
  day: number;
  order: number;
  /**
   * 0 for cards that have no stored entry behind them.
   */
  mdate: string | 0;
  utc_date_time?: string | null;
  teachers_mdate?: string;
}

/**
 * Day and order are left out because only feedOf knows them, after the plans are joined and
 * filtered.
 */
type Content = Omit<FeedItem, 'day' | 'order'>;

export interface FeedQuery {
  kid: Kid;
  lang: Lang;
  /** The child's age in days on the app's scale, which counts from the due date when there is one */
  age: number;
  /**
   * A date with hyphens; without them it becomes the number that serves as a card's id.
   */
  today: string;
}

/** How many different articles and tips a feed goes round at least. */
const ROUND = 9;
const DAYS_PER_MONTH = 30.4375;
const GROWTH_IS_OLD_AFTER = 30;
/** Makes no sense before a child is born. */
const ONLY_BORN = ['birthday', 'health_stats', 'reminder', 'milestone_reminder'];
/** This child's feed also shows what stands in no list. */
const KID_WITH_UNLISTED = 101;

export function feedOf(sandbox: Sandbox, query: FeedQuery): FeedItem[] {
  // The place of a plan in the list is its distance from today, so moving a plan moves its day.
  const items = dayPlans(sandbox, query).flatMap((plan, daysAgo) =>
    [...birthday(query, daysAgo), ...plan].map((content) => ({ ...content, day: query.age - daysAgo })),
  );
  const { dob } = query.kid;
  const isBorn = dob !== '';
  // Age may count from the due date, so birth need not be day 0: at age 100 with a birth 90 days
  // ago it is day 10, and earlier days drop out. An unborn child has no such limit.
  const birth = isBorn ? query.age - daysBetween(dob, query.today) : Number.NEGATIVE_INFINITY;
  // Numbers are given after the filter, so they run from 1 without gaps.
  return items
    .filter(({ type, day }) => day >= birth && (isBorn || !ONLY_BORN.includes(type)))
    .map((item, at) => ({ ...item, order: at + 1 }));
}

/** What each day holds, from today back. */
function dayPlans(sandbox: Sandbox, query: FeedQuery): Content[][] {
  const { kid, lang } = query;
  const articles = suitable(sandbox, 'articles', query);
  const tips = suitable(sandbox, 'tips', query);
  const videos = sandbox.catalogue.live('feedVideos');
  const on = (daysAgo: number) => query.age - daysAgo;
  const article = (daysAgo: number, type = 'articles') => dated(type, turn(articles, on(daysAgo)));
  const tip = (daysAgo: number) => dated('tips', turn(tips, on(daysAgo)));
  const video = (daysAgo: number) => dated('feed_videos', turn(videos, on(daysAgo)));
  // The id is the card's date as a number: 20240305 for 2024-03-05. It thus differs from day to
  // day though nothing is stored.
  const card = (type: string, daysAgo: number): Content => ({
    id: Number(daysLater(query.today, -daysAgo).replaceAll('-', '')),
    type,
    mdate: 0,
  });
  const poll = (id: number): Content => ({ id, type: 'user_poll', mdate: 0 });
  const spanish = lang === 'es';
  const unlisted =
    kid.id === KID_WITH_UNLISTED
      ? [byId(sandbox, 'articles', 851), byId(sandbox, 'tips', 226), classCard(sandbox, 93)].flat()
      : [];
  return [
    [card('LMS', 0), article(0), tip(0), growth(query), poll(1), card('expert_topic', 0)],
    [article(1), video(1), card('reminder', 1), tip(1)],
    [card('upcoming_classes', 2), article(2), card('share', 2), tip(2)],
    [...classCard(sandbox, spanish ? 81 : 1), article(3), card('family_sharing', 3), tip(3)],
    [card('milestone_reminder', 4), article(4, 'monthly_overview'), tip(4), poll(2)],
    [article(5), tip(5), video(5)],
    [article(6), tip(6), ...classCard(sandbox, spanish ? 84 : 31)],
    [article(7), tip(7), poll(3), ...unlisted],
    // The same article again, as the real feed sometimes does.
    [article(1), article(1), tip(8)],
  ];
}

const dated = (type: string, entry: Entry<unknown> | undefined): Content => ({
  id: entry?.id ?? '',
  type,
  mdate: entry?.date ?? 0,
});

/**
 * The remainder of a negative day is negative, so the length is added before the second one: with
 * 9 entries, day -1 gives -1, then 8. An empty list gives undefined, which dated turns into an
 * item without an id.
 */
const turn = <T>(list: T[], day: number): T | undefined => list[((day % list.length) + list.length) % list.length];

/** Those of the child's age, and others until there are enough to go round. */
function suitable(sandbox: Sandbox, kind: 'articles' | 'tips', { lang, age }: FeedQuery): Entry<unknown>[] {
  const months = Math.floor(age / DAYS_PER_MONTH);
  const published = sandbox.catalogue
    .live(kind, lang)
    .filter(({ content, changed }) => changed.both?.is_public !== 0 && !('public' in content && !content.public));
  // Content without age limits fits from month -3 to 40; both ends are included.
  const fits = ({ ageStart = -3, ageEnd = 40 }: { ageStart?: number; ageEnd?: number }) =>
    ageStart <= months && months <= ageEnd;
  const ofAge = published.filter(({ content }) => fits(content));
  const others = published.filter(({ content }) => !fits(content));
  // Entries of the right age come first: with 5 of them, 4 others fill up to 9. If less is
  // published, the list stays shorter.
  return ofAge.length >= ROUND ? ofAge : [...ofAge, ...others].slice(0, ROUND);
}

function byId(sandbox: Sandbox, kind: 'articles' | 'tips', id: number): Content[] {
  const entry = sandbox.catalogue.find(kind, id);
  return entry ? [dated(kind, entry)] : [];
}

function classCard(sandbox: Sandbox, id: number): Content[] {
  const item = sandbox.catalogue.find('classes', id);
  if (!item) return [];
  const [next] = openGroups(sandbox, id);
  // A class with no group open still gets its card, with null for the date.
  const start = next && startOf(next);
  return [
    {
      id,
      type: 'expert_classes',
      mdate: item.date,
      teachers_mdate: teacherDate(sandbox, item),
      utc_date_time: start ? utcText(start) : null,
    },
  ];
}

/** The newest growth entry; an old one goes without its id, so that the app asks for an update. */
function growth({ kid, today }: FeedQuery): Content {
  // Sorts a copy, since sort works in place and would reorder the child's own list.
  const [newest] = [...kid.vitals].sort((a, b) => b.date.localeCompare(a.date));
  if (!newest) return { id: '', type: 'health_stats', mdate: 0 };
  const isOld = daysBetween(newest.date, today) > GROWTH_IS_OLD_AFTER;
  return { id: isOld ? '' : newest.id, type: 'health_stats', mdate: `${newest.date} 00:00:00` };
}

function birthday({ kid, today }: FeedQuery, daysAgo: number): Content[] {
  const day = daysLater(today, -daysAgo);
  // Birthdays are monthly: born on 2024-01-15, a child has one on 2024-03-15, as two months later
  // is that very day, but none on the 16th. Less than one month, which covers the unborn, ends the
  // check before monthsLater is called.
  const months = kid.dob === '' ? 0 : monthsBetween(kid.dob, day);
  if (months < 1 || monthsLater(kid.dob, months) !== day) return [];
  return [{ id: Number(day.replaceAll('-', '')), type: 'birthday', mdate: 0 }];
}

export function featuredOf(sandbox: Sandbox, query: FeedQuery) {
  const tips = suitable(sandbox, 'tips', query);
  // Starts at the child's id instead of the day, so the choice does not move on daily: with 9
  // tips, child 101 gets those at 2, 3 and 4.
  const own = [0, 1, 2].map((at) => turn(tips, query.kid.id + at));
  return [...own.map((tip) => ({ type: 'tips', id: tip?.id })), { type: 'ads' }];
}
