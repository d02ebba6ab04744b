import { dayjs } from '../../core/helpers/dates';
import { claimText, orderFault, proposedTimes } from './sessionClaim';

const at = (day: number, time: string) => ({
  date: new Date(2026, 5, day, 18, 45),
  time: dayjs(`2026-01-01 ${time}`).toDate(),
});

it.each([
  ['in order', [at(3, '11:30'), at(3, '12:30'), at(3, '13:00')], undefined],
  ['the second at the time of the first', [at(3, '09:00'), at(3, '09:00'), at(4, '09:00')], /^Option 2/],
  ['the third before the second', [at(3, '10:00'), at(3, '12:00'), at(3, '11:00')], /^Option 3/],
])('checks three proposals: %s', (_, options, fault) => {
  const found = orderFault(proposedTimes(options) ?? []);
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

it('waits for the last of the choices', () => {
  expect(proposedTimes([at(3, '09:00'), at(4, '09:00'), { date: new Date() }])).toBeUndefined();
});

it('sends times that the server can read', () => {
  const [time] = proposedTimes([at(3, '15:05')]) ?? [];
  expect(time && claimText(time.locale('es'))).toBe('2026-06-03 03:05 PM');
});
