import type { MyClassesView } from '../enrolledClasses';
import type { ScheduleSessionRow } from '../records';
import { subTabFor } from './subTabs';

const row = {} as ScheduleSessionRow;
const live: MyClassesView = { active: {}, past: { 7: [row] }, ondemand: [], watching: [] };
const onDemand: MyClassesView = { active: {}, past: {}, ondemand: [], watching: [row] };
const both = { ...live, ondemand: [row] };

it.each([
  ['both kinds', both, undefined, 'live'],
  ['both kinds, once the user has chosen', both, 'onDemand', 'onDemand'],
  ['on-demand classes alone', onDemand, 'live', 'onDemand'],
  ['no classes', {}, undefined, undefined],
] as const)('with %s', (_, view, chosen, tab) => expect(subTabFor(view, chosen)).toBe(tab));
