/*
 * Lists children, adds, edits and deletes them, and serves their photos and program histories. One
 * POST route does both adding and editing, depending on whether the body has a `kid_id`, and hands
 * over to `addKid` or `editKid`. Those two share the profile shape and `photoIn`, and finish their
 * checks before they change the state. Access through shares is decided by the conditions given to
 * `openKid` and `kidFor`.
 */
import type { FastifyInstance } from 'fastify';
import { userOf } from '../core/callers';
import { invalid, Refusal, toldWith200 } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { day, id, oneOf, optional, orEmpty, read, text, trimmed } from '../core/shape';
import type { Account, Kid } from '../core/state';
import { pictureType } from '../media/pictureType';
import { allPrograms, hasRoom, kidFor, kidRecord, kidsOf, openKid, recentPrograms } from '../model/kids';

/**
 * Both days may be missing or empty here. That at least one is given is checked separately, as
 * this shape looks at one field at a time.
 */
const profile = {
  name: trimmed,
  gender: orEmpty(oneOf('female', 'male')),
  dob: optional(orEmpty(day)),
  duedate: optional(orEmpty(day)),
  role: optional(text),
};

/** The children themselves: their list, profile and photo. */
export function kidRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/users/:userId/kids', (request) => {
    const caller = userOf(request, sandbox);
    return { data: kidsOf(sandbox, caller).map((kid) => kidRecord(sandbox, kid, caller)) };
  });

  api.get('/users/:userId/kidsPrograms', (request) => {
    const kids = kidsOf(sandbox, userOf(request, sandbox));
    return { data: Object.fromEntries(kids.map((kid) => [kid.id, recentPrograms(sandbox, kid)])) };
  });

  api.get('/kids/:kidId/programHistory', (request) => ({ data: allPrograms(openKid(request, sandbox).kid) }));

  api.post('/kids', (request, reply) => {
    const caller = userOf(request, sandbox);
    const { kid_id: kidId } = read(request.body, { kid_id: optional(id) });
    if (kidId === undefined) {
      addKid(sandbox, caller, request.body);
      reply.code(201);
    } else {
      editKid(sandbox, caller, kidId, request.body);
    }
    return {};
  });

  api.delete('/kids/:kidId', (request) => {
    // Deleting needs access level 1, while editing is also open to level 2.
    const { kid } = openKid(request, sandbox, ({ access_level }) => access_level === 1);
    sandbox.state.kids = sandbox.state.kids.filter((other) => other !== kid);
    // Shares refer to the child by id, so they have to go with it; otherwise they would point to a
    // child that no longer exists.
    sandbox.state.shares = sandbox.state.shares.filter(({ kidId }) => kidId !== kid.id);
    return {};
  });

  api.get('/kids/:kidId/image/:date', (request, reply) => {
    const { photo } = openKid(request, sandbox).kid;
    if (!photo) throw new Refusal(404, 404, 'there is no photo');
    // "private" keeps the photo out of shared caches, and "no-cache" makes the client ask again
    // before it shows a stored copy.
    reply.type(photo.type).header('Cache-Control', 'private, no-cache');
    return reply.send(Buffer.from(photo.base64, 'base64'));
  });
}

/**
 * Returns null when no picture was sent, which lets `addKid` store none and `editKid` keep the old
 * one. Anything else must be a buffer whose bytes are recognised as a picture.
 */
function photoIn(sandbox: Sandbox, body: unknown): Kid['photo'] {
  const { image } = body as { image?: unknown };
  if (image === undefined || image === '') return null;
  // Phones declare every photo as PNG; its bytes tell the truth.
  const type = Buffer.isBuffer(image) ? pictureType(image) : null;
  if (!type) throw invalid('image: a picture is expected');
  return { type, base64: (image as Buffer).toString('base64'), date: sandbox.nextDate('kids') };
}

function addKid(sandbox: Sandbox, owner: Account, body: unknown): void {
  // The defaults turn missing fields into empty strings, so the stored child has text in all
  // three.
  const { dob = '', duedate = '', role = '', ...sent } = read(body, profile);
  if (dob === '' && duedate === '') throw invalid('a day of birth or a due date is expected');
  if (!hasRoom(sandbox, owner)) throw invalid('there is no room for another child');
  // The photo is read before the child is pushed, so a refused picture does not leave a child
  // without one behind.
  const photo = photoIn(sandbox, body);
  sandbox.state.kids.push({
    id: sandbox.nextId('kids'),
    ownerId: owner.id,
    role,
    ...sent,
    dob,
    duedate,
    created: sandbox.now(),
    changed: sandbox.nextDate('kids'),
    photo,
    history: [],
    milestones: [],
    vitals: [],
    reminders: [],
    preferences: '',
    programs: {},
  });
}

function editKid(sandbox: Sandbox, caller: Account, kidId: number, body: unknown): void {
  // This stands outside the `try` on purpose: a refusal for lack of access goes out unchanged,
  // while refusals about the content of the form are turned into `toldWith200` below.
  const kid = kidFor(sandbox, caller, kidId, ({ access_level }) => access_level <= 2);
  try {
    // `role` has no default here, unlike in `addKid`, because undefined must mean "leave it as it
    // is". The days do have one: an edit that sends only a due date sets `dob` to an empty string.
    const { dob = '', duedate = '', role, ...sent } = read(body, profile);
    if (dob === '' && duedate === '') throw invalid('a day of birth or a due date is expected');
    const photo = photoIn(sandbox, body) ?? kid.photo;
    // A caller who reaches the child through a share has a role of their own, kept on that share.
    // Without a share the role belongs on the child itself.
    const share = sandbox.state.shares.find((other) => other.kidId === kidId && other.userId === caller.id);
    // Everything that can refuse the form has run by now, so a failed edit does not leave the
    // child half changed.
    Object.assign(kid, { ...sent, dob, duedate, photo, changed: sandbox.nextDate('kids') });
    if (role !== undefined) Object.assign(share ?? kid, { role });
  } catch (error) {
    // Only refusals are reworded; any other error is passed on as it is.
    throw error instanceof Refusal ? toldWith200(error.code, error.message) : error;
  }
}
