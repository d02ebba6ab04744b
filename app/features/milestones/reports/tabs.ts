import type { TextKey } from '../../../config/strings';
import type { KidRecord } from '../../children/records';
import { type Report, rightsOf } from '../../children/rights';

export interface ReportTab {
  report: Report;
  route: 'MilestonesChildTab' | 'ActivitiesChildTab' | 'Vitals';
  title: TextKey;
}

const TABS: readonly ReportTab[] = [
  { report: 'milestones', route: 'MilestonesChildTab', title: 'milestones' },
  { report: 'activities', route: 'ActivitiesChildTab', title: 'activities' },
  { report: 'growth', route: 'Vitals', title: 'vitals' },
];

/** The reports on a child that the user may see; all of them as long as the child's record is not known. */
export function tabsOf(kid: KidRecord | undefined): readonly ReportTab[] {
  const reports = kid && rightsOf(kid).reports;
  return TABS.filter(({ report }) => !reports || reports.includes(report));
}
