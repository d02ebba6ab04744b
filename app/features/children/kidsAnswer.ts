import { TODAY_DATE_FORMAT } from '../../config/constants';
import { onServerClock, serverToday, today } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import type { RootState } from '../../core/store/types';
import type { KidMilestoneRecord } from '../milestones/kidsMilestones';
import type { VitalRecord } from '../milestones/vitals';
import type { ReminderRecord } from '../sharing/reminders';
import type { SharedUserRecord } from '../sharing/sharedUsers';
import { youngestFirst } from './ages';
import type { HistoryEntry, KidAnswer, KidRecord, TodayPrograms } from './records';

const MS_PER_DAY = 86_400_000;

/** What the store holds of the children, each list under the child's id. A list that is missing counts as empty. */
export interface KidsData {
  kids: KidRecord[];
  _wl_kids: Record<number, KidRecord>;
  _wl_today: TodayPrograms;
  _wl_history: Record<number, Record<number, HistoryEntry>>;
  _wl_kids_material: Record<number, string>;
  milestones: Record<number, Record<number, KidMilestoneRecord>>;
  _wl_vitals: Record<number, VitalRecord[]>;
  _wl_reminders: Record<number, ReminderRecord[]>;
  _wl_shared_users: Record<number, SharedUserRecord[]>;
}

export const storedKidsData = (state: RootState): KidsData => ({
  kids: state.kids.kids,
  _wl_kids: state.kids._wl_kids,
  _wl_today: state.kids._wl_today,
  _wl_history: state.kids._wl_history,
  _wl_kids_material: state.kids._wl_kids_material,
  milestones: state.kidsMilestones,
  _wl_vitals: state.vitals._wl_vitals,
  _wl_reminders: state.reminders._wl_reminders,
  _wl_shared_users: state.sharedUsers._wl_shared_users,
});

/** The six instants whose days hold a program: four days back to tomorrow. */
export const programInstants = (now = Date.now()) => [4, 3, 2, 1, 0, -1].map((days) => now - days * MS_PER_DAY);

/** The child's days, with those around today opened for their programs. No day is ever removed. */
function openDays(days: Record<string, number[]> = {}): Record<string, number[]> {
  const missing = programInstants()
    .map((instant) => onServerClock(instant, TODAY_DATE_FORMAT))
    .filter((day) => !days[day]);
  return missing.length === 0 ? days : { ...days, ...Object.fromEntries(missing.map((day) => [day, []])) };
}

const byId = <T, R>(list: T[], id: (item: T) => number, value: (item: T) => R): Record<number, R> =>
  Object.fromEntries(list.map((item) => [id(item), value(item)]));

/** Only the children with at least one entry have a list. */
const filled = <R>(kids: KidAnswer[], list: (kid: KidAnswer) => unknown[] | undefined, value: (kid: KidAnswer) => R) =>
  byId(
    kids.filter((kid) => (list(kid)?.length ?? 0) > 0),
    (kid) => kid.id,
    value,
  );

function profile(kid: KidAnswer): KidRecord {
  const { history: _1, milestones: _2, vitals: _3, reminder: _4, preferences: _5, shared_users: _6, ...record } = kid;
  return record;
}

/** Whoever is invited by address alone has no name yet. */
const named = (person: SharedUserRecord): SharedUserRecord => ({ ...person, name: person.name ?? '' });

/** The lists of the answer, but for some children those that are stored. */
function keeping<T>(kept: Set<number>, stored: Record<number, T>, answered: Record<number, T>): Record<number, T> {
  const lists = { ...answered };
  for (const kid of kept) {
    const list = stored[kid];
    if (list === undefined) delete lists[kid];
    else lists[kid] = list;
  }
  return reuse(stored, lists);
}

/** The last answer and what it was read as: mostly the refresh brings the same again, and reading it takes long. */
let last: { text: string; data: KidsData } | undefined;

const isSame = (a: KidsData, b: KidsData) =>
  (Object.keys(a) as (keyof KidsData)[]).every((name) => a[name] === b[name]);

/**
 * Splits the server's children into what the store holds. Whatever has not changed stays the same object, so that a
 * refresh without news redraws and saves nothing.
 *
 * @param kept the children whose lists the server may not know yet
 */
export function readKidsAnswer(stored: KidsData, answer: KidAnswer[], kept: Set<number>): KidsData {
  // ages and program days move on with the calendar
  const text = `${today()} ${serverToday()} ${JSON.stringify(answer)}`;
  if (last?.text === text && isSame(last.data, stored) && kept.size === 0) return stored;
  const data = split(stored, answer, kept);
  last = kept.size === 0 ? { text, data } : undefined;
  return data;
}

function split(stored: KidsData, answer: KidAnswer[], kept: Set<number>): KidsData {
  const records = answer.map((kid) => reuse(stored._wl_kids[kid.id], profile(kid)));
  const ofKid = (kid: { id: number }) => kid.id;
  const known = new Set(answer.map(ofKid));
  const local = new Set([...kept].filter((kid) => known.has(kid)));
  const kids = youngestFirst(records).filter((kid, index, all) => all.findIndex(({ id }) => id === kid.id) === index);
  const past = { ...stored._wl_today.past };
  for (const { id } of answer) past[id] = openDays(past[id]);

  return {
    kids: reuse(stored.kids, kids),
    _wl_kids: reuse(
      stored._wl_kids,
      byId(records, ofKid, (kid) => kid),
    ),
    _wl_today: reuse(stored._wl_today, { past }),
    _wl_history: keeping(
      local,
      stored._wl_history,
      filled(
        answer,
        (kid) => kid.history,
        (kid) =>
          byId(
            kid.history,
            (entry) => entry.content_id,
            (entry) => entry,
          ),
      ),
    ),
    _wl_kids_material: keeping(
      local,
      stored._wl_kids_material,
      byId(answer, ofKid, (kid) => kid.preferences),
    ),
    milestones: keeping(
      local,
      stored.milestones,
      filled(
        answer,
        (kid) => kid.milestones,
        (kid) =>
          byId(
            kid.milestones,
            (milestone) => milestone.id,
            ({ s, d, uc, month, category, category_es }) => ({ s, d, uc, month, category, category_es }),
          ),
      ),
    ),
    _wl_vitals: keeping(
      local,
      stored._wl_vitals,
      filled(
        answer,
        (kid) => kid.vitals,
        (kid) => kid.vitals ?? [],
      ),
    ),
    _wl_reminders: keeping(
      local,
      stored._wl_reminders,
      byId(answer, ofKid, (kid) => kid.reminder ?? []),
    ),
    _wl_shared_users: keeping(
      local,
      stored._wl_shared_users,
      byId(answer, ofKid, (kid) => (kid.shared_users ?? []).map(named)),
    ),
  };
}
