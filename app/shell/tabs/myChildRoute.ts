import type { KidRecord } from '../../features/children/records';
import type { MyChildRoutes } from '../routes';

type Rights = Pick<
  KidRecord,
  'access_level' | 'access_reports_activities' | 'access_reports_milestones' | 'access_content_vitals'
>;

const OWNER = 1;

/** Somebody with whom a child is shared without any report has no use for the reports tab. */
export function showsMyChild(kid: Rights | undefined): boolean {
  if (!kid || kid.access_level === OWNER) return true;
  return Boolean(kid.access_reports_activities || kid.access_reports_milestones || kid.access_content_vitals);
}

/** The route below the tabs, and the first of its pages that this user may see. */
export function myChildRoute(
  kid: Rights | undefined,
): { name: 'My Feed' } | { name: 'My Child'; screen?: keyof MyChildRoutes } {
  if (!kid || kid.access_level === OWNER) return { name: 'My Child' };
  if (!showsMyChild(kid)) return { name: 'My Feed' };
  if (kid.access_reports_milestones) return { name: 'My Child', screen: 'MilestonesChildTab' };
  if (kid.access_reports_activities) return { name: 'My Child', screen: 'ActivitiesChildTab' };
  return { name: 'My Child', screen: 'Vitals' };
}
