import { invalid } from './refusal';

/** Reads one value that a client sent, or refuses it. */
export type Check<T> = (value: unknown, name: string) => T;
type Shape = Record<string, Check<unknown>>;
export type Read<S extends Shape> = { [K in keyof S]: ReturnType<S[K]> };

/** Reads a body or a query; fields that the shape does not name are left out. */
export function read<S extends Shape>(value: unknown, shape: S): Read<S> {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw invalid('a record is expected');
  const fields = value as Record<string, unknown>;
  return Object.fromEntries(Object.entries(shape).map(([name, check]) => [name, check(fields[name], name)])) as Read<S>;
}

const must = (fits: boolean, name: string, what: string) => {
  if (!fits) throw invalid(`${name}: ${what} is expected`);
};

export const text: Check<string> = (value, name) => {
  must(typeof value === 'string', name, 'a text');
  return value as string;
};

export const trimmed: Check<string> = (value, name) => text(value, name).trim();

export const filled: Check<string> = (value, name) => {
  const given = trimmed(value, name);
  must(given !== '', name, 'a text that is not empty');
  return given;
};

export const email: Check<string> = (value, name) => {
  const address = text(value, name).replace(/\s/g, '').toLowerCase();
  must(/^[^@<>"]+@[^@<>"]+\.[^@<>".]+$/.test(address), name, 'an e-mail address');
  return address;
};

/** A whole number; clients send ids as numbers and as texts. */
export const id: Check<number> = (value, name) => {
  must(/^\d{1,15}$/.test(String(value)) && typeof value !== 'object', name, 'an id');
  return Number(value);
};

export const whole: Check<number> = (value, name) => {
  must(/^-?\d{1,15}$/.test(String(value)) && typeof value !== 'object', name, 'a whole number');
  return Number(value);
};

export const flag: Check<0 | 1> = (value, name) => {
  must(['0', '1', 'true', 'false'].includes(String(value)), name, '0 or 1');
  return ['1', 'true'].includes(String(value)) ? 1 : 0;
};

export const day: Check<string> = (value, name) => {
  const given = text(value, name);
  const time = Date.parse(`${given}T00:00:00Z`);
  must(/^\d{4}-\d\d-\d\d$/.test(given) && new Date(time || 0).toISOString().startsWith(given), name, 'a day');
  return given;
};

/** One of a few values, whether it comes as a text or as a number. */
export const oneOf =
  <const T extends string | number>(...values: T[]): Check<T> =>
  (value, name) => {
    const found = values.find((known) => String(known) === String(value));
    must(found !== undefined, name, values.join(', '));
    return found as T;
  };

export const lang = oneOf('en', 'es');

export const orEmpty =
  <T>(check: Check<T>): Check<T | ''> =>
  (value, name) =>
    value === '' ? '' : check(value, name);

/** May be left out. */
export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : check(value, name);

export const record =
  <S extends Shape>(shape: S): Check<Read<S>> =>
  (value) =>
    read(value, shape);

export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value, name) => {
    must(Array.isArray(value), name, 'a list');
    return (value as unknown[]).map((item) => check(item, name));
  };

/** Ids joined by commas; what is not a number is left out, as links may bring anything. */
export const idList: Check<number[]> = (value, name) =>
  text(value ?? '', name)
    .split(',')
    .map((part) => part.trim())
    .filter((part) => /^\d{1,15}$/.test(part))
    .map(Number);

/** A measure, or "" when it was not taken. */
export const measure: Check<number | ''> = (value, name) => {
  if (value === '') return '';
  const given = Number(value);
  must(value !== null && typeof value !== 'object' && given > 0 && given < 1000, name, 'a measure');
  return given;
};
