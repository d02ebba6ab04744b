import {
  answered,
  childNamed,
  deletedReminder,
  type Entry,
  editedReminder,
  invitation,
  message,
  newChild,
  newGrowth,
  newReminder,
  noChild,
  TODAY,
  userNamed,
} from '../../test/entries';
import { expectEverywhere, newPhone, type Row } from '../../test/family';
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

const AWAITED: [what: Row[0], how: string, entry: Entry, holds: unknown, account?: string][] = [
  ['children', 'a new one', newChild('Ada'), 'Ada', 'empty'],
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

it.each(AWAITED)('%s: %s has worked although the answer is lost', async (...row) => {
  const [what, , entry, holds, account] = row;
  const phone = await newPhone(undefined, account);
  phone.weather = 'lost';
  expect(await hasFailed(phone, entry)).toBe(false);
  phone.weather = 'fine';
  await expectEverywhere([phone], what, holds);
});

it.each(AWAITED)('%s: %s counts once, tried again while the server is at work', async (...row) => {
  const [what, , entry, holds, account] = row;
  const phone = await newPhone(undefined, account);
  phone.weather = 'broken';
  const failed = await hasFailed(phone, entry);
  phone.weather = 'fine';
  if (failed) await entry(phone);
  await pass(SLOW);
  await expectEverywhere([phone], what, holds);
});
