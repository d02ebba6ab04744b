import {
  articleBookmark,
  classBookmark,
  type Entry,
  editedGrowth,
  invitation,
  material,
  milestone,
  noAccess,
  profile,
  TODAY,
  YESTERDAY,
} from '../../test/entries';
import { ASIDE, enter, expectEverywhere, newPhone, type Row } from '../../test/family';
import { sleep } from '../../test/fastClock';
import { until } from '../../test/openApp';
import { pass } from '../../test/phone';

describe.each(['online', 'offline'])('what the other parent has saved stays, entered %s', (connection) => {
  it.each(ASIDE)('%s: %s', async (...[what, , [theirs, own], holds, more]: Row) => {
    const [father, mother] = [await newPhone(more?.before), await newPhone()];
    if (connection === 'offline') {
      mother.weather = 'offline';
      await mother.knows(false);
      await enter(mother, own);
    }
    await enter(father, theirs);
    await father.settled();
    mother.weather = 'fine';
    if (connection === 'online') await enter(mother, own);
    await expectEverywhere([mother, father], what, holds);
  });
});

const twoMaterials: Entry = async (phone) => {
  material(12, 1)(phone);
  await phone.settled();
  return material(15, 1)(phone);
};

const RECORDS: Row[] = [
  ...ASIDE.filter(([, how]) => how !== 'measure and day'), // the entry is no longer where the other has changed it
  ['materials', 'two and one', [twoMaterials, material(18, 1)], '{"12":"1","15":"1","18":"1"}'],
  ['child', 'name and relationship', [profile({ firstname: 'Leon' }), profile({ relationship: '2' })], 'Leon, Father'],
];

it.each(RECORDS)('both hold when two parents save at the same moment: %s, %s', async (...row: Row) => {
  const [what, , [theirs, own], holds, more] = row;
  const [father, mother] = [await newPhone(more?.before), await newPhone()];
  mother.weather = 'slow';
  const saved = enter(mother, own);
  await mother.caught(); // she has read what he is about to change
  mother.weather = 'fine';
  await enter(father, theirs);
  await saved;
  await pass(60_000);
  await expectEverywhere([mother, father], what, holds);
});

// it takes several requests
it.each([0, 1, 2].flatMap((calm) => (['gone', 'unheard'] as const).map((weather) => ({ calm, weather }))))(
  'a growth entry moves to another day although the app is closed: $calm requests arrive, the next is $weather',
  async ({ calm, weather }) => {
    const phone = await newPhone();
    Object.assign(phone, { calm, weather });
    await Promise.race([enter(phone, editedGrowth(2, { date: TODAY })), phone.caught()]);
    phone.weather = 'fine';
    await phone.restart();
    await expectEverywhere([phone], 'growth', 'today 9.4 74.5 45.8');
  },
);

// what stands there as this phone has once tried it, without an answer, may well be the other's
it.each<Row>([
  ['milestone', 'another day', [milestone(126, YESTERDAY), milestone(126, TODAY)], YESTERDAY],
  ['class', 'bookmarked', [classBookmark(14, 1), classBookmark(14, 0)], true],
  ['article', 'not bookmarked', [articleBookmark(802), articleBookmark(802)], false],
  ['people', 'none', [noAccess, invitation()], '', { before: invitation() }],
])('what the other parent has chosen while this phone slept stays: %s, %s', async (...row: Row) => {
  const [what, , [tried, last], holds, more] = row;
  const [mother, father] = [await newPhone(more?.before), await newPhone()];
  await mother.settled();
  await mother.refresh();
  mother.weather = 'gone';
  tried(mother);
  await mother.caught();
  mother.weather = 'fine';
  last(mother);
  await until(() => mother.getState().network.actionQueue.length === 0);
  await mother.close();
  sleep(900_000);
  await father.refresh();
  await enter(father, tried);
  await father.settled();
  await mother.open();
  await pass(60_000);
  await expectEverywhere([mother, father], what, holds);
});
