import { ASIDE, CORRECTED, enter, expectEverywhere, expectShown, newPhone, type Row } from '../../test/family';

describe.each([false, true])(
  'the last entry holds when both have waited for the connection; app closed: %s',
  (isClosed) => {
    it.each([...ASIDE, ...CORRECTED])('%s: %s', async (...[what, how, [first, last], holds, more]: Row) => {
      const phone = await newPhone(more?.before);
      phone.weather = 'offline';
      await phone.knows(false);
      await enter(phone, first);
      if (isClosed) await phone.restart();
      await enter(phone, more?.later ?? last);
      // a person without access stays listed until the server has ended it
      if (!how.endsWith('then none')) await expectShown(phone, what, holds);
      phone.weather = 'fine';
      await expectEverywhere([phone], what, holds);
    });
  },
);
