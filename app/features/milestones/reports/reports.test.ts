import type { HistoryByKid, KidRecord } from '../../children/records';
import type { ExerciseRecord } from '../../program/exercises';
import type { KidMilestoneRecord } from '../kidsMilestones';
import type { MilestoneMonth } from '../milestones';
import * as activities from './activityStats';
import * as milestones from './milestoneStats';
import { tabsOf } from './tabs';

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-11T12:00:00') })); // a Wednesday
afterAll(() => jest.useRealTimers());

const kid = (dob: string) => ({ id: 1, dob, duedate: '' }) as KidRecord;

const reached = (month: number, category: string, s: KidMilestoneRecord['s'] = 1): KidMilestoneRecord => ({
  s,
  d: '',
  uc: 0,
  month,
  category,
  category_es: '',
});

const monthOf = (key: number, sections: Record<string, number>): MilestoneMonth => ({
  key,
  data: Object.entries(sections).map(([title, count]) => ({
    title,
    data: Array.from({ length: count + 1 }, (_, id) => ({
      id,
      title: '',
      month: key,
      category: title,
      group_category: 1,
      is_public: id < count ? 1 : 0,
    })),
  })),
});

describe('milestone report', () => {
  const counts = milestones._wl_milestonesCount([
    monthOf(5, { 'Gross Motor': 3, Lenguaje: 8, 'Other Development Highlights': 4 }),
    monthOf(25, { 'Gross Motor': 5 }),
    monthOf(26, { Speech: 10 }),
  ]);
  const stats = (dob: string, records: KidMilestoneRecord[]) =>
    milestones._wl_kidStatsMilestones({ 1: { ...records } }, { 1: kid(dob) }, 1);

  it('shows each category’s share of the child’s month', () => {
    const records = [
      reached(5, 'Gross Motor', true),
      reached(5, 'Speech'),
      reached(5, 'Speech', 0),
      reached(4, 'Speech'),
    ];
    const done = stats('2025-10-01', records);
    expect(done).toEqual({ total: 3, categories: { 1: 1, 4: 1 }, months: { 4: 1, 5: 2 } });
    const values = milestones.milestonesByCategory(5, 'en', done, counts).map(({ name, value }) => [name, value]);
    expect(values).toEqual([
      ['Gross Motor', 33],
      ['Fine Motor', 0],
      ['Cognitive', 0],
      ['Speech', 13],
      ['Sensory', 0],
      ['Self Care', 0],
      ['Social', 0],
    ]);
  });

  it('leaves the senses out from 13 months on', () => {
    const names = (age: number) =>
      milestones.milestonesByCategory(age, 'es', stats('', []), counts).map(({ label }) => label);
    expect(names(12)).toContain('Sensorial');
    expect(names(13)).toEqual(['Mot. Gruesa', 'Mot. Fina', 'Cognición', 'Lenguaje', 'Autonomía', 'Social']);
  });

  it('credits a child of 26 months with month 25', () => {
    const done = stats('2024-01-01', [reached(25, 'Gross Motor'), reached(26, 'Gross Motor')]);
    expect(done.categories).toEqual({ 1: 1 });
    expect(milestones.milestonesByCategory(26, 'en', done, counts)[0]?.value).toBe(20);
  });

  it.each([
    ['more than there are', '5', Array(12).fill(5), 100],
    ['of a month without milestones', '6', [6], 0],
    ['three months, one of them empty', '25-27', [25, 25, 25, 26, 26, 26, 27], 45],
    ['nothing', '34-36', [], 0],
  ])('shows a month’s share: %s', (_, label, months, value) => {
    const done = stats(
      '',
      months.map((month) => reached(month, 'Speech')),
    );
    const bars = milestones.monthValues(done, counts);
    expect(bars).toHaveLength(29);
    expect(bars.find((bar) => bar.label === label)?.value).toBe(value);
  });
});

describe('activity report', () => {
  const catalogue = [1, 2, 3].map(
    (id) => ({ id, category: id === 1 ? 'Gross Motor' : id === 2 ? 'Motricidad Gruesa' : 'Speech' }) as ExerciseRecord,
  );
  const history = (days: Record<number, string>): HistoryByKid => ({
    1: Object.fromEntries(Object.entries(days).map(([id, d]) => [id, { d } as HistoryByKid[0][0]])),
  });

  it.each([
    ['2026-03-11', 6],
    ['2026-03-09', 6],
    ['2026-03-12', 6],
    ['2026-03-08', 5],
    ['2026-03-02', 5],
    ['2026-03-01', 4],
    ['2026-01-26', 0],
    ['2026-01-25', undefined],
  ])('counts what was done on %s in week %s', (day, week) => {
    const { weeks } = activities._wl_kidStats(history({ 1: day }), 1, catalogue);
    expect(weeks.indexOf(1)).toBe(week ?? -1);
  });

  it('names each week by its Sunday and stops at the target', () => {
    const weeks = [0, 0, 0, 0, 1, 34, 40];
    const values = activities.weekValues({ weeks, categories: {} }, 'es');
    expect(values.slice(4)).toEqual([
      { label: 'Mar 1', value: 3 },
      { label: 'Mar 8', value: 97 },
      { label: 'Mar 15', value: 100 },
    ]);
  });

  it('compares a category with its share of the week’s programs', () => {
    const done = activities._wl_kidStats(
      history({ 1: '2026-03-09,2026-03-10', 2: '2026-03-11', 99: '2026-03-11' }),
      1,
      catalogue,
    );
    expect(done.categories).toEqual({ 1: 3 });
    const unknown = Array(16).fill(99);
    const programs = { '2026-03-12': [1, 2, ...unknown], '2026-03-09': [1, 2], '2026-03-08': [1, 2, 3] };
    const planned = activities._wl_kidStatsTotal(programs, catalogue);
    expect(planned).toEqual({ total: 20, categories: { 1: 4 } });
    const values = activities.activitiesByCategory(5, 'en', done, planned).map(({ value }) => value);
    expect(values).toEqual([43, 0, 0, 0, 0, 0, 0]);
  });
});

it.each([
  ['everything', [1, 1, 2], ['MilestonesChildTab', 'ActivitiesChildTab', 'Vitals']],
  ['growth to look at', [0, 0, 1], ['Vitals']],
  ['one report', [0, 1, 0], ['ActivitiesChildTab']],
  ['nothing', [0, 0, 0], []],
  ['rights not known yet', undefined, ['MilestonesChildTab', 'ActivitiesChildTab', 'Vitals']],
])('offers the reports that the user may see: %s', (_, rights, routes) => {
  const [access_reports_milestones, access_reports_activities, access_content_vitals] = rights ?? [];
  const kidRights = { access_reports_milestones, access_reports_activities, access_content_vitals } as KidRecord;
  expect(tabsOf(rights && kidRights).map(({ route }) => route)).toEqual(routes);
});
