import type { RootState } from '../store/types';
import { supportMail } from './supportMail';

it.each([
  ['with its id', { id: 7 }, 'Wiggleloom Support (ID: 7 - 31)'],
  ['without one until the account has been loaded', {}, 'Wiggleloom Support (ID:  - 31)'],
])('names the account %s', (_, user, subject) => {
  const state = { login: { payload: { userId: 7, token: 't' } }, device: { device_id: 31 }, user: { user } };
  const mail = supportMail(state as unknown as RootState);
  expect(mail.subject).toBe(subject);
  expect(mail.body).toContain('\n      ID: 7 - 31\n');
});
