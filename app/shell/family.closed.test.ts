import {
  access,
  articleBookmark,
  classBookmark,
  deletedGrowth,
  deletedReminder,
  editedGrowth,
  editedReminder,
  invitation,
  mark,
  material,
  milestone,
  newGrowth,
  newReminder,
  noAccess,
  profile,
  TODAY,
  tipLike,
  userNamed,
  videoLike,
  YESTERDAY,
} from '../../test/entries';
import {
  ASIDE,
  agesOr,
  answerLate,
  CORRECTED,
  enter,
  expectEverywhere,
  expectToStay,
  newPhone,
  type Row,
} from '../../test/family';
import { sleep } from '../../test/fastClock';
import { pass } from '../../test/phone';

// One of the two phones is closed while something is not certain yet, and opened minutes later.

const MINUTE = 60_000;

const RECORDS: Row[] = [
  ...ASIDE.filter(([, how]) => how !== 'measure and day'), // the entry is no longer where the other has changed it
  ['child', 'name and relationship', [profile({ firstname: 'Leon' }), profile({ relationship: '2' })], 'Leon, Father'],
];

/**
 * Where the other parent goes back to exactly what stood there before, or changes what makes a new thing known, the first
 * entry looks as if it had never arrived: it is sent again, for it might be lost otherwise.
 */
const UNTOLD = [
  'done, then not',
  'a new one, then none',
  'ticked, then not',
  'a right, then back',
  'bookmarked, then not',
  'not bookmarked, then again',
  'another time for a new one',
  'a new one’s address',
];

describe.each(agesOr(15_000))('while answers are %i ms old', (age) => {
  it.each(RECORDS)('%s: %s of two at the same moment, the faster one closes', async (...row: Row) => {
    const [what, , [theirs, own], holds, more] = row;
    const [father, mother] = [await newPhone(more?.before), await newPhone()];
    await answerLate(age);
    mother.weather = 'slow';
    enter(mother, own);
    await mother.caught(); // she has read what he is about to change
    mother.weather = 'fine';
    await enter(father, theirs);
    await father.close();
    await pass(MINUTE);
    await father.open();
    await pass(MINUTE);
    await expectEverywhere([mother, father], what, holds);
  });

  it.each(RECORDS)('%s: %s of two at the same moment, the slower one closes', async (...row: Row) => {
    const [what, , [theirs, own], holds, more] = row;
    const [father, mother] = [await newPhone(more?.before), await newPhone()];
    await answerLate(age);
    mother.weather = 'slow';
    enter(mother, own);
    await mother.caught();
    mother.weather = 'fine';
    await mother.close();
    await enter(father, theirs);
    await pass(MINUTE);
    await mother.open();
    await pass(MINUTE);
    await expectEverywhere([mother, father], what, holds);
  });

  const REMOVED: Row = [
    'growth',
    'deleted, then anew',
    [deletedGrowth(3), newGrowth(TODAY, { weight: 8.8 })],
    'spring 9.4 74.5 45.8, today 8.8',
    { before: newGrowth(TODAY, { weight: 9.9 }) },
  ];
  it.each([...CORRECTED.filter(([, how]) => !UNTOLD.includes(how)), REMOVED])(
    '%s: %s by the other parent, while the first has no answer and is closed',
    async (...row: Row) => {
      const [what, , [first, last], holds, more] = row;
      const [mother, father] = [await newPhone(more?.before), await newPhone()];
      await answerLate(age);
      mother.weather = 'unheard';
      first(mother);
      await mother.caught();
      await mother.close();
      await pass(MINUTE);
      await father.refresh();
      await enter(father, more?.later ?? last);
      await pass(MINUTE);
      sleep(5 * MINUTE);
      mother.weather = 'fine';
      await mother.open();
      await pass(MINUTE);
      await expectEverywhere([mother, father], what, holds);
    },
  );

  const shared = { before: invitation() };
  const milestonesHidden = { access_reports_milestones: 0 } as const;
  const spring = 'spring 9.4 74.5 45.8';

  it.each<Row>([
    ['activity', 'done', [mark(9, 'completed', 1), mark(9, 'completed', -1)], 'done 0'],
    ['activity', 'bookmarked', [mark(9, 'favorites', 1), mark(9, 'favorites', -1)], 'done 0'],
    ['milestone', 'ticked', [milestone(126, TODAY), milestone(126, '')], 'no'],
    [
      'milestone',
      'another day',
      [milestone(126, TODAY), milestone(126, YESTERDAY)],
      YESTERDAY,
      { before: milestone(126, YESTERDAY) },
    ],
    ['materials', 'ticked', [material(12, 1), material(12, 0)], '{"12":"0"}'],
    ['growth', 'a new entry', [newGrowth(TODAY, { weight: 9.9 }), deletedGrowth(3)], spring],
    ['growth', 'another weight', [editedGrowth(2, { weight: 9.5 }), editedGrowth(2, { weight: 9.4 })], spring],
    ['reminders', 'a new one', [newReminder('09:41 PM'), deletedReminder(3)], '08:00 AM off, 09:30 AM, 05:15 PM'],
    [
      'reminders',
      'off',
      [editedReminder(1, { state: 0 }), editedReminder(1, { state: 1 })],
      '08:00 AM off, 09:30 AM, 05:15 PM',
    ],
    ['people', 'a new one', [invitation(), noAccess], ''],
    ['people', 'a right', [access(milestonesHidden), access({ access_reports_milestones: 1 })], 'friend 11', shared],
    ['child', 'another name', [profile({ firstname: 'Leon' }), profile({ firstname: 'Leo' })], 'Leo, Mother'],
    ['user', 'another name', [userNamed('Ada'), userNamed('Maria')], 'Maria'],
    ['class', 'bookmarked', [classBookmark(14, 1), classBookmark(14, 0)], false],
    ['article', 'not bookmarked', [articleBookmark(802), articleBookmark(802)], true],
    ['tip', 'liked', [tipLike(201), tipLike(201)], false],
    ['video', 'liked', [videoLike(1), videoLike(1)], false],
  ])('%s: %s, taken back by the other parent minutes later while the first is closed', async (...row: Row) => {
    const [what, , [there, back], holds, more] = row;
    const [mother, father] = [await newPhone(more?.before), await newPhone()];
    await answerLate(age);
    await enter(mother, there);
    await mother.close();
    sleep(5 * MINUTE);
    await father.refresh();
    await enter(father, back);
    await pass(MINUTE);
    sleep(10 * MINUTE);
    await mother.open();
    await expectToStay(mother, what, holds);
    await expectEverywhere([mother, father], what, holds);
  });
});
