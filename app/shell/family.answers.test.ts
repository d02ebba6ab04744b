import type { Entry } from '../../test/entries';
import { AWAITED, answerOtherwise, expectEverywhere, newPhone, OTHER_FORMS, UNTIDY } from '../../test/family';
import { type Phone, pass, SLOW } from '../../test/phone';

// A screen waits for the answer to these, and tells whether it has worked.

const mockAlerts: string[] = [];
jest.mock('../platform/alert', () => ({
  showAlert: (...texts: string[]) => mockAlerts.push(texts.slice(0, 2).join('')),
}));

/** @returns whether the parent reads that it has not worked */
async function hasFailed(phone: Phone, entry: Entry) {
  mockAlerts.length = 0;
  const result = await entry(phone);
  return mockAlerts.length > 0 || result === false || result === 'FAILED';
}

describe.each([
  ['what it got', {}, AWAITED],
  ['the same in other forms', OTHER_FORMS, [...AWAITED, ...UNTIDY]],
])('the server tells %s;', (_, forms, rows) => {
  beforeEach(() => answerOtherwise(forms));

  it.each(rows)('%s: %s has worked although the answer is lost', async (...row) => {
    const [what, , entry, holds, account] = row;
    const phone = await newPhone(undefined, account);
    phone.weather = 'lost';
    expect(await hasFailed(phone, entry)).toBe(false);
    phone.weather = 'fine';
    await expectEverywhere([phone], what, holds);
  });

  it.each(rows)('%s: %s counts once, tried again while the server is at work', async (...row) => {
    const [what, , entry, holds, account] = row;
    const phone = await newPhone(undefined, account);
    phone.weather = 'broken';
    const failed = await hasFailed(phone, entry);
    phone.weather = 'fine';
    if (failed) await entry(phone);
    await pass(SLOW);
    await expectEverywhere([phone], what, holds);
  });
});
