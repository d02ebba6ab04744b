import { DAY, MINUTE } from '../core/dates';
import type { Sandbox } from '../core/sandbox';
import { type Reminder, WEEKDAYS } from '../core/state';

/** "09:41 PM" in minutes since midnight */
function localMinutes(time: string): number {
  const [, hours = '0', minutes = '0', half] = /^(\d+):(\d+) (AM|PM)$/.exec(time) ?? [];
  return ((Number(hours) % 12) + (half === 'PM' ? 12 : 0)) * 60 + Number(minutes);
}

function utcMinutes(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}

/** Minutes that the user's clock is ahead of UTC, as the reminder's two times tell: from -11 to +12 hours. */
function zoneOf(reminder: Reminder): number {
  const ahead = localMinutes(reminder.reminder_time) - utcMinutes(reminder.utc_time);
  return ((((ahead + 11 * 60) % 1440) + 1440) % 1440) - 11 * 60;
}

/** How often the reminder was due after `from` and until `to`. */
export function timesDue(reminder: Reminder, from: number, to: number): number {
  if (reminder.state === 0) return 0;
  const zone = zoneOf(reminder) * MINUTE;
  let times = 0;
  // Day by day on the user's own calendar.
  for (let day = Math.floor((from + zone) / DAY); day * DAY - zone <= to; day += 1) {
    const due = day * DAY + localMinutes(reminder.reminder_time) * MINUTE - zone;
    const weekday = WEEKDAYS[new Date(day * DAY).getUTCDay()] ?? 'day_sun';
    if (due > from && due <= to && reminder[weekday] === 1) times += 1;
  }
  return times;
}

/** Sends what became due since the last call. */
export function sendDueReminders(sandbox: Sandbox): void {
  const now = sandbox.clock.now();
  for (const kid of sandbox.state.kids)
    for (const reminder of kid.reminders) {
      const user = sandbox.state.accounts.find(({ id }) => id === reminder.userId);
      const data = { messageAction: 'reminder_notification', messageActionId: String(kid.id) };
      for (let times = timesDue(reminder, sandbox.remindedUntil, now); times > 0; times -= 1)
        sandbox.journal.send({ kind: 'push', to: user?.email ?? '', data });
    }
  sandbox.remindedUntil = now;
}
