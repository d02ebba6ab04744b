import type { FastifyInstance } from 'fastify';
import { userOf } from '../core/callers';
import { invalid, noAccess, toldWith200 } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { email, flag, id, oneOf, optional, orEmpty, read, record, text } from '../core/shape';
import type { Access, Account, Share } from '../core/state';
import { FULL_ACCESS, findKid, hasRoom, kidFor, mayShare } from '../model/kids';

const access = record({
  access_level: oneOf(2, 3),
  access_reports_milestones: flag,
  access_reports_activities: flag,
  access_content_milestones: oneOf(0, 1, 2),
  access_content_vitals: oneOf(0, 1, 2),
  access_sharing_kid: flag,
});

const person = { kid_id: id, email, name: text, role: text, access_param: access };

/** A child's other users: invited, accepted, changed and removed. */
export function sharingRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/users/:userId/invitations', (request) => {
    const caller = userOf(request, sandbox);
    const data: Record<string, unknown[]> = {};
    for (const share of sandbox.state.shares.filter((candidate) => concerns(candidate, caller))) {
      data[share.kidId] ??= [];
      data[share.kidId]?.push(invitationRecord(sandbox, share));
    }
    return { data };
  });

  api.post('/invitations', (request, reply) => {
    const caller = userOf(request, sandbox);
    const invited = readInvited(request.body);
    kidFor(sandbox, caller, invited.kidId, mayShare);
    const share = invite(sandbox, caller, invited);
    reply.code(201);
    return { invitation_id: share.id };
  });

  api.put('/invitations/settings', (request) => {
    const caller = userOf(request, sandbox);
    const sent = read(request.body, { ...person, user_id: orEmpty(id), invitation_id: orEmpty(id) });
    const kid = kidFor(sandbox, caller, sent.kid_id, mayShare);
    const shares = sandbox.state.shares.filter(({ kidId, status }) => kidId === kid.id && status !== -1);
    const share =
      shares.find((candidate) => candidate.id === sent.invitation_id) ??
      shares.find(({ userId }) => userId !== null && userId === sent.user_id) ??
      shares.find((candidate) => candidate.email === sent.email);
    if (!share) throw invalid('the child is not shared with this person');
    share.name = sent.name;
    share.role = sent.role;
    share.access = sent.access_param;
    if (share.status === 0) share.email = sent.email;
    share.changed = sandbox.nextDate('kids');
    return {};
  });

  api.put('/invitations', (request) => {
    const caller = userOf(request, sandbox);
    const sent = read(request.body, {
      invitation_id: id,
      status: optional(oneOf(1, -1)),
      email: optional(email),
    });
    const share = sandbox.state.shares.find((candidate) => candidate.id === sent.invitation_id);
    if (!share) throw toldWith200(5007, 'the invitation was withdrawn');
    if (sent.status !== undefined) answer(sandbox, caller, share, sent.status);
    else if (sent.email !== undefined) readdress(sandbox, caller, share, sent.email);
    else throw invalid('a status or an address is expected');
    return {};
  });

  api.delete('/invitations', (request) => {
    const caller = userOf(request, sandbox);
    const sent = read(request.query, {
      kid_id: id,
      user_id: optional(orEmpty(id)),
      invitation_id: optional(orEmpty(id)),
    });
    if (!sent.invitation_id && !sent.user_id) throw invalid('a user or an invitation is expected');
    const kid = findKid(sandbox, sent.kid_id);
    const leaves = !sent.invitation_id && sent.user_id === caller.id && kid.ownerId !== caller.id;
    if (!leaves) kidFor(sandbox, caller, kid.id, mayShare);
    if (!sent.invitation_id && sent.user_id === kid.ownerId) throw invalid('the owner stays');

    const ends = (share: Share) =>
      share.kidId === kid.id &&
      (sent.invitation_id ? share.id === sent.invitation_id : share.userId === sent.user_id && share.status === 1);
    for (const share of sandbox.state.shares.filter(ends)) endReminders(sandbox, share);
    sandbox.state.shares = sandbox.state.shares.filter((share) => !ends(share));
    return {};
  });
}

interface Invited {
  kidId: number;
  email: string;
  name: string | null;
  role: string;
  access: Access;
}

/** A share of a child, or a professional's invitation to its parent, which names the address alone. */
function readInvited(body: unknown): Invited {
  if ((body as { access_param?: unknown } | undefined)?.access_param === undefined) {
    const parent = read(body, { kid_id: id, email });
    const fullAccess: Access = { ...FULL_ACCESS, access_level: 2 };
    return { kidId: parent.kid_id, email: parent.email, name: null, role: '', access: fullAccess };
  }
  const { kid_id: kidId, access_param, ...sent } = read(body, person);
  return { kidId, ...sent, access: access_param };
}

function invite(sandbox: Sandbox, sender: Account, invited: Invited): Share {
  const { accounts, shares, kids } = sandbox.state;
  const owner = accounts.find(({ id }) => id === kids.find((kid) => kid.id === invited.kidId)?.ownerId);
  const isListed = shares.some(
    ({ kidId, email, status }) => kidId === invited.kidId && email === invited.email && status !== -1,
  );
  if (isListed || owner?.email === invited.email) throw invalid('the child is shared with this person already');
  const share: Share = {
    id: sandbox.nextId('shares'),
    ...invited,
    senderId: sender.id,
    userId: null,
    status: 0,
    changed: sandbox.now(),
  };
  shares.push(share);
  sandbox.journal.send({ kind: 'invitation', to: share.email });
  return share;
}

const concerns = (share: Share, account: Account): boolean =>
  (share.status === 1 && share.userId === account.id) ||
  (share.status === 0 && share.email === account.email) ||
  (account.professional !== null && share.senderId === account.id);

function invitationRecord({ state }: Sandbox, share: Share) {
  const sender = state.accounts.find(({ id }) => id === share.senderId);
  return {
    id: share.id,
    kid_id: share.kidId,
    user_id: share.senderId,
    status: share.status,
    first_name: sender?.firstName ?? '',
    last_name: sender?.lastName ?? '',
    company_name: sender?.companyName ?? '',
    kid_name: state.kids.find(({ id }) => id === share.kidId)?.name ?? '',
    email: share.email,
    parameters: JSON.stringify({ ...share.access, sharing_user_id: share.senderId }),
  };
}

/** Nobody is reminded of a child that is no longer shown. */
function endReminders(sandbox: Sandbox, { kidId, userId }: Share): void {
  const kid = findKid(sandbox, kidId);
  kid.reminders = kid.reminders.filter((reminder) => reminder.userId !== userId);
}

function answer(sandbox: Sandbox, caller: Account, share: Share, status: 1 | -1): void {
  if (share.email !== caller.email) throw noAccess('the invitation is for somebody else');
  if (share.status === status) return;
  if (share.status !== 0) throw toldWith200(5007, 'the invitation was answered already');
  if (status === 1) {
    if (!hasRoom(sandbox, caller)) throw toldWith200(1002, 'there is no room for another child');
    share.userId = caller.id;
    share.changed = sandbox.nextDate('kids');
  }
  share.status = status;
}

function readdress(sandbox: Sandbox, caller: Account, share: Share, address: string): void {
  if (share.senderId !== caller.id) throw noAccess('somebody else sent the invitation');
  endReminders(sandbox, share);
  Object.assign(share, { email: address, status: 0, userId: null });
  sandbox.journal.send({ kind: 'invitation', to: address });
}
