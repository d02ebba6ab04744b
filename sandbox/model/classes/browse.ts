import type { Lang } from '../../content/types';
import { DAY, latest, serverText, utcText } from '../../core/dates';
import type { Sandbox } from '../../core/sandbox';
import type { Account } from '../../core/state';
import { TOPIC_EXTRAS } from '../../seed/classes';
import { heldBy, isOnDemand, watchedPart } from './enrolments';
import { isOver, openGroups, startOf } from './groups';
import {
  averageRating,
  type ClassItem,
  classesTaughtBy,
  createdOn,
  isPublic,
  reviewsOf,
  teacherDate,
  totalEnrolled,
} from './records';

/** What the class overview and its "see all" lists choose from. */
export interface Visit {
  sandbox: Sandbox;
  account: Account;
  lang: Lang;
  /** Months of the selected child; absent without one */
  age?: number;
}

const SHOWN = 10;
const WELL_RATED = 4.5;
const ENOUGH_REVIEWS = 6;
const WATCHED = 0.98;

/** Months in which the classes of an age band begin and end. */
const AGE_BANDS: [type: string, from: number, to: number][] = [
  ['prenatal', -9, -1],
  ['babies', 0, 11],
  ['toddler', 12, 35],
  ['preschool', 36, 59],
  ['middle school', 60, 107],
  ['preteens', 108, 155],
  ['teenagers', 156, 216],
];

const listed = ({ sandbox, lang }: Visit) => sandbox.catalogue.live('classes', lang).filter(isPublic);

const suitsAge = ({ content }: ClassItem, age: number | undefined) =>
  age === undefined || (content.ageStart <= age && age <= content.ageEnd);

const ofAge = (visit: Visit) => listed(visit).filter((item) => suitsAge(item, visit.age));

const byMost = (items: ClassItem[], measure: (item: ClassItem) => number): ClassItem[] =>
  items
    .map((item) => ({ item, amount: measure(item) }))
    .sort((a, b) => b.amount - a.amount || a.item.id - b.item.id)
    .map(({ item }) => item);

function enrolledLately({ state, clock }: Sandbox, classId: number): number {
  const since = serverText(clock.now() - 30 * DAY);
  const groups = new Set(state.groups.filter((group) => group.classId === classId).map(({ id }) => id));
  return state.enrolments.filter(({ groupId, created }) => groups.has(groupId) && created >= since).length;
}

function canWatchAgain({ sandbox, account, lang }: Visit): ClassItem[] {
  const held = heldBy(sandbox, account, lang).filter((each) =>
    isOnDemand(each)
      ? watchedPart(sandbox, account, each.item) >= WATCHED
      : isOver(sandbox, each.group) && each.group.recordings.includes(true),
  );
  return [...new Set(held.map(({ item }) => item))];
}

const inAnyOrder = (visit: Visit, items: ClassItem[]) => visit.sandbox.inAnyOrder(items);

/** The lists by the names of their "see all" pages. */
export const sections = {
  upcoming: (visit: Visit) =>
    listed(visit)
      .filter(({ id, content }) => content.type === 'live' && openGroups(visit.sandbox, id).length > 0)
      .sort((a, b) => nextStart(visit.sandbox, a) - nextStart(visit.sandbox, b)),
  ondemand: (visit: Visit) =>
    inAnyOrder(
      visit,
      listed(visit).filter(({ content }) => content.type === 'on-demand'),
    ),
  private: (visit: Visit) =>
    inAnyOrder(
      visit,
      listed(visit).filter(({ content }) => content.type === 'private'),
    ),
  recommended: (visit: Visit) => inAnyOrder(visit, ofAge(visit)),
  highlyrated: (visit: Visit) =>
    inAnyOrder(
      visit,
      ofAge(visit).filter(({ id }) => {
        const reviews = reviewsOf(visit.sandbox, [id]);
        return reviews.length >= ENOUGH_REVIEWS && averageRating(reviews) >= WELL_RATED;
      }),
    ),
  popular: (visit: Visit) => byMost(ofAge(visit), ({ id }) => totalEnrolled(visit.sandbox, id)),
  recentlyadded: (visit: Visit) => listed(visit).sort((a, b) => createdOn(b).localeCompare(createdOn(a))),
  watchagain: (visit: Visit) => inAnyOrder(visit, canWatchAgain(visit)),
};

export type Section = keyof typeof sections;

export const nextStart = (sandbox: Sandbox, { id }: ClassItem): number => {
  const [next] = openGroups(sandbox, id);
  return (next && startOf(next)) ?? Number.POSITIVE_INFINITY;
};

export const classEntry = (sandbox: Sandbox, item: ClassItem) => ({
  id: item.id,
  mdate: item.date,
  teachers_mdate: teacherDate(sandbox, item),
});

export function enrolledEntries({ sandbox, account, lang }: Visit) {
  return heldBy(sandbox, account, lang)
    .filter(({ group }) => !isOver(sandbox, group))
    .map(({ enrolment, group, item }) => {
      const start = startOf(group);
      return {
        ...classEntry(sandbox, item),
        utc_date_time: start === null ? null : utcText(start),
        classes_schedule_id: group.id,
        classes_registration_id: enrolment.id,
      };
    });
}

const lastChange = (items: { date: string }[]) => latest(items.map(({ date }) => date));
const ids = (items: { id: number }[]) => items.map(({ id }) => id);

function teachers(visit: Visit) {
  const { sandbox, lang } = visit;
  return sandbox.catalogue.live('instructors').flatMap((entry) => {
    const taught = classesTaughtBy(sandbox, entry.id).filter(({ content }) => content.lang === lang);
    if (taught.length === 0) return [];
    const { completedClasses: completed = 0 } = entry.content;
    return [
      { id: entry.id, mdate: entry.date, classes_ids: JSON.stringify(ids(taught)), completed_classes_count: completed },
    ];
  });
}

function topics(visit: Visit) {
  const { catalogue } = visit.sandbox;
  return catalogue.live('topicTags').flatMap((tag) => {
    const classes = listed(visit).filter(({ content }) => content.topic === tag.id);
    if (classes.length === 0) return [];
    const classIds = [...ids(classes), ...(TOPIC_EXTRAS[tag.id] ?? [])];
    return [
      {
        classes_topic_id: tag.id,
        classes_count: classes.length,
        classes_ids: JSON.stringify(classIds),
        page_mdate: catalogue.find('topicPages', tag.id)?.date ?? '',
        mdate: lastChange([tag, ...classes]),
      },
    ];
  });
}

const classesByAge = (visit: Visit) =>
  AGE_BANDS.map(([type, from, to], at) => {
    const classes = listed(visit).filter(({ content }) => content.ageStart <= to && content.ageEnd >= from);
    return { id: at + 1, type, classes_ids: JSON.stringify(ids(classes)), mdate: lastChange(classes) };
  });

/** Everything that the explore tab shows. */
export function overview(visit: Visit) {
  const { sandbox, account } = visit;
  const lists = {
    recommended: sections.recommended(visit),
    upcoming: sections.upcoming(visit),
    ondemand: sections.ondemand(visit),
    private: sections.private(visit),
    trending: byMost(listed(visit), ({ id }) => enrolledLately(sandbox, id)),
    recently_added: sections.recentlyadded(visit),
    highly_rated: sections.highlyrated(visit),
    popular: sections.popular(visit),
    watch_again: sections.watchagain(visit),
  };
  const whole = {
    enrolled_classes: enrolledEntries(visit),
    teachers: teachers(visit),
    topics: topics(visit),
    classes_by_age: classesByAge(visit),
  };
  const entries = Object.entries(lists).map(([name, items]) => [
    name,
    items.slice(0, SHOWN).map((item) => classEntry(sandbox, item)),
  ]);
  const totals = Object.entries({ ...lists, ...whole }).map(([name, items]) => [`${name}_total`, items.length]);
  const { classesAttended } = account;
  return {
    ...Object.fromEntries([...entries, ...totals]),
    ...whole,
    reward: classesAttended === null ? [] : [{ type: 'live', classes_attended: classesAttended }],
    reward_total: 5,
    ...sandbox.state.settings.browse,
  };
}
