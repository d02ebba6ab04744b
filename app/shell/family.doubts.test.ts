import { ASIDE, CORRECTED, enter, expectEverywhere, newPhone, type Row } from '../../test/family';
import { pass, SLOW, type Weather } from '../../test/phone';

const DOUBTS: [what: string, weather: Weather][] = [
  ['the answer to the first is lost', 'lost'],
  ['the server is still at work on the first', 'slow'],
];

describe.each(DOUBTS)('the last entry holds when %s', (_, weather) => {
  const test =
    (isClosed: boolean) =>
    async (...[what, , [first, last], holds, more]: Row) => {
      const phone = await newPhone(more?.before);
      phone.weather = weather;
      const entered = first(phone);
      const isFormOpen = !isClosed && (await entered) === false;
      if (isClosed) await phone.caught();
      phone.weather = 'fine';
      if (isClosed) await phone.restart();
      await phone.refresh();
      await enter(phone, isFormOpen ? last : (more?.later ?? last));
      if (weather === 'slow') await pass(SLOW);
      await expectEverywhere([phone], what, holds);
    };
  it.each([...ASIDE, ...CORRECTED])('%s: %s', test(false));
  it.each([...ASIDE, ...CORRECTED])('%s: %s, with the app closed in between', test(true));
});
