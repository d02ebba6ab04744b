/*
 * Turns a seed into a repeatable plan of steps for two phones, plays the plan against the test
 * server and tells which fields differ from the last value entered. The table of fields ties this
 * together: it supplies the values to draw, the entry that sets one, and the reading that is
 * compared later. While a plan is played, a map of expected values starts from what the server
 * holds and is overwritten at each entry. A failing plan can then be cut down by playing shorter
 * ones for as long as they still fail.
 */
import { type Random, seeded } from '../e2e/storm/random';
import {
  access,
  classBookmark,
  type Entered,
  type Entry,
  editedGrowth,
  editedReminder,
  invitation,
  mark,
  material,
  message,
  milestone,
  onPhone,
  onServer,
  profile,
  TODAY,
  YESTERDAY,
} from './entries';
import { answerLate, beginAnew, enter, newPhone } from './family';
import { type Phone, pass, type Weather } from './phone';

// Two parents spend an evening with the app, in any weather. Each field has one of them at a time who changes it, so that
// nobody can doubt what must be there in the end: the last that was entered.

interface Field {
  values: readonly (string | number)[];
  /**
   * The parameter is never so that functions taking a narrower type, such as 0 | 1, still fit this
   * interface. A caller has to cast the value.
   */
  enter: (value: never) => Entry;
  read: (entered: Entered) => unknown;
}

const historyOf = ({ kid }: Entered, activity: number) => kid.history.find(({ content_id }) => content_id === activity);
const rightsOf = ({ kid }: Entered) => JSON.parse(kid.shared_users?.[1]?.access_params ?? '{}');
/**
 * Choices are stored as texts, so "1" becomes 1 to match the flags, and a material without a
 * choice counts as 0.
 */
const chosen = ({ kid }: Entered, id: number) => Number(JSON.parse(kid.preferences || '{}')[id] ?? 0);
/**
 * A milestone without a date reads as '', the same value that unticks it in DAYS.
 */
const ticked = ({ kid }: Entered, id: number) => kid.milestones.find((known) => known.id === id)?.d || '';
/** By day, as a phone may list them in another order. */
const newest = ({ kid }: Entered) => [...(kid.vitals ?? [])].sort((a, b) => a.date.localeCompare(b.date)).at(-1);
/**
 * The entries below name this reminder by its place, 1 counted from zero, while here it is found
 * by its id, 2.
 */
const reminderIn = ({ kid }: Entered) => kid.reminder?.find(({ id }) => id === 2);
const FLAG = [0, 1] as const;
const DAYS = [TODAY, YESTERDAY, ''];

/** In pairs, of which each parent changes one: most are parts of the same record. */
const FIELDS = {
  'milestone 126': { values: DAYS, enter: (day: string) => milestone(126, day), read: (all) => ticked(all, 126) },
  'milestone 127': { values: DAYS, enter: (day: string) => milestone(127, day), read: (all) => ticked(all, 127) },
  'material 12': { values: FLAG, enter: (value: 0 | 1) => material(12, value), read: (all) => chosen(all, 12) },
  'material 15': { values: FLAG, enter: (value: 0 | 1) => material(15, value), read: (all) => chosen(all, 15) },
  'activity bookmarked': {
    values: [1, -1],
    enter: (value: 1 | -1) => mark(9, 'favorites', value),
    read: (all) => (historyOf(all, 9)?.f === 1 ? 1 : -1),
  },
  'activity done': {
    values: [1, -1],
    enter: (value: 1 | -1) => mark(9, 'completed', value),
    read: (all) => (historyOf(all, 9)?.c ? 1 : -1),
  },
  weight: {
    values: [9.4, 9.5, 9.6],
    enter: (weight: number) => editedGrowth(2, { weight }),
    read: (all) => newest(all)?.weight,
  },
  height: {
    values: [74.5, 75, 76],
    enter: (height: number) => editedGrowth(2, { height }),
    read: (all) => newest(all)?.height,
  },
  'reminder time': {
    values: ['09:30 AM', '10:30 AM', '11:30 AM'],
    enter: (reminder_time: string) => editedReminder(1, { reminder_time }),
    read: (all) => reminderIn(all)?.reminder_time,
  },
  'reminder switch': {
    values: FLAG,
    enter: (state: 0 | 1) => editedReminder(1, { state }),
    read: (all) => reminderIn(all)?.state,
  },
  'milestones shared': {
    values: FLAG,
    enter: (access_reports_milestones: 0 | 1) => access({ access_reports_milestones }),
    read: (all) => rightsOf(all).access_reports_milestones,
  },
  'activities shared': {
    values: FLAG,
    enter: (access_reports_activities: 0 | 1) => access({ access_reports_activities }),
    read: (all) => rightsOf(all).access_reports_activities,
  },
  name: { values: ['Leo', 'Leon'], enter: (firstname: string) => profile({ firstname }), read: ({ kid }) => kid.name },
  relationship: {
    values: ['Mother', 'Father'],
    // The entry sends a code, but the record is read back as the word, so the values in the table
    // are the words.
    enter: (role: string) => profile({ relationship: role === 'Mother' ? '1' : '2' }),
    read: ({ kid }) => kid.role,
  },
  'class 14': {
    values: FLAG,
    enter: (value: 0 | 1) => classBookmark(14, value),
    read: ({ classes }) => Number(classes.some(({ class_id }) => class_id === 14)),
  },
  'class 15': {
    values: FLAG,
    enter: (value: 0 | 1) => classBookmark(15, value),
    read: ({ classes }) => Number(classes.some(({ class_id }) => class_id === 15)),
  },
} satisfies Record<string, Field>;

type Name = keyof typeof FIELDS;
/**
 * The order is that of the table, as no key is a plain integer. stepOf relies on it to give the
 * two fields of a pair to different parents.
 */
const NAMES = Object.keys(FIELDS) as Name[];
const PARENTS = ['mother', 'father'] as const;
type Parent = (typeof PARENTS)[number];

export type Step =
  | { who: Parent; does: 'enters'; field: Name; value: string | number }
  | { who: Parent; does: 'writes'; text: string }
  | { who: Parent; does: 'looks' | 'closes and opens' | 'closes for minutes' }
  | { who: Parent; does: 'has'; weather: Weather }
  | { who: 'both'; does: 'rest'; ms: number }
  /** When all has arrived each parent goes on with what has been the other's. */
  | { who: 'both'; does: 'take turns' };

/**
 * Joins the values in the order they were written, as in "mother enters weight 9.5". shortened
 * recognises the turn by the text "both take turns", so a change of wording or key order must be
 * made there too.
 */
export const told = (step: Step) => Object.values(step).join(' ');

const WEATHERS: Weather[] = ['fine', 'fine', 'busy', 'lost', 'broken', 'slow', 'unheard', 'gone', 'offline'];

function stepOf(random: Random, at: number, hasTurned: boolean): Step {
  const who = random.oneOf(PARENTS);
  const chance = random.below(20);
  // The letter of the half and the place make each text unique within an evening, such as "Message
  // A3" and "Message B3", so that spend can count how often each one arrived.
  if (chance < 2) return { who, does: 'writes', text: `Message ${hasTurned ? 'B' : 'A'}${at}` };
  if (chance < 4) return { who, does: 'looks' };
  if (chance < 6) return { who, does: 'closes and opens' };
  if (chance < 7) return { who, does: 'closes for minutes' };
  if (chance < 10) return { who, does: 'has', weather: random.oneOf(WEATHERS) };
  if (chance < 12) return { who: 'both', does: 'rest', ms: random.oneOf([1000, 5000, 12_000, 40_000]) };
  // Before the turn the mother (0) has the even places and the father (1) the odd ones. Afterwards
  // it is the reverse: the father gets (1 + 1) % 2 = 0.
  const own = (PARENTS.indexOf(who) + Number(hasTurned)) % 2;
  const field = random.oneOf(NAMES.filter((_, place) => place % 2 === own));
  return { who, does: 'enters', field, value: random.oneOf<string | number>(FIELDS[field].values) };
}

export interface Evening {
  /** How old the server's answers are. */
  stale: number;
  steps: Step[];
}

export function eveningOf(seed: number, length = 14): Evening {
  // All draws come from this one generator in a fixed order: the age of the answers, then the
  // first half, then the second. Another draw in between would give every seed a different
  // evening.
  const random = seeded(seed);
  const stale = random.oneOf([0, 3000, 8000, 15_000]);
  const half = (hasTurned: boolean) => Array.from({ length }, (_, at) => stepOf(random, at, hasTurned));
  return { stale, steps: [...half(false), { who: 'both', does: 'take turns' }, ...half(true)] };
}

/** One of the two with a phone, who waits for what a screen waits for. */
class Person {
  isClosed = false;
  private busy: Promise<void> = Promise.resolve();

  constructor(readonly phone: Phone) {}

  /** A parent who reads that it has not worked waits for better weather. */
  enter(entry: Entry) {
    // The entry starts at once and nobody waits for it here, so the other parent can act
    // meanwhile. Call ready() first, since a second entry would replace the promise of one still
    // running.
    this.busy = Promise.resolve(entry(this.phone)).then(async (result) => {
      if (result !== false && result !== 'FAILED') return;
      this.phone.weather = 'fine';
      await pass(2000);
      // This is the imported function, not this method. It tries up to five times and then throws,
      // which surfaces at the next ready().
      await enter(this.phone, entry);
    });
  }

  async ready() {
    // The last entry, with its retries, must be over before this parent does anything else. A
    // closed app then stays closed for another minute before it opens.
    await this.busy;
    if (!this.isClosed) return;
    await pass(60_000);
    await this.phone.open();
    this.isClosed = false;
  }

  async close() {
    await this.phone.close();
    this.isClosed = true;
  }
}

/** @returns what is not as it was entered */
export async function spend({ stale, steps }: Evening): Promise<string[]> {
  await beginAnew();
  const people = { mother: new Person(await newPhone(invitation())), father: new Person(await newPhone()) };
  const phones = [people.mother.phone, people.father.phone];
  const texts: string[] = [];
  const rest = async (ms: number) => {
    for (const person of Object.values(people)) {
      // Better weather comes before the wait, because ready() may be waiting for an entry that is
      // still under way.
      person.phone.weather = 'fine';
      await person.ready();
    }
    await pass(ms);
    // Both phones settle before either refreshes, so that neither fetches its state while the
    // other is still sending.
    for (const phone of phones) await phone.settled();
    for (const phone of phones) await phone.refresh();
  };
  await rest(1000);
  const valuesIn = (entered: Entered) => new Map(NAMES.map((name) => [name, FIELDS[name].read(entered)]));
  const holds = valuesIn(await onServer(people.mother.phone));
  const faultsIn = (entered: Entered, where: string, names = NAMES) => {
    const there = valuesIn(entered);
    // The comparison is strict, so each reading has to return the same type as the values in the
    // table.
    const wrong = names.filter((name) => there.get(name) !== holds.get(name));
    return wrong.map((name) => `${name} is ${there.get(name)} ${where}, not ${holds.get(name)}`);
  };
  await answerLate(stale);

  let own: Record<Parent, Name[]> = { mother: [], father: [] };
  for (const step of steps) {
    if (step.who === 'both') {
      // A step of rest only lets time pass. The function rest also clears the weather, opens
      // closed apps and refreshes both phones.
      if (step.does === 'rest') await pass(step.ms);
      else await rest(90_000);
      // From here each parent enters the other's fields, so looking must no longer check the old
      // ones.
      if (step.does === 'take turns') own = { mother: [], father: [] };
      continue;
    }
    const person = people[step.who];
    const { phone } = person;
    await person.ready();
    if (step.does === 'enters') {
      holds.set(step.field, step.value);
      own[step.who].push(step.field);
      person.enter((FIELDS[step.field] as Field).enter(step.value as never));
    } else if (step.does === 'writes') {
      texts.push(step.text);
      person.enter(message(step.text));
    } else if (step.does === 'has') phone.weather = step.weather;
    else if (step.does === 'closes and opens') await phone.restart();
    else if (step.does === 'closes for minutes') await person.close();
    else {
      await phone.refresh();
      // Only fields this parent has entered since the last turn are checked, as the other's
      // changes may not have arrived yet.
      const faults = faultsIn(onPhone(phone, await onServer(phone)), `on the phone of the ${step.who}`, own[step.who]);
      if (faults.length > 0) return faults;
    }
    await pass(500);
  }

  await rest(90_000);
  await answerLate(0);
  for (const phone of phones) await phone.refresh();
  const server = await onServer(people.mother.phone);
  // A text must be there exactly once: 0 means it was lost, 2 that it was sent twice.
  const sent = texts.map((text) => [text, server.messages.filter((known) => known.message === text).length] as const);
  return [
    ...faultsIn(server, 'on the server'),
    ...phones.flatMap((phone, at) => faultsIn(onPhone(phone, server), `on the phone of the ${PARENTS[at]}`)),
    ...sent.filter(([, times]) => times !== 1).map(([text, times]) => `${text} stands there ${times} times`),
  ];
}

/** In milliseconds of the computer's own clock */
const PATIENCE = 120_000;

/** Leaves out what the fault does not need, as far as it finds out in time. */
export async function shortened(evening: Evening, fails: (shorter: Evening) => Promise<boolean>): Promise<Evening> {
  let { steps } = evening;
  const end = performance.now() + PATIENCE;
  // A full evening of 29 steps is tried in blocks of 15, 8, 4, 2 and 1. The case for 1 ends the
  // loop, since half of 1 rounds up to 1 again.
  for (let size = Math.ceil(steps.length / 2); size > 0; size = size === 1 ? 0 : Math.ceil(size / 2)) {
    for (let at = 0; at < steps.length && performance.now() < end; ) {
      // The turn stays even inside a removed block, because the steps after it were drawn for
      // swapped fields. A block holding nothing else leaves the length unchanged and is skipped
      // without a run.
      const fewer = steps.filter((step, place) => place < at || place >= at + size || told(step) === 'both take turns');
      // After a successful cut the place stays, since the next steps have moved up to it. The time
      // is checked only between runs, so the last one may exceed it.
      if (fewer.length < steps.length && (await fails({ ...evening, steps: fewer }))) steps = fewer;
      else at += size;
    }
  }
  return { ...evening, steps };
}
