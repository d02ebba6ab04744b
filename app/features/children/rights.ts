import type { KidRecord } from './records';

export const OWNER = 1;
const PRIMARY_CAREGIVER = 2;

const CONTENT = ['none', 'view', 'edit'] as const;

/** What the signed-in user may do with what has been entered about a child. */
export type ContentRight = (typeof CONTENT)[number];
export type Report = 'milestones' | 'activities' | 'growth';

/** What the signed-in user may see and do of a child; everything, when it is the user's own. */
export interface KidRights {
  isOwner: boolean;
  editsProfile: boolean;
  /** May share the child further. */
  shares: boolean;
  milestones: ContentRight;
  growth: ContentRight;
  /** The reports that the user may see, in their order. */
  reports: Report[];
}

type RightsRecord = Partial<
  Pick<
    KidRecord,
    | 'access_level'
    | 'access_reports_milestones'
    | 'access_reports_activities'
    | 'access_content_milestones'
    | 'access_content_vitals'
    | 'access_sharing_kid'
  >
>;

export function rightsOf(kid: RightsRecord): KidRights {
  const isOwner = kid.access_level === OWNER;
  const growth = CONTENT[kid.access_content_vitals ?? 0];
  const reports: Record<Report, boolean> = {
    milestones: kid.access_reports_milestones === 1,
    activities: kid.access_reports_activities === 1,
    growth: growth !== 'none',
  };
  return {
    isOwner,
    editsProfile: isOwner || kid.access_level === PRIMARY_CAREGIVER,
    shares: isOwner || kid.access_sharing_kid === 1,
    milestones: CONTENT[kid.access_content_milestones ?? 0],
    growth,
    reports: (['milestones', 'activities', 'growth'] as const).filter((report) => reports[report]),
  };
}
