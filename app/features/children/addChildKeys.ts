import { KeyValue } from '../../platform/keyValue';
import type { Photo } from '../../platform/photo';
import type { GenderIndex, KidFields, KidProfile } from './kidRequest';

/**
 * The values of a new child are saved under these names until the server has the child. So they survive a sign-up, a
 * failed request and a restart.
 */
const ADD_CHILD_KEYS = [
  'firstname',
  'isPrenatalKid',
  'duedate',
  'dateOfBirth',
  'babyBornPrematurely',
  'originalDueDate',
  'genderIndex',
  'relationship',
  'imageSource',
] as const;

type Entries = Partial<Record<(typeof ADD_CHILD_KEYS)[number], string>>;

const PRENATAL = 'prenatal';

/** Replaces everything that was entered before, so that nothing of it gets into the next child. */
const storeEntries = (entries: Entries): Promise<void> =>
  KeyValue.setMany(Object.fromEntries(ADD_CHILD_KEYS.map((key) => [key, entries[key] || null])));

export function storeWaitingKid(kid: KidProfile): Promise<void> {
  const days: Entries = kid.prenatal
    ? { isPrenatalKid: PRENATAL, duedate: kid.duedate }
    : { dateOfBirth: kid.dob, originalDueDate: kid.duedate, babyBornPrematurely: String(kid.duedate !== '') };
  return storeEntries({
    ...days,
    firstname: kid.name,
    genderIndex: String(kid.genderIndex),
    relationship: String(kid.relationship),
    imageSource: kid.photo && JSON.stringify(kid.photo),
  });
}

/** Attempts to create a child that have had no answer: the server may have stored any of them. */
export interface Tries {
  /** The children that were there before the first try. Twins have the same name and due date until they are born. */
  before: number[];
  /** What was sent, in this order. */
  sent: KidFields[];
  /** When the last one left, in milliseconds since 1970; undefined once the server has ended its work on it. */
  at?: number;
  /** The form has been closed since: the next one may be about another child. */
  isClosed?: boolean;
}

const TRIED = 'addChildTries';

export const noteTries = (tries: Tries) => KeyValue.setItem(TRIED, JSON.stringify(tries)).catch(() => undefined);

export async function readTries(): Promise<Tries | undefined> {
  try {
    return JSON.parse((await KeyValue.getItem(TRIED)) ?? '') as Tries;
  } catch {
    return undefined;
  }
}

/**
 * To be called when a new form opens.
 *
 * @param shown the children that the parent sees in the list: none of them is being entered again, even if it is a twin
 */
export async function closeTries(shown: number[]) {
  const { before = [], ...tries } = (await readTries()) ?? { sent: [] };
  await noteTries({ ...tries, before: [...new Set([...before, ...shown])], isClosed: true });
}

export const clearWaitingKid = () =>
  Promise.all([storeEntries({}), KeyValue.setMany({ [TRIED]: null })]).catch(() => undefined);

function photoOf(imageSource: string | undefined): Photo | undefined {
  try {
    return imageSource ? JSON.parse(imageSource) : undefined;
  } catch {
    return undefined;
  }
}

/** The child that waits to be created; undefined when none does. */
export async function readWaitingKid(): Promise<KidProfile | undefined> {
  const values = await Promise.all(ADD_CHILD_KEYS.map((key) => KeyValue.getItem(key).catch(() => null)));
  const kid: Entries = Object.fromEntries(ADD_CHILD_KEYS.map((key, index) => [key, values[index] ?? undefined]));
  const prenatal = kid.isPrenatalKid === PRENATAL;
  if (!prenatal && !kid.firstname) return undefined;
  const early = kid.babyBornPrematurely === 'true';
  return {
    name: kid.firstname ?? '',
    prenatal,
    dob: (!prenatal && kid.dateOfBirth) || '',
    duedate: (prenatal ? kid.duedate : early ? kid.originalDueDate : '') ?? '',
    genderIndex: Number(kid.genderIndex ?? 0) as GenderIndex,
    relationship: Number(kid.relationship ?? 0),
    photo: photoOf(kid.imageSource),
  };
}
