import { takenBy, type VitalRecord } from '../vitals';
import { cellText } from './columns';
import {
  changedMeasures,
  type EntryValues,
  holdsAll,
  initialValues,
  isEmptyEntry,
  validate,
  vitalOf,
} from './entryForm';
import { latestMeasure, valueParts } from './measures';

const METRIC = { weightSetting: true, lengthSetting: true };
const IMPERIAL = { weightSetting: false, lengthSetting: false };
const EMPTY = initialValues(undefined, METRIC);
const DAY = '2026-03-10';

const DIGITS = 'Invalid input.Please enter a value that is less than 3 digits.';
const GRAMS = 'Invalid input.Please use decimal points to separate gms from kgms';

it.each<[keyof EntryValues, string, string | undefined]>([
  ['weight', '', undefined],
  ['weight', '12.5', undefined],
  ['weight', '.5', undefined],
  ['weight', '12.', 'Invalid value'],
  ['weight', '1,5', 'Invalid value'],
  ['weight', '1e2', 'Invalid value'],
  ['weight', '1.2.3', 'Invalid value'],
  ['weight', '-3', 'Invalid value'],
  ['weight', '3500', GRAMS],
  ['lbs', '0', 'Invalid value'],
  ['lbs', '1000', DIGITS],
  ['ozValue', '0', undefined],
  ['ozValue', '-1', 'Invalid value'],
  ['headIN', '12.345', DIGITS],
  ['heightCM', '123.45', undefined],
])('says of %s "%s": %s', (field, value, error) => {
  expect(validate({ ...EMPTY, [field]: value })[field]).toBe(error);
});

it.each<[string, Partial<EntryValues>, typeof METRIC, object]>([
  ['kilograms', { weight: '3.5' }, METRIC, { weight: 3.5, height: '', head: '' }],
  ['pounds and ounces', { lbs: '7', ozValue: '8' }, IMPERIAL, { weight: expect.closeTo(3.405, 9) }],
  ['ounces alone', { ozValue: '8' }, IMPERIAL, { weight: expect.closeTo(0.227, 9) }],
  ['no ounces', { ozValue: '0' }, IMPERIAL, { weight: '' }],
  ['inches', { heightIN: '20' }, IMPERIAL, { weight: '', height: 20 / 0.3937 }],
])('stores %s', (_, values, units, stored) => {
  expect(vitalOf(DAY, { ...EMPTY, ...values }, units)).toMatchObject({ ...stored, date: DAY, vitals_date: DAY });
});

it('keeps the exact measures behind fields that were not touched', () => {
  const entry = { date: DAY, weight: 3.4051, height: 51.236, head: 35 };
  for (const units of [METRIC, IMPERIAL]) {
    const values = { ...initialValues(entry, units), headCM: '', headIN: '' };
    expect(vitalOf(DAY, values, units, entry)).toMatchObject({ weight: 3.4051, height: 51.236, head: '' });
  }
});

it('opens an entry in the chosen units', () => {
  const entry = { date: DAY, weight: 3.405, height: 20 / 0.3937 };
  expect(initialValues(entry, METRIC)).toMatchObject({ weight: '3.40', lbs: '', heightCM: '50.80', headCM: '' });
  expect(initialValues(entry, IMPERIAL)).toMatchObject({ weight: '', lbs: '7', ozValue: '8', heightIN: '20.00' });
  expect(initialValues({ date: DAY, weight: 0.227 }, IMPERIAL)).toMatchObject({ lbs: '', ozValue: '8' });
});

it('tells what a parent has entered or emptied', () => {
  const morning = { id: 7, date: DAY, weight: 5.004, height: 58 };
  const shown = initialValues(morning, METRIC);
  expect(changedMeasures(vitalOf(DAY, { ...shown, headCM: '40' }, METRIC, morning), morning)).toEqual({ head: 40 });
  expect(changedMeasures(vitalOf(DAY, { ...shown, weight: '' }, METRIC, morning), morning)).toEqual({ weight: '' });
  const evening = vitalOf(DAY, { ...EMPTY, heightCM: '60' }, METRIC);
  expect(changedMeasures(evening)).toEqual({ height: 60 });
  expect([evening, vitalOf(DAY, EMPTY, METRIC)].map(isEmptyEntry)).toEqual([false, true]);
});

it.each([
  ['weight', 3.5, METRIC, '3.50 kg', '3.50'],
  ['weight', 3.5, IMPERIAL, '7 lbs 11 oz', '7lbs 11.0oz'],
  ['weight', 0.454 * 7.99, IMPERIAL, '8 lbs 0 oz', '8lbs 0.0oz'],
  ['head', 20 / 0.3937, IMPERIAL, '20.00 in', '20.00'],
  ['height', 0, METRIC, '', '-'],
] as const)('shows %s %s', (measure, value, units, card, cell) => {
  expect(valueParts(measure, value, units).flat().join(' ')).toBe(card);
  expect(cellText(measure, { date: DAY, [measure]: value }, units, '')).toBe(cell);
});

it('finds a measure in the latest entry that has it', () => {
  const entries: VitalRecord[] = [
    { date: '2026-01-01', height: 50 },
    { date: '2026-03-01', height: '' },
    { date: '2026-02-01', height: 55 },
  ];
  expect([latestMeasure(entries, 'height'), latestMeasure(entries, 'head')]).toEqual([55, undefined]);
});

it('counts no entry of before the birth, nor one that a clock a year ahead has dated', () => {
  const entries = [{ date: '2027-02-01' }, { date: '2025-12-20' }, { date: '2026-02-01' }, { date: '2026-02-02' }];
  expect(takenBy('2026-02-01', entries, '2026-01-10')).toEqual([{ date: '2026-02-01' }, { date: '2026-02-02' }]);
  expect(takenBy('2026-02-01', entries, '')).toHaveLength(3);
});

it.each<[string, Partial<EntryValues> & { date: string }, boolean]>([
  ['all that was typed', { lbs: '17', date: DAY }, true],
  ['another weight', { lbs: '18', date: DAY }, false],
  ['nothing that was typed', { date: DAY }, false],
])('knows whether an entry holds %s', (_, typed, holds) => {
  const entry = vitalOf(DAY, { ...EMPTY, lbs: '17' }, IMPERIAL);
  expect(holdsAll(entry, typed, IMPERIAL)).toBe(holds);
});
