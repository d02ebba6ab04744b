import type { MyClassesView, ScheduleSessionRow } from '../../classCatalogue/enrolledClasses';
import { isOver } from '../../classCatalogue/openClass';

const byStart = (a: ScheduleSessionRow, b: ScheduleSessionRow) =>
  String(a.utc_date_time).localeCompare(String(b.utc_date_time));

/** The dates of each live or private class, in the order of the groups' ids. */
const inOrder = (groups: MyClassesView['active'] = {}): ScheduleSessionRow[][] =>
  Object.values(groups).map((rows) => [...rows].sort(byStart));

export const liveGroups = ({ active, past }: MyClassesView) => ({
  upcoming: inOrder(active).filter((rows) => !rows.every(isOver)),
  completed: inOrder(past),
});
