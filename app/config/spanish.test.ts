import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from './texts/en';
import { counted as countedEnglish } from './texts/en/counted';
import { es } from './texts/es';
import { counted } from './texts/es/counted';

/** Names, and words that are Spanish, too. */
const IN_BOTH = [
  ...['wiggleloom', 'zuvi', 'okta', 'facebook', 'twitter'],
  ...['app', 'chat', 'internet', 'test', 'tutorial', 'video', 'error', 'editor', 'instructor', 'material', 'manual'],
  ...['original', 'final', 'total', 'prenatal', 'control', 'ideas', 'define', 'has', 'min', 'etc'],
];

type Pair = [where: string, english: string, spanish: string];
type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** The texts of two records with the same fields. */
function sideBySide(where: string, english: unknown, spanish: unknown): Pair[] {
  if (typeof english === 'string' && typeof spanish === 'string') return [[where, english, spanish]];
  if (!isRecord(english) || !isRecord(spanish)) return [];
  return Object.entries(english).flatMap(([name, text]) => sideBySide(`${where} ${name}`, text, spanish[name]));
}

/** A table holds both languages: as `en` and `es`, or as a field and the same with "_es". */
function inTable(where: string, table: unknown): Pair[] {
  if (!isRecord(table)) return [];
  return Object.entries(table).flatMap(([name, value]) => {
    const place = `${where} ${name}`;
    if (!/^(.+_)?es$/.test(name)) return inTable(place, value);
    return sideBySide(place, name === 'es' ? table.en : table[name.slice(0, -3)], value);
  });
}

const APP = join(__dirname, '..');
const tables = ['config', 'features']
  .flatMap((room) => (readdirSync(join(APP, room), { recursive: true }) as string[]).map((name) => join(room, name)))
  .filter((name) => /(?<!\.test)\.ts$/.test(name))
  .filter((name) => /\b(es|\w+_es)(: ['"`]| })/.test(readFileSync(join(APP, name), 'utf8')));

const wordsOf = (text: string) =>
  text
    .replace(/https?:\S+|\S+@\S+|%\{\w+\}|[a-z]+[A-Z]\w+/g, '') // addresses and placeholders
    .toLowerCase()
    .match(/[a-záéíñóúü]{3,}/g) ?? [];

it('leaves no English in a Spanish text', () => {
  const pairs = [
    ...sideBySide('texts', en, es),
    ...sideBySide('counted', countedEnglish, counted),
    ...tables.flatMap((name) => inTable(name, require(join(APP, name)))),
  ];
  const ofEnglish = new Set(pairs.flatMap(([, english]) => wordsOf(english)));
  const left = pairs.flatMap(([where, , spanish]) =>
    wordsOf(spanish)
      .filter((word) => ofEnglish.has(word) && !IN_BOTH.includes(word))
      .map((word) => `${where}: ${word}`),
  );
  expect(left).toEqual([]); // a word that is Spanish, too, stands in `IN_BOTH`
});
