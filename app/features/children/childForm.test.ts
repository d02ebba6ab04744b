import { childFormErrors, childFormProblem, dayOf, writtenDay } from './childForm';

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
  ['a wrong address', { ...born, parentsEmail: 'papa' }, { parents_email: 'Invalid email' }],
  ['an expected child without a name', expected, {}],
  ['no due date', { ...expected, duedate: '' }, { expectedDueDate: 'Please enter the expected due date' }],
  [
    'a due date in the past',
    { ...expected, duedate: '2025-08-14' },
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
  expect(childFormProblem(stranger, false, false)).toBeUndefined();
});

it.each(['en', 'es'] as const)('reads back the days that it has written, in %s', (language) => {
  for (const day of ['2025-01-01', '2024-02-29', '2025-03-22', '2025-12-31']) {
    expect(dayOf(writtenDay(day, language), language)).toBe(day);
  }
});
