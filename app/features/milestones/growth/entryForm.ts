import { strings } from '../../../config/strings';
import { inchToCm, kgToLbs, lbsAndOzToKg } from '../../../core/helpers/units';
import type { Measure, Measures, VitalRecord } from '../vitals';
import { type GrowthUnits, lengthText, type MeasureName } from './measures';

/** The fields of the growth form. Those of units that are not chosen stay empty. */
export type EntryField = 'weight' | 'lbs' | 'ozValue' | 'heightCM' | 'heightIN' | 'headCM' | 'headIN';
export type EntryValues = Record<EntryField, string>;

const NUMBER = /^[+-]?(\d*\.)?\d+$/;

/** At most three characters before the point, and no more decimals than given. */
export function getVitalsValidation(value: string, decimals: number): boolean {
  const [whole = '', fraction = '', ...more] = String(value).split('.');
  return more.length > 0 || (whole.length <= 3 && fraction.length <= decimals);
}

const TOO_LONG = { weight: 'invalid_input_kgs', lbs: 'invalid_input_lb' } as const;

/** The errors of the filled fields. */
export function validate(values: EntryValues): Partial<EntryValues> {
  const errors: Partial<EntryValues> = {};
  for (const [name, value] of Object.entries(values) as [EntryField, string][]) {
    if (!value) continue;
    const isInRange = name === 'ozValue' ? Number(value) >= 0 : Number(value) > 0;
    if (!NUMBER.test(value) || !isInRange) errors[name] = strings('invalid_value');
    else if (!getVitalsValidation(value, 2)) {
      errors[name] = strings(TOO_LONG[name as keyof typeof TOO_LONG] ?? 'invalid_input');
    }
  }
  return errors;
}

/** The fields for an entry; empty ones without an entry. */
export function initialValues(entry: VitalRecord | undefined, units: GrowthUnits): EntryValues {
  const weight = entry?.weight;
  const { pounds, ounces } = kgToLbs(weight || 0);
  const length = (measure: 'height' | 'head', isShown: boolean) => {
    const cm = entry?.[measure];
    return isShown && cm ? lengthText(cm, units) : '';
  };
  return {
    weight: units.weightSetting && weight ? weight.toFixed(2) : '',
    lbs: !units.weightSetting && weight && pounds > 0 ? String(pounds) : '',
    ozValue: !units.weightSetting && weight ? String(ounces) : '',
    heightCM: length('height', units.lengthSetting),
    heightIN: length('height', !units.lengthSetting),
    headCM: length('head', units.lengthSetting),
    headIN: length('head', !units.lengthSetting),
  };
}

const FIELDS: Record<MeasureName, EntryField[]> = {
  weight: ['weight', 'lbs', 'ozValue'],
  height: ['heightCM', 'heightIN'],
  head: ['headCM', 'headIN'],
};

function metric(measure: MeasureName, values: EntryValues): Measure {
  const { weight, lbs, ozValue } = values;
  if (measure === 'weight') {
    if (weight) return Number(weight);
    return lbs || Number(ozValue) > 0 ? lbsAndOzToKg(Number(lbs), Number(ozValue)) : '';
  }
  const [cm, inches] = measure === 'height' ? [values.heightCM, values.heightIN] : [values.headCM, values.headIN];
  if (cm) return Number(cm);
  return inches ? inchToCm(Number(inches)) : '';
}

/**
 * Makes an entry of the fields, in kilograms and centimetres, with empty texts where nothing was entered.
 *
 * @param edited the entry that is being changed: measures that were not touched keep their exact value, of which the
 * field shows a rounded one
 */
export function vitalOf(date: string, values: EntryValues, units: GrowthUnits, edited?: VitalRecord): VitalRecord {
  const shown = initialValues(edited, units);
  const take = (measure: MeasureName): Measure => {
    const isUntouched = edited && FIELDS[measure].every((field) => values[field] === shown[field]);
    return isUntouched ? (edited[measure] ?? '') : metric(measure, values);
  };
  return { weight: take('weight'), height: take('height'), head: take('head'), vitals_date: date, date };
}

/** Whether an entry shows all that was typed for its day. */
export function holdsAll(entry: VitalRecord | undefined, typed: Partial<EntryValues>, units: GrowthUnits): boolean {
  const shown = initialValues(entry, units);
  const fields = (Object.keys(shown) as EntryField[]).filter((field) => typed[field]);
  return fields.length > 0 && fields.every((field) => Number(typed[field]) === Number(shown[field]));
}

export const isEmptyEntry = ({ weight, height, head }: VitalRecord): boolean => ![weight, height, head].some(Boolean);

/**
 * The measures that a parent has entered or emptied.
 *
 * @param edited the entry before the change. In a new entry, fields that are empty leave what the day has already
 */
export function changedMeasures(entry: VitalRecord, edited?: VitalRecord): Measures {
  const names = Object.keys(FIELDS) as MeasureName[];
  const changed = names.filter((name) => (entry[name] || '') !== ((edited?.[name] as Measure) || ''));
  return Object.fromEntries(changed.map((name) => [name, entry[name]]));
}
