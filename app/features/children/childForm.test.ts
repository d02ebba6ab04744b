import { childFormErrors, childFormProblem, type EnteredChild, withEntered } from './childForm';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-08-15T12:00') }));
afterEach(() => jest.useRealTimers());

const born = {
  prenatal: false,
  name: 'Ada',
  dob: '2025-06-10',
  duedate: '',
  genderIndex: 0,
  relationship: 1,
  photo: undefined,
} as const;
const expected = { ...born, prenatal: true, name: '', dob: '', duedate: '2025-10-01' } as const;

it.each([
  ['a born child', born, {}],
  ['a child born today', { ...born, dob: '2025-08-15' }, {}],
  ['a name that is missing', { ...born, name: '' }, { firstname: 'Please enter name for your child' }],
  ['no date of birth', { ...born, dob: '' }, { dateOfBirth: 'Please enter a date of birth for your child' }],
  ['a birth tomorrow', { ...born, dob: '2025-08-16' }, { dateOfBirth: expect.stringMatching(/date in future/) }],
  [
    'one that the other parent has entered where it is tomorrow',
    { ...born, dob: '2025-08-16', birth: '2025-08-16' },
    {},
  ],
  ['a wrong address', { ...born, parentsEmail: 'papa' }, { parents_email: 'Invalid email' }],
  ['an expected child without a name', expected, {}],
  ['no due date', { ...expected, duedate: '' }, { expectedDueDate: 'Please enter the expected due date' }],
  [
    'a due date in the past',
    { ...expected, duedate: '2025-08-14' },
    { expectedDueDate: 'Due date cannot be in the past' },
  ],
  ['a baby that is late', { ...expected, duedate: '2025-08-12', awaited: '2025-08-12' }, {}],
  [
    'a new due date in the past for it',
    { ...expected, duedate: '2025-08-13', awaited: '2025-08-12' },
    { expectedDueDate: 'Due date cannot be in the past' },
  ],
  ['a due date today', { ...expected, duedate: '2025-08-15' }, {}],
  ['a due date in 280 days', { ...expected, duedate: '2026-05-22' }, {}],
  [
    'a due date in 281 days',
    { ...expected, duedate: '2026-05-23' },
    { expectedDueDate: expect.stringMatching(/280 days/) },
  ],
])('judges %s', (_, kid, errors) => {
  expect(childFormErrors(kid)).toEqual(errors);
});

const early = (dob: string, duedate: string) => childFormProblem({ ...born, dob, duedate }, true);

it('takes an original due date from the birth to 140 days after it', () => {
  expect(early('2025-01-15', '2025-01-15')).toBeUndefined();
  expect(early('2025-01-15', '2025-06-04')).toBeUndefined();
  expect(early('2025-01-15', '2025-06-05')).toEqual({ alert: 'Invalid Date of Birth or Due Date' });
  expect(early('2025-01-15', '2025-01-14')).toEqual({ alert: 'Invalid Date of Birth or Due Date' });
  expect(early('2025-03-31', '2025-03-30')).toEqual({ alert: 'Invalid Date of Birth or Due Date' });
  expect(early('2025-01-15', '')).toMatchObject({ field: 'originalDueDate' });
});

it('asks for the relationship, but not a professional', () => {
  const stranger = { ...born, relationship: 0 };
  expect(childFormProblem(stranger, false)).toMatchObject({ field: 'relationship' });
  expect(childFormProblem(stranger, false, { needsRelationship: false })).toBeUndefined();
});

it('asks whether it is a girl or a boy once the child is here', () => {
  const unknown = { ...born, genderIndex: -1 } as const;
  const newlyBorn = { isNewlyBorn: true };
  expect(childFormProblem(unknown, false, newlyBorn)).toMatchObject({ field: 'gender' });
  expect(childFormProblem({ ...unknown, prenatal: true }, false, newlyBorn)).toBeUndefined();
  expect(childFormProblem(unknown, false)).toBeUndefined(); // known without one for long
});

const unborn = { name: '', dob: '', duedate: '2025-09-20', gender: '', role: 'Mother' } as const;
const birth = { prenatal: '', firstname: ' Ada ', dateOfBirth: '2025-08-10', gender: '0' };
const here = { name: 'Ada', dob: '2025-08-10', duedate: '', gender: 'female', role: 'Mother' } as const;
const late = { ...here, duedate: '2025-08-01', role: 'Godmother' } as const; // neither of which the form can show

it.each<[string, Parameters<typeof withEntered>[0], EnteredChild, object]>([
  ['a birth', unborn, birth, here],
  ['a relationship, after the other parent has entered the birth', here, { relationship: '2' }, { role: 'Father' }],
  ['a new due date, after the other parent has entered the birth', here, { expectedDueDate: '2025-09-25' }, {}],
  ['an early birth', unborn, { ...birth, early: 'yes' }, { ...here, duedate: '2025-09-20' }],
  ['a name', late, { firstname: 'Eva' }, { name: 'Eva' }],
  ['nothing', late, {}, {}],
])('lays over the present profile: %s', (_, kid, entered, changed) => {
  expect(withEntered(kid, entered)).toEqual({ ...kid, ...changed });
});
