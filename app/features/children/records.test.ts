import { accessOf } from '../sharing/access';
import { kidAnswer } from './records';

const DAYS = { day_mon: 1, day_tue: 0, day_wed: 0, day_thu: 0, day_fri: 0, day_sat: 0, day_sun: 0 };
const ACCESS = { access_level: 1, access_reports_milestones: 1, access_reports_activities: 1 };
const CONTENT = { access_content_milestones: 2, access_content_vitals: 2, access_sharing_kid: 1 };

/** As the app knows a child. */
const leo = () => ({
  id: 101,
  name: 'Leo',
  dob: '2025-01-02',
  duedate: '',
  gender: '',
  role: 'Mother',
  cdate: '2025-01-03 10:00:00',
  kids_mdate: '2025-01-03 10:00:00',
  image_exists_bool: 0,
  image_mdate: '',
  ...ACCESS,
  ...CONTENT,
  history: [{ kid_id: 101, content_id: 9, f: 0, fd: null, d: '2025-02-01', c: 1, a: 0, ad: '', h: 0, hd: '', n: '' }],
  milestones: [{ id: 4, s: 1, d: '2025-02-02', uc: 0, month: 3, category: 'Speech', category_es: 'Lenguaje' }],
  vitals: [{ id: 31, date: '2025-02-01', vitals_date: '2025-02-01', weight: 8.2, height: '', head: '' }],
  reminder: [{ id: 5, reminder_time: '09:41 AM', ...DAYS, state: 1, mdate: '2025-02-01 10:00:00' }],
  preferences: '',
  shared_users: [
    { name: '', email: 'a@example.test', relation: '', user_id: '', invitation_id: 7, access_params: '{}' },
  ],
  recentSixDaysProgram: [],
});

/** The same, as other servers would tell it. */
const FORMS: Record<string, (value: unknown, name: string) => unknown> = {
  'without empty values': (value) => (value === '' || (Array.isArray(value) && value.length === 0) ? undefined : value),
  'with null for empty values': (value) =>
    value === '' || (Array.isArray(value) && value.length === 0) ? null : value,
  'with numbers as texts': (value) => (typeof value === 'number' ? value.toFixed(value % 1 ? 2 : 0) : value),
  'with measures of 0': (value, name) => (['height', 'head'].includes(name) ? '0.00' : value),
  'with another form of times': (value, name) => (name === 'reminder_time' ? '9:41 am' : value),
};

it.each(Object.entries(FORMS))('reads a child %s', (_, form) => {
  const told = JSON.parse(JSON.stringify(leo(), (name, value) => form(value, name)));
  expect(kidAnswer(told)).toEqual(leo());
});

it('keeps what a later version has written', () => {
  const told = { ...leo(), gender: 'diverse', nickname: 'Lu' };
  expect(kidAnswer({ ...told })).toEqual(told);
  expect(accessOf({ access_params: '{"access_level":"3","access_notes":1}' })).toMatchObject({
    access_level: 3,
    access_notes: 1,
  });
});
