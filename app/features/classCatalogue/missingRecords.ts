import { inData, list, type Reader } from '../../data/answers/readers';
import { Database } from '../../data/database';
import { classRecord, type DatedId, teacherRecord } from '../../data/database/records';
import { changesMade, Http } from '../../data/http';
import { atMost } from '../../platform/inTime';

const without = (ids: number[], found: { id: number }[]): number[] => {
  const known = new Set(found.map(({ id }) => id));
  return [...new Set(ids)].filter((id) => !known.has(id));
};

/** Ids of a second request wait this long for the first one to end, so that others can join them. */
const GATHERS = 300;

/** Requests for classes and instructors that have failed in this run. */
let failures = 0;

/** The result of `load`, and whether a request has failed while it ran: then classes or instructors may be missing. */
export async function noticingFailures<T>(load: () => Promise<T>): Promise<{ loaded: T; hasFailed: boolean }> {
  const before = failures;
  const loaded = await load();
  return { loaded, hasFailed: failures > before };
}

/** The rows of a page; undefined when some lack because the server has failed: the page must be asked for again. */
export async function wholePage<T>(expected: number, load: () => Promise<T[]>): Promise<T[] | undefined> {
  const { loaded, hasFailed } = await noticingFailures(load);
  return hasFailed && loaded.length < expected ? undefined : loaded;
}

interface Errand<T> {
  ids: number[];
  records: Promise<T[]>;
}

/**
 * Loads and stores records by their ids. Many lists ask at the same time, often for the same. So the first request
 * leaves at once, all others leave together after it, and nothing is asked for twice.
 */
function fetcher<T extends { id: number }>(path: string, of: Reader<T>, store: (records: T[]) => Promise<unknown>) {
  const coming = new Map<string, Promise<T[]>>();
  let gathering: (Errand<T> & { group: string }) | undefined;
  let last: Promise<unknown> = Promise.resolve();

  async function bring(ids: number[], token: string): Promise<T[]> {
    const reply = await Http.get(path, { ids: ids.join(',') }, { token, reads: inData(list(of)) });
    if (!reply.ok) failures += 1;
    const records = reply.ok ? reply.data : [];
    if (records.length > 0) await store(records);
    return records;
  }

  async function setOut(errand: Errand<T>, token: string): Promise<T[]> {
    await atMost(GATHERS, last);
    if (gathering === errand) gathering = undefined;
    const records = bring(errand.ids, token);
    last = records;
    return records;
  }

  return async (wanted: number[], token: string): Promise<T[]> => {
    const group = `${token} ${changesMade('classes')}`;
    const keyOf = (id: number) => `${group} ${id}`;
    const unasked = wanted.filter((id) => !coming.has(keyOf(id)));
    if (unasked.length > 0) {
      if (gathering?.group !== group) {
        const errand: Errand<T> & { group: string } = { group, ids: [], records: Promise.resolve([]) };
        gathering = errand;
        errand.records = setOut(errand, token);
      }
      const { ids, records } = gathering;
      ids.push(...unasked);
      for (const id of unasked) coming.set(keyOf(id), records);
      records.finally(() => {
        for (const id of unasked) coming.delete(keyOf(id));
      });
    }
    const errands = new Set(wanted.map((id) => coming.get(keyOf(id))));
    const records = (await Promise.all(errands)).flatMap((some) => some ?? []);
    return records.filter(({ id }) => wanted.includes(id));
  };
}

const fetchClasses = fetcher('classes', classRecord, Database.insertClasses);
const fetchTeachers = fetcher('classes/teachers', teacherRecord, Database.insertTeachers);

/** Fetches and stores the classes that were not found. @returns the fetched records */
export const fetchClassMissingIds = (ids: number[], found: { id: number }[], token: string) =>
  fetchClasses(without(ids, found), token);

/** Fetches and stores the instructors that were not found. @returns the fetched records */
export const fetchTeacherMissingIds = (ids: number[], found: { id: number }[], token: string) =>
  fetchTeachers(without(ids, found), token);

/** Records that the app has in an older version wait this long for the new one. */
const NEWS = 3000;

type Held = (ids: number[]) => Promise<unknown[]>;

/**
 * Loads and stores what is missing or out of date. If the app has an older version and the server takes too long, that
 * counts as a failure, so that lists try again.
 */
const refresher =
  (fetch: (ids: number[], token: string) => Promise<unknown>, held: Held) =>
  async (ids: number[], current: { id: number }[], token: string): Promise<void> => {
    const old = without(ids, current);
    if (old.length === 0) return;
    const coming = fetch(old, token).then(() => true);
    const isHeld = (await held(old)).length === old.length;
    if (!(await (isHeld ? atMost(NEWS, coming) : coming))) failures += 1;
  };

export const refreshClasses = refresher(fetchClasses, Database.getClassByIds);
export const refreshInstructors = refresher(fetchTeachers, Database.getTeachersByIds);

/** Brings instructors up to date by the dates that the server's lists give them. */
export async function refreshTeachers(ids: number[], known: DatedId[], token: string) {
  await refreshInstructors(ids, await Database.getTeachersByIdsAndMdate(ids, known), token);
}
