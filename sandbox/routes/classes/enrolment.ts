/*
 * Lists the classes a user is enrolled in, takes places in a group and gives them back. The list
 * routes all turn held places into answers through `enrolmentRecord`. Taking a place runs a chain
 * of checks and calls `enrol` only when all have passed; giving one back filters the enrolment out
 * of the shared state. Broken rules of either kind are reported with code 1002.
 */
import type { FastifyInstance } from 'fastify';
import { userOf } from '../../core/callers';
import { mediaAddress } from '../../core/origin';
import { toldWith200 } from '../../core/refusal';
import type { Sandbox } from '../../core/sandbox';
import { id, lang, optional, orEmpty, read } from '../../core/shape';
import { enrol, enrolmentRecord, heldBy, isOnDemand, myClasses, watching } from '../../model/classes/enrolments';
import { enrolledIn, enrolmentIn, findGroup, hasLessonAhead, isOver } from '../../model/classes/groups';

/**
 * These two numbers cap the lists on the combined page and are also the default page sizes of the
 * separate routes, so a client that has shown the first 5 can ask for more with offset 5.
 */
const ON_DEMAND_SHOWN = 5;
const WATCHING_SHOWN = 10;

/**
 * The offset counts records, not pages.
 */
const page = { lang, offset: id, pagecount: optional(id) };

/** Places in classes: taken, listed and given back. */
export function enrolmentRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/classes/myclasses', (request) => {
    const account = userOf(request, sandbox);
    const lists = myClasses(sandbox, account, read(request.query, { lang }).lang);
    const records = (held: typeof lists.active) =>
      held.map((each) => enrolmentRecord(sandbox, each, mediaAddress(request)));
    return {
      data: {
        active: records(lists.active),
        past: records(lists.past),
        ondemand: records(lists.ondemand.slice(0, ON_DEMAND_SHOWN)),
        watching: records(lists.watching.slice(0, WATCHING_SHOWN)),
      },
    };
  });

  api.get('/classes/myclasses/ondemand', (request) => {
    const account = userOf(request, sandbox);
    const { offset, pagecount = ON_DEMAND_SHOWN, ...query } = read(request.query, page);
    // The end of the slice is not included: offset 5 with the default size gives records 5 to 9.
    // An offset past the end gives an empty list, not an error.
    const held = heldBy(sandbox, account, query.lang)
      .filter(isOnDemand)
      .slice(offset, offset + pagecount);
    return { data: held.map((each) => enrolmentRecord(sandbox, each, mediaAddress(request))) };
  });

  api.get('/classes/myclasses/watching', (request) => {
    const account = userOf(request, sandbox);
    const { offset, pagecount = WATCHING_SHOWN, ...query } = read(request.query, page);
    const held = watching(sandbox, account, query.lang).slice(offset, offset + pagecount);
    return { data: held.map((each) => enrolmentRecord(sandbox, each, mediaAddress(request))) };
  });

  api.post('/classes/payment/enroll', (request, reply) => {
    const account = userOf(request, sandbox);
    const sent = read(request.body, { schedule_id: orEmpty(id), classes_registrations_id: optional(id) });
    // An empty `schedule_id` passes the shape check and skips the search, so it gets the same
    // refusal as an unknown one.
    const group = sent.schedule_id === '' ? undefined : findGroup(sandbox, sent.schedule_id);
    const item = group && sandbox.catalogue.find('classes', group.classId);
    if (!group || !item) throw toldWith200(1002, 'there is no such date');
    // Without a `classes_registrations_id` this compares with undefined and finds nothing, so the
    // ownership check below is passed.
    const given = sandbox.state.enrolments.find((enrolment) => enrolment.id === sent.classes_registrations_id);
    if (given && given.userId !== account.id) throw toldWith200(1002, 'the enrolment is somebody else’s');
    // This comes before the count of places, so a user who already has a place in a full group is
    // told that it is held, not that the group is full.
    if (enrolmentIn(sandbox, group.id, account)) throw toldWith200(1002, 'the place is held already');
    if (!hasLessonAhead(sandbox, group)) throw toldWith200(1002, 'the group is over');
    // A `sizeMax` of 0 means no limit, which is why this uses `||` and not `??`. With 12 places
    // the twelfth user still gets in, since 11 is below 12, and the thirteenth is refused.
    const places = item.content.sizeMax || Number.POSITIVE_INFINITY;
    if (enrolledIn(sandbox, group) >= places) throw toldWith200(1002, 'the group is full');
    enrol(sandbox, account, group);
    reply.code(201);
    return {};
  });

  api.put('/classes/cancelenrollment', (request) => {
    const account = userOf(request, sandbox);
    const { classes_registrations_id: wanted } = read(request.body, { classes_registrations_id: id });
    // The search covers only the caller's own enrolments, so somebody else's id is refused exactly
    // like one that does not exist.
    const held = heldBy(sandbox, account).find(({ enrolment }) => enrolment.id === wanted);
    if (!held) throw toldWith200(1002, 'the enrolment is not this user’s');
    // A place in a class that is over cannot be given back, so that enrolment stays in the state.
    if (isOver(sandbox, held.group)) throw toldWith200(1002, 'the class is over');
    // The enrolment is matched by object identity. This needs `heldBy` to hand out the stored
    // objects; with copies nothing would be removed.
    sandbox.state.enrolments = sandbox.state.enrolments.filter((enrolment) => enrolment !== held.enrolment);
    // Enrolments are kept outside the catalogue, so the class has to be touched explicitly when
    // one goes.
    sandbox.catalogue.touch('classes', held.item.id);
    return {};
  });
}
