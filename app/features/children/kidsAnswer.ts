import { TODAY_DATE_FORMAT } from '../../config/constants';
import { dayjs, onServerClock, serverToday, today } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import type { RootState } from '../../core/store/types';
import type { KidMilestoneRecord } from '../milestones/kidsMilestones';
import type { VitalRecord } from '../milestones/vitals';
import type { ReminderRecord } from '../sharing/reminders';
import type { SharedUserRecord } from '../sharing/sharedUsers';
import { youngestFirst } from './ages';
import { asOfToday } from './marks';
import type { HistoryEntry, KidAnswer, KidRecord, TodayPrograms } from './records';

/** The lists that the store has for each child, by its id. */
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

/** The six instants whose days hold a program: four days back to tomorrow. Not each of them has 24 hours. */
export const programInstants = () => [4, 3, 2, 1, 0, -1].map((days) => dayjs().subtract(days, 'day').valueOf());

/** The child's days, with those around today opened for their programs. No day is ever removed. */
function openDays(days: Record<string, number[]> = {}): Record<string, number[]> {
  const missing = programInstants()
    .map((instant) => onServerClock(instant, TODAY_DATE_FORMAT))
    .filter((day) => !days[day]);
  return missing.length === 0 ? days : { ...days, ...Object.fromEntries(missing.map((day) => [day, []])) };
}

function profile(kid: KidAnswer): KidRecord {
  const { history: _1, milestones: _2, vitals: _3, reminder: _4, preferences: _5, shared_users: _6, ...record } = kid;
  return record;
}

/** The last answer and its result. Mostly a refresh brings the same again, and reading it takes long. */
let last: { text: string; data: KidsData } | undefined;

const isSame = (a: KidsData, b: KidsData) =>
  (Object.keys(a) as (keyof KidsData)[]).every((name) => a[name] === b[name]);

/**
 * Splits the children of an answer into the lists of the store. What has not changed stays the same object, so that a
 * refresh without news draws and saves nothing.
 */
export function readKidsAnswer(stored: KidsData, answer: KidAnswer[]): KidsData {
  // ages and program days move on with the calendar
  const text = `${today()} ${serverToday()} ${JSON.stringify(answer)}`;
  if (last?.text === text && isSame(last.data, stored)) return stored;
  last = { text, data: split(stored, answer) };
  return last.data;
}

const listsOf = (kid: KidAnswer) => ({
  _wl_history: Object.fromEntries(kid.history.map((entry) => [entry.content_id, asOfToday(entry)])),
  _wl_kids_material: kid.preferences,
  milestones: Object.fromEntries(kid.milestones.map(({ id, ...milestone }) => [id, milestone as KidMilestoneRecord])),
  _wl_vitals: kid.vitals,
  _wl_reminders: kid.reminder,
  _wl_shared_users: kid.shared_users,
});

type Lists = ReturnType<typeof listsOf>;

/** Of these, only the children with at least one entry have a list. */
const NEVER_EMPTY: (keyof Lists)[] = ['_wl_history', 'milestones', '_wl_vitals'];

function split(stored: KidsData, answer: KidAnswer[]): KidsData {
  const records = answer.map((kid) => reuse(stored._wl_kids[kid.id], profile(kid)));
  const kids = youngestFirst(records).filter((kid, index, all) => all.findIndex(({ id }) => id === kid.id) === index);
  const past = { ...stored._wl_today.past };
  for (const { id } of answer) past[id] = openDays(past[id]);

  const lists = answer.map(listsOf);
  const all = <N extends keyof Lists>(name: N): KidsData[N] => {
    const ofKids = answer.map(({ id }, at) => [id, lists[at]?.[name]] as const);
    const filled = ofKids.filter(([, list]) => !NEVER_EMPTY.includes(name) || Object.keys(list ?? {}).length > 0);
    return reuse(stored[name], Object.fromEntries(filled)) as KidsData[N];
  };

  return {
    kids: reuse(stored.kids, kids),
    _wl_kids: reuse(stored._wl_kids, Object.fromEntries(records.map((kid) => [kid.id, kid]))),
    _wl_today: reuse(stored._wl_today, { past }),
    _wl_history: all('_wl_history'),
    _wl_kids_material: all('_wl_kids_material'),
    milestones: all('milestones'),
    _wl_vitals: all('_wl_vitals'),
    _wl_reminders: all('_wl_reminders'),
    _wl_shared_users: all('_wl_shared_users'),
  };
}
