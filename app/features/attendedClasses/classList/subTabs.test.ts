import type { MyClassesView } from '../enrolledClasses';
import type { ScheduleSessionRow } from '../records';
import { subTabFor } from './subTabs';

const row = {} as ScheduleSessionRow;
const live: MyClassesView = { active: {}, past: { 7: [row] }, ondemand: [], watching: [] };
const onDemand: MyClassesView = { active: {}, past: {}, ondemand: [], watching: [row] };
const both = { ...live, ondemand: [row] };

it.each([
  ['both kinds', both, {}, 'live'],
  ['both kinds, back from an on-demand class', both, { fromOnDemand: true }, 'onDemand'],
  ['both kinds, once the user has chosen', both, { chosen: 'onDemand' }, 'onDemand'],
  ['on-demand classes alone', onDemand, { chosen: 'live' }, 'onDemand'],
  ['live classes alone, back from an on-demand class', live, { fromOnDemand: true }, 'onDemand'],
  ['no classes', {}, {}, undefined],
] as const)('with %s', (_, view, wish, tab) => expect(subTabFor(view, { fromOnDemand: false, ...wish })).toBe(tab));
