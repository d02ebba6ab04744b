import {
  access,
  answered,
  articleBookmark,
  childNamed,
  classBookmark,
  deletedGrowth,
  deletedReminder,
  type Entered,
  type Entry,
  editedGrowth,
  editedReminder,
  invitation,
  mark,
  material,
  message,
  milestone,
  newChild,
  newGrowth,
  newReminder,
  noAccess,
  noChild,
  onPhone,
  onServer,
  TODAY,
  userNamed,
  YESTERDAY,
} from './entries';
import { hurry } from './fastClock';
import { sandboxForTests } from './openApp';
import { Phone, pass } from './phone';

// A family has two phones, and an app is closed at any moment: what is entered last holds, what counts counts once, and
// what a parent has not touched stays as the other has saved it.

const sandbox = sandboxForTests();
beforeAll(hurry);

const ACTIVITY = 9;
const MILESTONE = 126;

/** How each thing reads in the rows below. */
const READ = {
  activity({ kid }: Entered) {
    const { c = 0, f, a } = kid.history.find(({ content_id }) => content_id === ACTIVITY) ?? {};
    return `done ${c}${f === 1 ? ', bookmarked' : ''}${a === 1 ? ', too easy' : ''}`;
  },
  milestone({ kid }: Entered) {
    const { s, d } = kid.milestones.find(({ id }) => id === MILESTONE) ?? {};
    return s ? d : 'no';
  },
  materials({ kid }: Entered) {
    const { mdate, ...choices } = JSON.parse(kid.preferences || '{}');
    return JSON.stringify(choices);
  },
  /** From the newest entry of the seed on. */
  growth({ kid }: Entered) {
    const days: Record<string, string> = { [TODAY]: 'today', [YESTERDAY]: 'yesterday' };
    const entries = [...(kid.vitals ?? [])].sort((a, b) => a.date.localeCompare(b.date)).slice(2);
    return entries
      .map(({ date, weight, height, head }) => [days[date] ?? 'spring', weight, height, head].filter(Boolean).join(' '))
      .join(', ');
  },
  reminders: ({ kid }: Entered) =>
    kid.reminder?.map(({ reminder_time, state }) => `${reminder_time}${state ? '' : ' off'}`).join(', '),
  people: ({ kid }: Entered) =>
    kid.shared_users
      ?.slice(1)
      .map(({ email, access_params }) => {
        const { access_reports_milestones, access_reports_activities } = JSON.parse(access_params);
        return `${email.split('@')[0]} ${access_reports_milestones}${access_reports_activities}`;
      })
      .join(', '),
  messages: ({ messages }: Entered) => messages.filter((sent) => /^(Thanks!|Hello)$/.test(sent.message)).length,
  child: ({ kid: { name, role } }: Entered) => `${name}, ${role}`,
  class: ({ classes }: Entered) => classes.some(({ class_id }) => class_id === 14),
  children: ({ children }: Entered) => [...children].sort().join(', '),
  user: ({ user }: Entered) => user.first_name,
  article: ({ articles }: Entered) => articles.some(({ article_id }) => article_id === 802),
  tip: ({ user }: Entered) => user.favorite_tips?.some(({ tip_id }) => tip_id === 201),
  video: ({ videos }: Entered) => videos.some(({ feed_video_id }) => feed_video_id === 1),
  poll: ({ polls }: Entered) =>
    polls
      .find(({ id }) => id === 1)
      ?.poll.options.flatMap(({ id, voted }) => (voted ? [id] : []))
      .join(', '),
  /** The dates that the parent has booked. */
  dates: ({ held }: Entered) =>
    held
      .flatMap(({ classes_schedule_id: id }) => (/^1(0\d|301)$/.test(String(id)) ? [id] : []))
      .sort((one, other) => one - other)
      .join(', '),
};

export type Row = [
  what: keyof typeof READ,
  how: string,
  steps: [Entry, Entry],
  holds: unknown,
  more?: {
    /** What is there already. */
    before?: Entry;
    /** The second step of a parent whose form is closed. */
    later?: Entry;
  },
];

const OLD = 'spring 9.4 74.5 45.8';
const noMilestones = { access_reports_milestones: 0 } as const;
const noActivities = { access_reports_activities: 0 } as const;
const shared = { before: invitation() };

export type Single = [what: Row[0], how: string, entry: Entry, holds: unknown, account?: string];

/** Each step changes something else about the same. */
export const ASIDE: Row[] = [
  [
    'activity',
    'done and bookmarked',
    [mark(ACTIVITY, 'completed', 1), mark(ACTIVITY, 'favorites', 1)],
    'done 1, bookmarked',
  ],
  ['materials', 'two', [material(12, 1), material(15, 1)], '{"12":"1","15":"1"}'],
  [
    'growth',
    'measures of a day',
    [newGrowth(TODAY, { weight: 9.9 }), newGrowth(TODAY, { height: 76 })],
    `${OLD}, today 9.9 76`,
  ],
  ['growth', 'two measures', [editedGrowth(2, { weight: 9.5 }), editedGrowth(2, { height: 75 })], 'spring 9.5 75 45.8'],
  [
    'growth',
    'measure and day',
    [editedGrowth(2, { height: 75 }), editedGrowth(2, { date: TODAY })],
    'today 9.4 75 45.8',
  ],
  [
    'reminders',
    'time and switch',
    [editedReminder(1, { reminder_time: '10:30 AM' }), editedReminder(1, { state: 0 })],
    '08:00 AM off, 10:30 AM off, 05:15 PM',
  ],
  ['people', 'two rights', [access(noMilestones), access(noActivities)], 'friend 00', shared],
  ['messages', 'two', [message('Hello'), message('Thanks!')], 2],
];

/** The second step corrects the first. */
export const CORRECTED: Row[] = [
  [
    'activity',
    'done, then too easy',
    [mark(ACTIVITY, 'completed', 1), mark(ACTIVITY, 'archived', 1)],
    'done 0, too easy',
  ],
  ['activity', 'done, then not', [mark(ACTIVITY, 'completed', 1), mark(ACTIVITY, 'completed', -1)], 'done 0'],
  ['milestone', 'ticked, then not', [milestone(MILESTONE, TODAY), milestone(MILESTONE, '')], 'no'],
  ['milestone', 'another day', [milestone(MILESTONE, YESTERDAY), milestone(MILESTONE, TODAY)], TODAY],
  ['materials', 'ticked, then not', [material(12, 1), material(12, 0)], '{"12":"0"}'],
  [
    'growth',
    'another weight',
    [newGrowth(TODAY, { weight: 9.9 }), newGrowth(TODAY, { weight: 8.8 })],
    `${OLD}, today 8.8`,
  ],
  [
    'growth',
    'another day',
    [newGrowth(YESTERDAY, { weight: 9.9 }), newGrowth(TODAY, { weight: 9.9 }, YESTERDAY)],
    `${OLD}, today 9.9`,
    { later: editedGrowth(3, { date: TODAY }) },
  ],
  ['growth', 'changed, then deleted', [editedGrowth(2, { weight: 9.5 }), deletedGrowth(2)], ''],
  [
    'reminders',
    'another time for a new one',
    [newReminder('09:41 PM'), newReminder('10:41 PM', '09:41 PM')],
    '08:00 AM off, 09:30 AM, 05:15 PM, 10:41 PM',
    { later: editedReminder(3, { reminder_time: '10:41 PM' }) },
  ],
  [
    'reminders',
    'another time',
    [editedReminder(1, { reminder_time: '10:30 AM' }), editedReminder(1, { reminder_time: '11:30 AM' })],
    '08:00 AM off, 11:30 AM, 05:15 PM',
  ],
  ['reminders', 'off, then deleted', [editedReminder(1, { state: 0 }), deletedReminder(1)], '08:00 AM off, 05:15 PM'],
  [
    'people',
    'a new one’s rights',
    [invitation(), invitation(noMilestones)],
    'friend 01',
    { later: access(noMilestones) },
  ],
  [
    'people',
    'a new one’s address',
    [invitation({}, 'wrong@example.test'), invitation({}, 'right@example.test', 'wrong@example.test')],
    'right 11',
    { later: access({}, 'right@example.test') },
  ],
  [
    'people',
    'a right, then back',
    [access(noMilestones), access({ access_reports_milestones: 1 })],
    'friend 11',
    shared,
  ],
  [
    'people',
    'another address',
    [access({}, 'wrong@example.test'), access({}, 'right@example.test')],
    'right 11',
    shared,
  ],
  ['people', 'a right, then none', [access(noMilestones), noAccess], '', shared],
  ['people', 'a new one, then none', [invitation(), noAccess], ''],
  ['messages', 'the same again', [message('Thanks!'), message('Thanks!')], 2],
  ['class', 'bookmarked, then not', [classBookmark(14, 1), classBookmark(14, 0)], false],
  ['article', 'not bookmarked, then again', [articleBookmark(802), articleBookmark(802)], true],
];

/** What a screen waits for. */
export const AWAITED: Single[] = [
  ['children', 'a new one', newChild('Ada'), 'Ada', 'empty'],
  ['children', 'another one', newChild('Ada'), 'Ada, Joy, Liz, Rob', 'family'],
  ['children', 'another name', childNamed('Ada'), 'Ada, Liz, Rob', 'family'],
  ['children', 'one less', noChild, 'Liz, Rob', 'family'],
  ['children', 'an invitation accepted', answered('1'), 'Ari, Joy', 'invited'],
  ['children', 'an invitation declined', answered('-1'), 'Ari', 'invited'],
  ['user', 'another name', userNamed('Ada'), 'Ada'],
  ['growth', 'a new entry', newGrowth(TODAY, { weight: 9.9 }), 'spring 9.4 74.5 45.8, today 9.9'],
  ['reminders', 'a new one', newReminder('09:41 PM'), '08:00 AM off, 09:30 AM, 05:15 PM, 09:41 PM'],
  ['reminders', 'switched off', editedReminder(1, { state: 0 }), '08:00 AM off, 09:30 AM off, 05:15 PM'],
  ['reminders', 'one less', deletedReminder(1), '08:00 AM off, 05:15 PM'],
  ['people', 'a new one', invitation(), 'friend 11'],
  ['messages', 'a new one', message('Thanks!'), 1],
];

/** Texts that another server tidies before it keeps them. */
export const UNTIDY: Single[] = [
  ['messages', 'with a blank behind', message('Thanks! '), 1],
  ['children', 'with two blanks', newChild('Mary  Ann'), 'Mary Ann', 'empty'],
  ['user', 'with two blanks', userNamed('Mary  Ann'), 'Mary Ann'],
];

export async function newPhone(before?: Entry, account = 'parent') {
  const phone = new Phone(sandbox);
  await phone.open();
  await phone.signIn(account);
  await before?.(phone);
  return phone;
}

/** A parent who reads that something could not be saved tries again, unless the app was closed meanwhile. */
export async function enter(phone: Phone, entry: Entry) {
  const { app } = phone;
  for (let tries = 0; tries < 5; tries += 1) {
    const result = await entry(phone);
    if ((result !== false && result !== 'FAILED') || phone.app !== app) return;
    await pass(2000);
  }
  throw new Error('The app has refused it five times');
}

/** As at the start of each test */
export const beginAnew = () => sandbox.control('reset');

/** How another server may say the same: numbers as texts, nothing as null, "OK" instead of a record. */
export const OTHER_FORMS = {
  forbidden: true,
  gaps: true,
  text: true,
  tidy: true,
  plain: true,
  bare: true,
  newer: true,
};

/** @param habits as in `sandbox/habits/` */
export const answerOtherwise = (habits: object) => sandbox.control('habits', habits);

/** The server ends the sessions of a user. */
export const endSessions = (user_id: number) => sandbox.control('session', { user_id });

/** How old answers are in a run of the tests, in milliseconds. */
export const agesOr = (usual: number) => (process.env.AGES ?? String(usual)).split(',').map(Number);

/** From now on the server answers as of so many milliseconds ago. */
export const answerLate = (stale: number) => answerOtherwise({ stale });

/** A parent goes on looking for a minute, and nothing that was entered leaves the screen. */
export async function expectToStay(phone: Phone, what: Row[0], holds: unknown) {
  const shown: unknown[] = [];
  for (const ms of [0, 3000, 6000, 9000, 30_000, 30_000]) {
    await pass(ms);
    await phone.refresh();
    if (what === 'messages')
      shown.push(holds); // only an open chat shows them
    else shown.push(READ[what](onPhone(phone, await onServer(phone))));
  }
  expect(shown).toEqual(shown.map(() => holds));
}

/** What a parent sees before the server knows of it. Messages show in their chat alone. */
export async function expectShown(phone: Phone, what: Row[0], holds: unknown) {
  if (what !== 'messages') expect(READ[what](onPhone(phone, await onServer(phone)))).toEqual(holds);
}

/** In the end the server and all phones agree. */
export async function expectEverywhere(phones: Phone[], what: Row[0], holds: unknown) {
  for (const phone of phones) await phone.settled();
  await answerLate(0);
  const server = await onServer(phones[0] as Phone);
  for (const phone of phones) await phone.refresh();
  const read: unknown[] = [server, ...phones.map((phone) => onPhone(phone, server))].map((entered) =>
    READ[what](entered),
  );
  expect(read).toEqual(read.map(() => holds));
}
