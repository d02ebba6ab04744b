import {
  classBooked,
  classCancelled,
  classMoved,
  newChild,
  profile,
  tipLike,
  videoLike,
  vote,
} from '../../test/entries';
import {
  ASIDE,
  AWAITED,
  agesOr,
  answerLate,
  CORRECTED,
  enter,
  expectEverywhere,
  expectToStay,
  newPhone,
  type Row,
  type Single,
} from '../../test/family';

// Reads may come from a copy of the server's that has not heard of the latest changes yet.

const SINGLE: Single[] = [
  ...AWAITED,
  ['child', 'another name', profile({ firstname: 'Leon' }), 'Leon, Mother'],
  ['tip', 'liked', tipLike(201), true],
  ['video', 'liked', videoLike(1), true],
  ['poll', 'a vote', vote(1, 12), '12'],
  ['dates', 'another one', classMoved(101), '101'],
  ['dates', 'given up', classCancelled, ''],
  ['dates', 'booked', classBooked(1301), '103, 1301'],
];

const BY_SCREENS: Row[0][] = ['children', 'child', 'user', 'tip', 'video', 'dates'];

it.each(SINGLE.filter(([what]) => BY_SCREENS.includes(what)))(
  '%s: %s stays, saved by its screen',
  async (...[what, , entry, holds, account]: Single) => {
    const phone = await newPhone(undefined, account);
    await answerLate(15_000);
    await enter(phone, entry);
    await phone.restart();
    await expectToStay(phone, what, holds);
    await expectEverywhere([phone], what, holds);
  },
);

it('a new child is there once when it is entered again after a lost answer', async () => {
  const phone = await newPhone(undefined, 'empty');
  await answerLate(15_000);
  phone.weather = 'lost';
  await newChild('Ada')(phone);
  phone.weather = 'fine';
  await newChild('Ada')(phone);
  await expectToStay(phone, 'children', 'Ada');
  await expectEverywhere([phone], 'children', 'Ada');
});

// `AGES=3000,8000 npx jest family.copies` tries others
describe.each(agesOr(15_000))('while answers are %i ms old', (age) => {
  it.each([...ASIDE, ...CORRECTED])('%s: %s stays', async (...[what, , [first, last], holds, more]: Row) => {
    const phone = await newPhone(more?.before);
    await answerLate(age);
    await enter(phone, first);
    await phone.refresh();
    await enter(phone, more?.later ?? last);
    await expectToStay(phone, what, holds);
    await expectEverywhere([phone], what, holds);
  });

  it.each([...ASIDE, ...CORRECTED])('%s: %s, closed at once', async (...[what, , [first, last], holds, more]: Row) => {
    const phone = await newPhone(more?.before);
    await answerLate(age);
    await enter(phone, first);
    await phone.restart();
    await enter(phone, more?.later ?? last);
    await phone.restart();
    await expectToStay(phone, what, holds);
    await expectEverywhere([phone], what, holds);
  });

  it.each(SINGLE)('%s: %s alone', async (...[what, , entry, holds, account]: Single) => {
    const phone = await newPhone(undefined, account);
    await answerLate(age);
    await enter(phone, entry);
    await expectToStay(phone, what, holds);
    await expectEverywhere([phone], what, holds);
  });
});
