import type { FastifyRequest } from 'fastify';
import { userOf } from '../core/callers';
import { daysLater, dayText } from '../core/dates';
import { invalid, noAccess } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import type { Access, Account, Kid, Share } from '../core/state';
import { categoryName } from './categories';

export const FULL_ACCESS: Access = {
  access_level: 1,
  access_reports_milestones: 1,
  access_reports_activities: 1,
  access_content_milestones: 2,
  access_content_vitals: 2,
  access_sharing_kid: 1,
};

const MOST_KIDS = 5;
const PROGRAM_DAYS_BACK = 6;

/** Professional accounts count their own children, others all that they see. */
export function hasRoom(sandbox: Sandbox, account: Account): boolean {
  if (!account.professional) return kidsOf(sandbox, account).length < MOST_KIDS;
  return ownKids(sandbox, account).length < account.professional.maxKids;
}

export const ownKids = ({ state }: Sandbox, account: Account): Kid[] =>
  state.kids.filter(({ ownerId }) => ownerId === account.id);

const shareOf = ({ state }: Sandbox, kid: Kid, account: Account): Share | undefined =>
  state.shares.find(({ kidId, userId, status }) => kidId === kid.id && userId === account.id && status === 1);

export function accessOf(sandbox: Sandbox, kid: Kid, account: Account): Access | undefined {
  return kid.ownerId === account.id ? FULL_ACCESS : shareOf(sandbox, kid, account)?.access;
}

export const mayShare = (access: Access): boolean => access.access_level === 1 || access.access_sharing_kid === 1;

export function findKid({ state }: Sandbox, id: number): Kid {
  const kid = state.kids.find((candidate) => candidate.id === id);
  if (!kid) throw invalid(`there is no child ${id}`);
  return kid;
}

/** The child, if this account may do with it what `needed` asks. */
export function kidFor(
  sandbox: Sandbox,
  account: Account,
  id: number,
  needed: (access: Access) => boolean = () => true,
): Kid {
  const kid = findKid(sandbox, id);
  const access = accessOf(sandbox, kid, account);
  if (!access || !needed(access)) throw noAccess(`child ${id} is not open to this user in this way`);
  return kid;
}

/** The child of the path with its caller. */
export function openKid(request: FastifyRequest, sandbox: Sandbox, needed?: (access: Access) => boolean) {
  const caller = userOf(request, sandbox);
  const { kidId } = request.params as { kidId: string };
  return { caller, kid: kidFor(sandbox, caller, Number(kidId), needed) };
}

export const kidsOf = (sandbox: Sandbox, account: Account): Kid[] =>
  sandbox.state.kids.filter((kid) => accessOf(sandbox, kid, account)).sort((a, b) => a.id - b.id);

const dayProgram = ([tdate, ids]: [string, number[]]) => ({ tdate, today: `[${ids.join(',')}]` });

export const allPrograms = (kid: Kid) => Object.entries(kid.programs).sort().map(dayProgram);

/** The days that the app would otherwise fill anew: the last six, today and tomorrow. */
export function recentPrograms({ clock }: Sandbox, kid: Kid) {
  const today = dayText(clock.now());
  const [first, last] = [daysLater(today, -PROGRAM_DAYS_BACK), daysLater(today, 1)];
  return allPrograms(kid).filter(({ tdate }) => tdate >= first && tdate <= last);
}

function sharedUsers({ state }: Sandbox, kid: Kid) {
  const owner = state.accounts.find(({ id }) => id === kid.ownerId);
  const params = (access: Access, senderId: number) => JSON.stringify({ ...access, sharing_user_id: senderId });
  const others = state.shares.filter(({ kidId, status }) => kidId === kid.id && status !== -1);
  return [
    {
      name: [owner?.firstName, owner?.lastName].filter(Boolean).join(' '),
      email: owner?.email ?? '',
      relation: kid.role,
      user_id: kid.ownerId,
      invitation_id: '',
      access_params: params(FULL_ACCESS, kid.ownerId),
    },
    ...others.map((share) => ({
      name: share.name,
      email: share.email,
      relation: share.role,
      user_id: share.status === 1 ? share.userId : '',
      invitation_id: share.status === 1 ? '' : share.id,
      access_params: params(share.access, share.senderId),
    })),
  ];
}

function milestonesOf({ catalogue }: Sandbox, kid: Kid) {
  // one that is listed in several months counts for the first of them
  const known = new Map(
    catalogue
      .live('milestones')
      .map(({ id, content }) => [id, content] as const)
      .reverse(),
  );
  return kid.milestones.map(({ id, d, uc }) => {
    const { month = 0, category = 8 } = known.get(id) ?? {};
    const names = { category: categoryName(category, 'en', true), category_es: categoryName(category, 'es', true) };
    return { id, s: d === '' ? 0 : 1, d, uc, month, ...names };
  });
}

/** A child as one of its users sees it. */
export function kidRecord(sandbox: Sandbox, kid: Kid, viewer: Account) {
  const share = shareOf(sandbox, kid, viewer);
  const access = share?.access ?? FULL_ACCESS;
  return {
    id: kid.id,
    name: kid.name,
    dob: kid.dob,
    duedate: kid.duedate,
    gender: kid.gender,
    role: share?.role ?? kid.role,
    cdate: kid.created,
    kids_mdate: share && share.changed > kid.changed ? share.changed : kid.changed,
    image_exists_bool: kid.photo ? 1 : 0,
    image_mdate: kid.photo?.date ?? '',
    ...access,
    history: kid.history.map((mark) => ({ kid_id: kid.id, ...mark, n: '' })),
    milestones: milestonesOf(sandbox, kid),
    vitals: kid.vitals.map((vital) => ({ ...vital, vitals_date: vital.date })),
    reminder: kid.reminders
      .filter(({ userId }) => userId === viewer.id)
      .map(({ userId, utc_time, ...reminder }) => reminder),
    preferences: kid.preferences,
    shared_users: sharedUsers(sandbox, kid),
    recentSixDaysProgram: recentPrograms(sandbox, kid),
  };
}
