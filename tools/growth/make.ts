import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { ROOT } from '../drawingSets';

/**
 * Packs the Child Growth Standards of the World Health Organization into the form in which the app loads them:
 * `npm run make:growth`. The `.tsv` files beside this one hold L, M and S by sex and day of age.
 */

const FILES = { weight: 'weight', height: 'length', head: 'head' } as const;
const DECIMALS = { L: 10_000, M: 10_000, S: 100_000 };

export type Measure = keyof typeof FILES;
export type Sex = 'male' | 'female';
export type Row = Record<keyof typeof DECIMALS, number>;

/** The days of a table, in their order. */
export function sourceRows(measure: Measure, sex: Sex): Row[] {
  const lines = readFileSync(path.join(__dirname, `${FILES[measure]}.tsv`), 'utf8')
    .trim()
    .split('\n');
  return lines
    .map((line) => line.split('\t'))
    .filter(([of]) => of === sex)
    .map(([, , L, M, S]) => ({ L: Number(L), M: Number(M), S: Number(S) }));
}

const steps = (values: number[]) => values.map((value, at) => value - (values[at - 1] ?? 0));

/** How much each day's step differs from the one before, or one number for all days. */
function packed(rows: Row[], column: keyof Row): string {
  const values = rows.map((row) => Math.round(row[column] * DECIMALS[column]));
  return values.every((value) => value === values[0]) ? String(values[0]) : steps(steps(values)).join();
}

function main() {
  const tables = Object.fromEntries(
    (Object.keys(FILES) as Measure[]).map((measure) => {
      const table = (sex: Sex) => {
        const rows = sourceRows(measure, sex);
        return { L: packed(rows, 'L'), M: packed(rows, 'M'), S: packed(rows, 'S') };
      };
      return [measure, { male: table('male'), female: table('female') }];
    }),
  );
  const target = path.join(ROOT, 'app/features/milestones/growth/whoTables.json');
  writeFileSync(target, `${JSON.stringify(tables, undefined, 2)}\n`);
}

if (require.main === module) main();
