import { _wl_relationship_to_child } from '../../config/relationships';
import type { Language } from '../../config/strings';
import { searchable, testQuery } from '../../core/helpers/texts';
import type { KidRecord } from '../children/records';
import { rightsOf } from '../children/rights';
import { accessOf } from './access';
import type { SharedUserRecord, SharedUsersState } from './sharedUsers';

export const isPending = ({ invitation_id }: SharedUserRecord) => invitation_id !== '';

export const isOwner = (person: SharedUserRecord) => rightsOf(accessOf(person) ?? {}).isOwner;

/** The first two characters of a name. */
export const initialsOf = (name: string | undefined) => (name ?? '').slice(0, 2).toUpperCase();

/** A 32-bit hash of a text, by which a person keeps the same colour on every device. */
export function hashCode(text: string): number {
  let hash = 0;
  for (let at = 0; at < text.length; at += 1) hash = (Math.imul(31, hash) + text.charCodeAt(at)) | 0;
  return hash;
}

export const intToRGB = (value: number): string => (value & 0xffffff).toString(16).toUpperCase().padStart(6, '0');

const relationships = _wl_relationship_to_child.filter(({ value }) => value !== 0);

/** The server knows a relationship by its English name; 0 when it is none of the table. */
export const relationshipValue = (relation: string | undefined): number =>
  relationships.find(({ language }) => language.en === relation)?.value ?? 0;

export const relationshipLabel = (relation: string | undefined, language: Language): string =>
  relationships.find((row) => row.language.en === relation)?.language[language] ?? '';

const lowerCase = (email: string | undefined) => (email ?? '').toLowerCase();

/** Whether an address is on a child's list, in any case of its letters. */
export const isOnList = (list: readonly Pick<SharedUserRecord, 'email'>[], email: string): boolean =>
  list.some((person) => lowerCase(person.email) === lowerCase(email));

/**
 * With whom the user shares other children, and who could be invited to this one, too. Owners of other children are
 * offered to the child's own owner alone.
 */
export function knownPeople(
  lists: SharedUsersState['_wl_shared_users'],
  kid: Pick<KidRecord, 'id' | 'access_level'>,
  ownEmail: string | undefined,
): SharedUserRecord[] {
  const listed = lists[kid.id] ?? [];
  const byEmail = new Map<string, SharedUserRecord>();
  for (const person of Object.values(lists).flat()) {
    if (!byEmail.has(person.email)) byEmail.set(person.email, person);
  }
  return [...byEmail.values()].filter(
    (person) =>
      person.email !== ownEmail && !isOnList(listed, person.email) && (rightsOf(kid).isOwner || !isOwner(person)),
  );
}

/** The people whose name holds what was typed. */
export function findPeople(text: string, people: readonly SharedUserRecord[]): SharedUserRecord[] {
  const typed = searchable(text);
  if (!testQuery(typed)) return [];
  return people.filter(({ name }) => name && searchable(name).includes(typed.trim()));
}
