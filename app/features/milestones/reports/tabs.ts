import type { TextKey } from '../../../config/strings';
import type { KidRecord } from '../../children/records';

type Rights = Pick<KidRecord, 'access_reports_milestones' | 'access_reports_activities' | 'access_content_vitals'>;

export interface ReportTab {
  route: 'MilestonesChildTab' | 'ActivitiesChildTab' | 'Vitals';
  title: TextKey;
  isOpenTo: (rights: Rights) => boolean;
}

const TABS: readonly ReportTab[] = [
  { route: 'MilestonesChildTab', title: 'milestones', isOpenTo: (kid) => kid.access_reports_milestones === 1 },
  { route: 'ActivitiesChildTab', title: 'activities', isOpenTo: (kid) => kid.access_reports_activities === 1 },
  { route: 'Vitals', title: 'vitals', isOpenTo: (kid) => [1, 2].includes(kid.access_content_vitals) },
];

/** The reports on a child that the user may see; all of them as long as the rights are not known. */
export const tabsOf = (rights: Rights | undefined): readonly ReportTab[] =>
  rights ? TABS.filter(({ isOpenTo }) => isOpenTo(rights)) : TABS;
