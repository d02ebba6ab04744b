import { isInCatalogue } from './catalogueEntries';
import type { ClassBrowseObject } from './records';

const catalogue = {
  recommended: { 5: [{ id: 1 }] },
  upcoming: [{ id: 2 }],
  topics: [
    { classes_topic_id: 9, classes_ids: '[3,31]' },
    { classes_topic_id: 4, classes_ids: '' },
  ],
  classes_by_age: [{ classes_ids: '[4]' }],
} as unknown as ClassBrowseObject;

it.each([
  ['recommended', 1, true],
  ['coming', 2, true],
  ['among the many of its topic', 31, true],
  ['for an age', 4, true],
  ['of the other language', 81, false],
])('tells whether the catalogue holds a class that is %s', (_, id, expected) => {
  expect(isInCatalogue(catalogue, { id, classes_topic_id: 9 })).toBe(expected);
  expect(isInCatalogue({}, { id, classes_topic_id: 9 })).toBe(false);
});
