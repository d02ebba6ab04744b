// Servers differ in how they say the same: no value is null, an empty text or a missing field, and numbers and ids may
// come as texts. Each answer is brought into one form where it enters the app, by the reader that stands beside its type,
// and nothing behind it asks again.

/** Brings what the server tells into the app's own form. Where that cannot be it throws: the answer is of no use. */
export type Reader<T> = (told: unknown) => T;

/** What a reader makes of an answer. */
export type Read<R> = R extends Reader<infer T> ? T : never;

const isNothing = (told: unknown) => told === null || told === undefined || told === '';

export const text: Reader<string> = (told) => {
  if (typeof told === 'string') return told;
  if (isNothing(told)) return '';
  return typeof told === 'object' ? JSON.stringify(told) : String(told);
};

/** One of a few words. One that this version does not know stays as it is. */
export const word = <W extends string>() => text as Reader<W>;

/** 0 where there is none. */
export const number: Reader<number> = (told) => (typeof told === 'number' ? told : Number(told ?? 0) || 0);

/** Set or not. */
export const flag = number as Reader<0 | 1>;

export const yes: Reader<boolean> = (told) => Boolean(told) && told !== '0' && told !== 'false';

/** "" where there is none. */
export const numberOrNone: Reader<number | ''> = (told) => (isNothing(told) ? '' : number(told));

/** A size or weight: nothing measures 0. */
export const measure: Reader<number | ''> = (told) => number(told) || '';

export const orNull =
  <T>(read: Reader<T>): Reader<T | null> =>
  (told) =>
    isNothing(told) ? null : read(told);

/** For what some answers leave out and others tell. */
export const maybe =
  <T>(read: Reader<T>): Reader<T | undefined> =>
  (told) =>
    told === null || told === undefined ? undefined : read(told);

const isObject = (told: unknown): told is Record<string, unknown> =>
  typeof told === 'object' && told !== null && !Array.isArray(told);

/** How each field is read. A field that can be missing needs a reader, too. */
export type Fields<T> = { [K in keyof T]-?: Reader<T[K]> };

/** Several fields that are read alike. */
export const each = <T, K extends string>(read: Reader<T>, ...names: K[]) =>
  Object.fromEntries(names.map((name) => [name, read])) as Record<K, Reader<T>>;

/**
 * A record. Fields that are not named stay in it: a later version may have written them, and gets them back with
 * whatever is sent whole.
 *
 * An answer has just been parsed and belongs to nobody, so its records are corrected in place. There are thousands:
 * hence the plain loop.
 */
export function record<T>(fields: Fields<T>): Reader<T> {
  const names = Object.keys(fields);
  const readers = Object.values(fields) as Reader<unknown>[];
  return (told) => {
    if (!isObject(told)) throw new Error('This is no record.');
    for (let at = 0; at < names.length; at += 1) {
      const name = names[at] as string;
      const value = told[name];
      const own = readers[at]?.(value);
      if (own !== value) told[name] = own;
    }
    return told as T;
  };
}

/** An empty one where there is none. An entry that cannot be read is left out: it must not take the others along. */
export const list =
  <T>(read: Reader<T>): Reader<T[]> =>
  (told) => {
    const entries: T[] = [];
    if (!Array.isArray(told)) return entries;
    for (const entry of told) {
      try {
        if (!isNothing(entry)) entries.push(read(entry));
      } catch {
        // one that a later version has made of another kind
      }
    }
    return entries;
  };

/** Values by their names, which are not known before. */
export const byName =
  <T>(read: Reader<T>): Reader<Record<string, T>> =>
  (told) => {
    if (told === undefined) throw new Error('There are no values.');
    return isObject(told) ? Object.fromEntries(Object.entries(told).map(([name, value]) => [name, read(value)])) : {};
  };

/** For the list that an answer is about: without one nobody knows what the server holds. */
export const wholeList =
  <T>(read: Reader<T>): Reader<T[]> =>
  (told) => {
    if (!Array.isArray(told) && told !== null) throw new Error('This is no list.');
    return list(read)(told);
  };

/** For an answer that is told with an envelope, without one, or beside an empty one. */
export const inDataOrNot =
  <T>(read: Reader<T>): Reader<T> =>
  (told) =>
    read(isObject(told) && isObject(told.data) ? { ...told, ...told.data } : told);

/** What stands in the envelope of an answer. */
export const inData =
  <T>(read: Reader<T>): Reader<T> =>
  (told) =>
    read(isObject(told) ? told.data : undefined);
