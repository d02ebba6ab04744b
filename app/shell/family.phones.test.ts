import { editedGrowth, TODAY } from '../../test/entries';
import { ASIDE, enter, expectEverywhere, newPhone, type Row } from '../../test/family';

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
