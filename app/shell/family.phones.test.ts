import { type Entry, editedGrowth, material, profile, TODAY } from '../../test/entries';
import { ASIDE, enter, expectEverywhere, newPhone, type Row } from '../../test/family';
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
  await pass(20_000);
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
