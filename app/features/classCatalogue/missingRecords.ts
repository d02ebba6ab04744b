import { Database } from '../../data/database';
import type { ClassRecord, DatedId, TeacherRecord } from '../../data/database/records';
import { Http } from '../../data/http';

const without = (ids: number[], found: { id: number }[]): number[] => {
  const known = new Set(found.map(({ id }) => id));
  return [...new Set(ids)].filter((id) => !known.has(id));
};

async function fetchByIds<T>(path: string, ids: number[], token: string): Promise<T[]> {
  if (ids.length === 0) return [];
  const reply = await Http.get<{ data?: T[] }>(path, { ids: ids.join(',') }, { token });
  return (reply.ok && reply.data.data) || [];
}

/** Fetches and stores the classes that were not found. @returns the fetched records */
export async function fetchClassMissingIds(ids: number[], found: { id: number }[], token: string) {
  const classes = await fetchByIds<ClassRecord>('classes', without(ids, found), token);
  if (classes.length > 0) await Database.insertClasses(classes);
  return classes;
}

/** Fetches and stores the instructors that were not found. @returns the fetched records */
export async function fetchTeacherMissingIds(ids: number[], found: { id: number }[], token: string) {
  const teachers = await fetchByIds<TeacherRecord>('classes/teachers', without(ids, found), token);
  if (teachers.length > 0) await Database.insertTeachers(teachers);
  return teachers;
}

/** Brings instructors up to date by the dates that the server's lists give them. */
export async function refreshTeachers(ids: number[], known: DatedId[], token: string) {
  await fetchTeacherMissingIds(ids, await Database.getTeachersByIdsAndMdate(ids, known), token);
}
