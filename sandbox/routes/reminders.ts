import type { FastifyInstance } from 'fastify';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { type Check, flag, id, orEmpty, read, text } from '../core/shape';
import { openKid } from '../model/kids';

const timeLike =
  (pattern: RegExp): Check<string> =>
  (value, name) => {
    if (!pattern.test(text(value, name))) throw invalid(`${name}: a time is expected`);
    return value as string;
  };

const reminder = {
  reminder_time: timeLike(/^(0?[1-9]|1[0-2]):[0-5]\d (AM|PM)$/),
  utc_time: timeLike(/^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/),
  day_mon: flag,
  day_tue: flag,
  day_wed: flag,
  day_thu: flag,
  day_fri: flag,
  day_sat: flag,
  day_sun: flag,
  state: flag,
};

/** Reminders of the daily program; everybody has their own. */
export function reminderRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.post('/kids/:kidId/reminder', (request, reply) => {
    const { kid, caller } = openKid(request, sandbox);
    const sent = read(request.body, reminder);
    const { reminder_id: known } = read(request.body, { reminder_id: orEmpty(id) });
    const mdate = sandbox.nextDate('reminders');
    if (known === '') {
      const added = { id: sandbox.nextId('reminders'), userId: caller.id, ...sent, mdate };
      kid.reminders.push(added);
      reply.code(201);
      return { mdate, reminder_id: added.id };
    }
    const earlier = kid.reminders.find((entry) => entry.id === known && entry.userId === caller.id);
    if (!earlier) throw invalid('reminder_id: unknown');
    Object.assign(earlier, sent, { mdate });
    return { mdate, reminder_id: known };
  });

  api.delete('/kids/:kidId/reminder/:reminderId', (request) => {
    const { kid, caller } = openKid(request, sandbox);
    const { reminderId } = read(request.params, { reminderId: id });
    const known = kid.reminders.find((entry) => entry.id === reminderId && entry.userId === caller.id);
    if (!known) throw invalid('reminderId: unknown');
    kid.reminders = kid.reminders.filter((entry) => entry !== known);
    return {};
  });
}
