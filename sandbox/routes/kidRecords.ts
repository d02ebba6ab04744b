/*
 * Writes the daily records of a child: program, activity marks, preferences, milestones and
 * vitals. Each handler gets the child from `openKid`, checks the body and then changes that object
 * directly, so there is no separate step to save it. Milestones and vitals also pass a condition
 * on the caller's access rights.
 */
import type { FastifyInstance } from 'fastify';
import { invalid } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { day, flag, id, measure, oneOf, orEmpty, read, text } from '../core/shape';
import type { Access } from '../core/state';
import { type MarkKind, markActivity } from '../model/history';
import { openKid } from '../model/kids';

/**
 * These are the types that the PUT route accepts, and their order decides which mark the POST
 * route finds first.
 */
const MARKS: MarkKind[] = ['favorites', 'completed', 'archived', 'advanced'];

/**
 * Handed to `openKid` as the condition for access. The test is for exactly 2, so a higher or lower
 * level does not count as the right to edit.
 */
const editsMilestones = (access: Access) => access.access_content_milestones === 2;
const editsVitals = (access: Access) => access.access_content_vitals === 2;

/** What parents record about a child from day to day. */
export function kidRecordRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.put('/kids/:kidId/todayProgram', (request) => {
    const { kid } = openKid(request, sandbox);
    const sent = read(request.body, { tdate: day, today: text });
    // No spaces or trailing commas are allowed: "[3,17]" and "[]" pass, "[3, 17]" and "[3,]" do
    // not. An empty list does not claim the day, because its length of 0 lets a later program take
    // its place.
    if (!/^\[(\d+(,\d+)*)?\]$/.test(sent.today)) throw invalid('today: "[3,17]" is expected');
    // A second device must not replace the program that is being played.
    if (!kid.programs[sent.tdate]?.length) kid.programs[sent.tdate] = JSON.parse(sent.today) as number[];
    return {};
  });

  api.post('/kids/:kidId/histories', (request, reply) => {
    const { kid } = openKid(request, sandbox);
    // In this route 0 stands for a mark that is not being changed, 1 and -1 for one that is.
    const value = oneOf(1, -1, 0);
    const sent = read(request.body, {
      content_id: id,
      dates: day,
      favorites: value,
      completed: value,
      archived: value,
      advanced: value,
    });
    // Finds the field that is not 0, so -1 counts as well. With `completed` at -1 and the rest at
    // 0, the kind is "completed" and -1 is passed on. Four zeros are refused.
    const kind = MARKS.find((name) => sent[name] !== 0);
    if (!kind) throw invalid('one mark is expected');
    markActivity(kid.history, sent.content_id, kind, sent[kind] as 1 | -1, sent.dates);
    reply.code(201);
    return {};
  });

  api.put('/kids/:kidId/histories', (request) => {
    const { kid } = openKid(request, sandbox);
    // The same change in another shape: the mark is named in `type`, so a status of 0 has no use
    // and is not accepted. Both routes end in `markActivity`.
    const sent = read(request.body, { d: day, content_id: id, type: oneOf(...MARKS), status: oneOf(1, -1) });
    markActivity(kid.history, sent.content_id, sent.type, sent.status, sent.d);
    return {};
  });

  api.put('/kids/:kidId/materials', (request) => {
    const { kid } = openKid(request, sandbox);
    // The text is stored as it came and replaces the earlier one as a whole.
    kid.preferences = read(request.body, { preferences: text }).preferences;
    return {};
  });

  api.put('/kids/:kidId/milestones', (request) => {
    const { kid } = openKid(request, sandbox, editsMilestones);
    // The day may be empty. It is then stored as an empty string, and the entry stays in the list.
    const sent = read(request.body, { milestone_id: id, achieveddate: orEmpty(day), uc: flag });
    if (!sandbox.catalogue.find('milestones', sent.milestone_id)) throw invalid('milestone_id: unknown');
    const reached = { id: sent.milestone_id, d: sent.achieveddate, uc: sent.uc };
    const earlier = kid.milestones.find((milestone) => milestone.id === reached.id);
    // Changing the stored entry in place keeps one entry per milestone.
    if (earlier) Object.assign(earlier, reached);
    else kid.milestones.push(reached);
    return {};
  });

  api.post('/kids/:kidId/vitals', (request, reply) => {
    const { kid } = openKid(request, sandbox, editsVitals);
    const { date, ...measures } = read(request.body, { date: day, weight: measure, height: measure, head: measure });
    // The date is the key: a child has one entry per day. Sending a day again overwrites its
    // measures, keeps its id and answers 200, while a new day answers 201.
    let vital = kid.vitals.find((entry) => entry.date === date);
    if (vital) {
      Object.assign(vital, measures);
    } else {
      vital = { id: sandbox.nextId('vitals'), date, ...measures };
      kid.vitals.push(vital);
      reply.code(201);
    }
    return { vital_id: vital.id };
  });

  api.delete('/kids/:kidId/vitalsByDate/:date', (request) => {
    const { kid } = openKid(request, sandbox, editsVitals);
    const { date } = read(request.params, { date: day });
    // A day without an entry is no error, so the request can be repeated.
    kid.vitals = kid.vitals.filter((vital) => vital.date !== date);
    return {};
  });
}
