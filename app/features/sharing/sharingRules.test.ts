import { accessParams, changedRights, firstChoices, isSharingLocked, isVitalsLocked, withChoice } from './access';
import { addressProblem, addressRefusal } from './addresses';
import { findPeople, hashCode, intToRGB, knownPeople } from './people';
import type { AccessParams, SharedUserRecord } from './sharedUsers';

/** Level, reports on milestones and activities, milestones, growth, may share. */
type Rights = [number, number, number, number, number, number];

const paramsOf = ([level, milestoneReports, activityReports, milestones, vitals, sharing]: Rights) => ({
  access_level: level,
  access_reports_milestones: milestoneReports,
  access_reports_activities: activityReports,
  access_content_milestones: milestones,
  access_content_vitals: vitals,
  access_sharing_kid: sharing,
  sharing_user_id: 8,
});

const person = (name: string, level = 3, invitation_id: number | '' = ''): SharedUserRecord => ({
  name,
  email: `${name}@example.test`,
  relation: 'Aunt',
  user_id: 1,
  invitation_id,
  access_params: JSON.stringify(paramsOf([level, 1, 0, 1, 0, 1])),
});

const withAccess = (access_params: string) => ({ ...person('ana'), access_params });

it.each<[string, SharedUserRecord | undefined, Rights]>([
  ['a new person is a primary caregiver with every right but sharing', undefined, [2, 1, 1, 2, 2, 0]],
  ['who has access keeps it', person('ana', 3), [3, 1, 0, 1, 0, 1]],
  ['a friend begins as a caregiver with few rights', person('ana', 4), [2, 0, 0, 2, 0, 0]],
  ['so does the owner of another child', person('ana', 1), [2, 0, 0, 2, 0, 0]],
  ['so does somebody whose access cannot be read', withAccess('{"access'), [2, 0, 0, 2, 0, 0]],
  ['or is missing', withAccess(undefined as unknown as string), [2, 0, 0, 2, 0, 0]],
])('%s', (_, given, rights) => {
  expect(accessParams(firstChoices(given), 8)).toEqual(paramsOf(rights));
});

it('keeps the choices for each kind of user apart', () => {
  const viewOnly = withChoice(firstChoices(undefined), { access_content_milestones: 1 });
  expect(accessParams({ ...viewOnly, type: 3 }, 8)).toEqual(paramsOf([3, 0, 0, 2, 0, 0]));
  expect(accessParams({ ...viewOnly, type: 2 }, 8)).toEqual(paramsOf([2, 1, 1, 1, 2, 0]));
});

it.each<[string, Rights, Parameters<typeof changedRights>[1], Rights]>([
  ['growth for a primary caregiver', [2, 1, 1, 2, 0, 0], { access_content_vitals: 1 }, [2, 1, 1, 2, 1, 0]],
  [
    'growth and sharing for one who has become another caregiver',
    [3, 0, 0, 2, 0, 0],
    { access_content_vitals: 1, access_sharing_kid: 1, access_content_milestones: 1 },
    [3, 0, 0, 1, 0, 0],
  ],
  [
    'another caregiver of one who has got growth and sharing',
    [2, 1, 1, 2, 2, 1],
    { access_level: 3 },
    [3, 1, 1, 2, 0, 0],
  ],
  ['a report beside an older right', [3, 0, 0, 2, 0, 1], { access_reports_milestones: 1 }, [3, 1, 0, 2, 0, 1]],
])('lays over what the other parent has set: %s', (_, before, changed, after) => {
  expect(changedRights(paramsOf(before) as AccessParams, changed)).toEqual(paramsOf(after));
});

it.each([
  [2, false, false],
  [3, true, true],
  [4, true, false],
] as const)('user type %i: growth locked %s, sharing locked %s', (type, vitals, sharing) => {
  expect([isVitalsLocked(type), isSharingLocked(type)]).toEqual([vitals, sharing]);
});

it.each([
  ['abc', '017862'],
  ['', '000000'],
  ['caregiver@example.test', 'A499C6'], // longer than 32 bits hold
])('colours %s with %s', (email, colour) => {
  expect(intToRGB(hashCode(email))).toBe(colour);
});

const me = person('me', 1);
const lists = {
  1: [me, person('ana')],
  2: [me, person('Ana'), person('Joana', 2, 7), person('boss', 1)],
  3: [person('Joana'), person('Ian')],
};
const names = (people: SharedUserRecord[]) => people.map(({ name }) => name);

it('offers the people of other children, owners only to the owner', () => {
  expect(names(knownPeople(lists, { id: 1, access_level: 1 }, me.email))).toEqual(['Joana', 'boss', 'Ian']);
  expect(names(knownPeople(lists, { id: 1, access_level: 2 }, me.email))).toEqual(['Joana', 'Ian']);
});

it.each([
  ['an', ['Joana', 'Ian']],
  ['IAN ', ['Ian']],
  [' ian', []],
  ['joá', ['Joana']],
  ['', []],
])('suggests for "%s": %j', (typed, found) => {
  expect(names(findPeople(typed, knownPeople(lists, { id: 1, access_level: 1 }, me.email)))).toEqual(found);
});

it.each([
  ['', 'Email is required'],
  ['ana@example', 'Invalid email'],
  [' ana@example.test. ', undefined],
])('judges the address "%s"', (typed, problem) => {
  expect(addressProblem(typed)).toBe(problem);
});

it.each([
  ['somebody new', 'new@example.test', undefined, undefined],
  ['the user', me.email, undefined, 'Cannot enter your own email ID'],
  ['somebody on the list', 'ANA@example.test', undefined, 'Already shared with this email address. Try another.'],
  ['somebody who keeps the address', 'ANA@example.test', person('ana'), undefined],
  ['somebody given the address of another', 'ana@example.test', person('Ian'), /Already shared/],
])('shares with %s', (_, address, edited, refusal) => {
  const answer = addressRefusal(address, { ownEmail: me.email, listed: lists[1], person: edited });
  if (refusal === undefined) expect(answer).toBeUndefined();
  else expect(answer).toMatch(refusal);
});
