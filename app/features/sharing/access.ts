import { number, record } from '../../data/answers/readers';
import { type AccessParams, accessFields, type SharedUserRecord } from './sharedUsers';

/** What kind of user somebody becomes: primary caregiver, other caregiver, friend. */
export type UserType = 2 | 3 | 4;

export const NO_ACCESS = 0;
export const VIEW_ONLY = 1;
export const EDITOR = 2;
export type ContentLevel = AccessParams['access_content_milestones'];

/** What one kind of user may see and do, as it is being chosen. */
export interface AccessChoice {
  access_reports_milestones: boolean;
  access_reports_activities: boolean;
  access_content_milestones: ContentLevel;
  access_content_vitals: ContentLevel;
  shareRights: boolean;
}

/** Each kind keeps its own choices while the parent looks at the others. */
export interface AccessChoices {
  type: UserType;
  byType: Record<UserType, AccessChoice>;
}

const LEAST: AccessChoice = {
  access_reports_milestones: false,
  access_reports_activities: false,
  access_content_milestones: EDITOR,
  access_content_vitals: NO_ACCESS,
  shareRights: false,
};

const PRESETS: AccessChoices = {
  type: 2,
  byType: {
    2: {
      ...LEAST,
      access_reports_milestones: true,
      access_reports_activities: true,
      access_content_vitals: EDITOR,
    },
    3: LEAST,
    4: LEAST,
  },
};

const accessParamsRecord = record<AccessParams>({ ...accessFields, sharing_user_id: number });

/** The access of somebody on a child's list; undefined when the record holds none that can be read. */
export function accessOf({ access_params }: Pick<SharedUserRecord, 'access_params'>): AccessParams | undefined {
  try {
    return accessParamsRecord(JSON.parse(access_params));
  } catch {
    return undefined;
  }
}

/** Begins with the access that the person has already, to this child or to another. */
export function firstChoices(person: SharedUserRecord | undefined): AccessChoices {
  if (!person) return PRESETS;
  const access = accessOf(person);
  const type = access?.access_level;
  if (!access || (type !== 2 && type !== 3)) return { type: 2, byType: { ...PRESETS.byType, 2: LEAST } };
  const choice: AccessChoice = {
    access_reports_milestones: Boolean(access.access_reports_milestones),
    access_reports_activities: Boolean(access.access_reports_activities),
    access_content_milestones: access.access_content_milestones,
    access_content_vitals: access.access_content_vitals,
    shareRights: Boolean(access.access_sharing_kid),
  };
  return { type, byType: { ...PRESETS.byType, [type]: choice } };
}

/** Changes the choices for one kind of user; without its name, for the chosen one. */
export const withChoice = (
  { type, byType }: AccessChoices,
  change: Partial<AccessChoice>,
  of: UserType = type,
): AccessChoices => ({ type, byType: { ...byType, [of]: { ...byType[of], ...change } } });

/** Growth entries are for primary caregivers, and other caregivers share no further. */
export const isVitalsLocked = (type: UserType) => type !== 2;
export const isSharingLocked = (type: UserType) => type === 3;

/**
 * The access of a person with what a parent has changed. The other parent may have made the person another kind of user
 * in the meantime: rights that this kind cannot have are left out.
 */
export function changedRights(access: AccessParams | undefined, changed: Partial<AccessParams>) {
  const rights: Partial<AccessParams> = { ...access, ...changed };
  const { access_level: type } = rights;
  if (type === undefined || type === 1) return rights;
  const before = changed.access_level === undefined ? access : undefined;
  if (isVitalsLocked(type)) rights.access_content_vitals = before?.access_content_vitals ?? NO_ACCESS;
  if (isSharingLocked(type)) rights.access_sharing_kid = before?.access_sharing_kid ?? 0;
  return rights;
}

const flag = (on: boolean) => (on ? 1 : 0);

export function accessParams({ type, byType }: AccessChoices, sharingUser: number): AccessParams {
  const choice = byType[type];
  return {
    access_level: type,
    access_reports_milestones: flag(choice.access_reports_milestones),
    access_reports_activities: flag(choice.access_reports_activities),
    access_content_milestones: choice.access_content_milestones,
    access_content_vitals: choice.access_content_vitals,
    access_sharing_kid: flag(choice.shareRights),
    sharing_user_id: sharingUser,
  };
}
