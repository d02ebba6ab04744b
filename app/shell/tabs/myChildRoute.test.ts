import { myChildRoute, showsMyChild } from './myChildRoute';

const rights = (level: number, activities: number, milestones: number, vitals: number) =>
  ({
    access_level: level,
    access_reports_activities: activities,
    access_reports_milestones: milestones,
    access_content_vitals: vitals,
  }) as Parameters<typeof myChildRoute>[0];

it.each([
  ['no record', undefined, true, 'My Child', undefined],
  ['the owner', rights(1, 0, 0, 0), true, 'My Child', undefined],
  ['no report at all', rights(3, 0, 0, 0), false, 'My Feed', undefined],
  ['activities alone', rights(3, 1, 0, 0), true, 'My Child', 'ActivitiesChildTab'],
  ['milestones alone', rights(3, 0, 1, 0), true, 'My Child', 'MilestonesChildTab'],
  ['growth alone', rights(3, 0, 0, 1), true, 'My Child', 'Vitals'],
  ['everything', rights(2, 1, 1, 2), true, 'My Child', 'MilestonesChildTab'],
])('opens the first report that the rights allow: %s', (_, kid, shown, name, screen) => {
  expect(showsMyChild(kid)).toBe(shown);
  expect(myChildRoute(kid)).toEqual(screen ? { name, screen } : { name });
});
