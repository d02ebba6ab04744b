import { TODAY_DATE_FORMAT } from '../../config/constants';
import { dayjs, onServerClock, serverToday, today } from '../../core/helpers/dates';
import { reuse } from '../../core/helpers/references';
import type { RootState } from '../../core/store/types';
import type { QueueEntry } from '../../data/outbox/network';
import { keyOf, keyText, withChanges } from '../../data/outbox/records';
import type { KidMilestoneRecord } from '../milestones/kidsMilestones';
import type { VitalRecord } from '../milestones/vitals';
import type { ReminderRecord } from '../sharing/reminders';
import type { SharedUserRecord } from '../sharing/sharedUsers';
import { youngestFirst } from './ages';
import type { HistoryEntry, KidAnswer, KidRecord, TodayPrograms } from './records';
import { withWaitingMarks } from './waitingMarks';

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

/** Whoever is invited by address alone has no name yet. */
const named = (person: SharedUserRecord): SharedUserRecord => ({ ...person, name: person.name ?? '' });

/** The last answer and what it was read as: mostly the refresh brings the same again, and reading it takes long. */
let last: { text: string; data: KidsData } | undefined;

const isSame = (a: KidsData, b: KidsData) =>
  (Object.keys(a) as (keyof KidsData)[]).every((name) => a[name] === b[name]);

/**
 * Splits the server's children into what the store holds. Whatever has not changed stays the same object, so that a
 * refresh without news redraws and saves nothing.
 *
 * @param changed the keys of the records that the server may not know yet: they stay as they are
 * @param waiting the requests with all that the server does not know of their records
 */
export function readKidsAnswer(
  stored: KidsData,
  answer: KidAnswer[],
  changed: Set<string>,
  waiting: QueueEntry[] = [],
): KidsData {
  // ages and program days move on with the calendar
  const text = `${today()} ${serverToday()} ${JSON.stringify(answer)}`;
  if (last?.text === text && isSame(last.data, stored) && changed.size === 0) return stored;
  const data = split(stored, answer, changed, waiting);
  last = changed.size === 0 ? { text, data } : undefined;
  return data;
}

/** A child's lists as the server has them, but for what it may not know yet: that stays as it is here. */
function listsOf(kid: KidAnswer, stored: KidsData, changed: Set<string>, waiting: QueueEntry[]) {
  const { id } = kid;
  const marked = withWaitingMarks(id, kid.history, waiting).map((entry) => [entry.content_id, entry]);
  const here = { ...stored._wl_history[id], ...Object.fromEntries(marked) };
  const history = withChanges(kid.history, Object.values(here), changed, (entry) =>
    keyOf.activity(id, entry.content_id),
  );
  const milestones = withChanges(
    kid.milestones.map((milestone): [string, KidMilestoneRecord] => {
      const { s, d, uc, month, category, category_es } = milestone;
      return [String(milestone.id), { s, d, uc, month, category, category_es }];
    }),
    Object.entries(stored.milestones[id] ?? {}),
    changed,
    ([milestone]) => keyOf.milestone(id, Number(milestone)),
  );
  /** The server may have stored a new one meanwhile, which has no id here. */
  const ofReminder = (reminder: ReminderRecord) => {
    const known = keyOf.reminder(id, reminder.id);
    return changed.has(keyText(known)) ? known : keyOf.reminder(id, reminder.reminder_time);
  };
  return {
    _wl_history: Object.fromEntries(history.map((entry) => [entry.content_id, entry])),
    _wl_kids_material: changed.has(keyText(keyOf.materials(id))) ? stored._wl_kids_material[id] : kid.preferences,
    milestones: Object.fromEntries(milestones),
    _wl_vitals: withChanges(kid.vitals ?? [], stored._wl_vitals[id], changed, ({ date }) => keyOf.growth(id, date)),
    _wl_reminders: withChanges(kid.reminder ?? [], stored._wl_reminders[id], changed, ofReminder),
    _wl_shared_users: withChanges(
      (kid.shared_users ?? []).map(named),
      stored._wl_shared_users[id],
      changed,
      ({ email }) => keyOf.access(id, email),
    ),
  };
}

type Lists = ReturnType<typeof listsOf>;

/** Of these, only the children with at least one entry have a list. */
const NEVER_EMPTY: (keyof Lists)[] = ['_wl_history', 'milestones', '_wl_vitals'];

const NOTHING = new Set<string>();

function split(stored: KidsData, answer: KidAnswer[], changed: Set<string>, waiting: QueueEntry[]): KidsData {
  const records = answer.map((kid) => reuse(stored._wl_kids[kid.id], profile(kid)));
  const kids = youngestFirst(records).filter((kid, index, all) => all.findIndex(({ id }) => id === kid.id) === index);
  const past = { ...stored._wl_today.past };
  for (const { id } of answer) past[id] = openDays(past[id]);

  // right after a sign-in there is nothing here to be kept
  const lists = answer.map((kid) => listsOf(kid, stored, kid.id in stored._wl_kids ? changed : NOTHING, waiting));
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
