import { cmToInch, kgToLbs } from '../../core/helpers/units';
import type { Measure, VitalRecord } from '../milestones/vitals';

/** The feed's word on a child's growth entries: which one to show, if any, and whether there has been any. */
export interface HealthItem {
  id: number | string;
  mdate: string | number;
}

/** 1: no entry yet. 2: the latest values. 3: the server finds the entries out of date. */
export function healthState({ id, mdate }: HealthItem): 1 | 2 | 3 {
  const none = [id === '', mdate === 0].filter(Boolean).length;
  return none === 2 ? 1 : none === 1 ? 3 : 2;
}

export interface Health {
  state: 1 | 2 | 3;
  entry?: VitalRecord;
}

/**
 * The kind of card: as the server said when the feed was loaded, unless the entries have changed since, here or on
 * another phone.
 *
 * @param latest of the child's entries
 */
export function currentHealth(item: HealthItem, entries: readonly VitalRecord[] = [], latest?: VitalRecord): Health {
  const state = healthState(item);
  const isNew = latest && (state === 1 || latest.id === undefined || latest.date > String(item.mdate).slice(0, 10));
  const entry = isNew ? latest : entries.find(({ id }) => String(id) === String(item.id));
  if (isNew || (state === 2 && !entry)) return latest ? { state: 2, entry: latest } : { state: 1 };
  return { state, entry };
}

/** A value and its unit; pounds and ounces are two of them. */
export type Shown = [value: string, unit: string][];

export function getWeight(inKilograms: boolean, entry?: VitalRecord): Shown {
  const { weight } = entry ?? {};
  if (inKilograms) return [[weight ? weight.toFixed(2) : '--', 'kg']];
  const { pounds, ounces } = weight ? kgToLbs(weight) : { pounds: '--', ounces: '--' };
  return [
    [String(pounds), 'lbs'],
    [String(ounces), 'oz'],
  ];
}

/** Height, or the way around the head. */
export function getLength(inCentimetres: boolean, value?: Measure): Shown {
  const length = value && (inCentimetres ? value : cmToInch(value));
  return [[length ? length.toFixed(2) : '--', inCentimetres ? 'cm' : 'in']];
}
