import type { KidRecord } from '../../features/children/records';
import { rightsOf } from '../../features/children/rights';
import { tabsOf } from '../../features/milestones/reports/tabs';
import type { MyChildRoutes } from '../routes';

/** Somebody with whom a child is shared without any report has no use for the reports tab. */
export const showsMyChild = (kid: KidRecord | undefined): boolean =>
  !kid || rightsOf(kid).isOwner || tabsOf(kid).length > 0;

/** The route below the tabs, and the first of its pages that this user may see. */
export function myChildRoute(
  kid: KidRecord | undefined,
): { name: 'My Feed' } | { name: 'My Child'; screen?: keyof MyChildRoutes } {
  if (!kid || rightsOf(kid).isOwner) return { name: 'My Child' };
  const [first] = tabsOf(kid);
  return first ? { name: 'My Child', screen: first.route } : { name: 'My Feed' };
}
