import { growthReference } from '../../app/features/milestones/growth/reference';
import { type Measure, type Sex, sourceRows } from './make';

it.each<[Measure, Sex]>([
  ['weight', 'male'],
  ['weight', 'female'],
  ['height', 'male'],
  ['height', 'female'],
  ['head', 'male'],
  ['head', 'female'],
])('the app’s table of %s for %s children is the source’s, day by day', (measure, sex) => {
  const source = sourceRows(measure, sex);
  expect(source.length).toBeGreaterThan(1800);
  expect(growthReference(measure, sex)).toEqual(source);
});
