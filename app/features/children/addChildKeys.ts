import { KeyValue } from '../../platform/keyValue';
import type { Photo } from '../../platform/photo';
import type { GenderIndex } from './addChild';
import type { KidProfile } from './kidRequest';

/**
 * A new child's values wait under these names until the server has the child: what is entered before a sign-up outlives
 * the sign-up, a failed request and a restart.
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

/** Replaces whatever was entered before, so that nothing of an abandoned entry gets into the next child. */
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

type Identity = Pick<KidProfile, 'name' | 'dob' | 'duedate'>;

/** The child that the app has last tried to create; the server may have it although no answer came. */
const TRIED = 'addChildTried';
const identityOf = ({ name, dob, duedate }: Identity) => JSON.stringify([name.trim(), dob, duedate]);

export const isSameKid = (a: Identity, b: Identity) => identityOf(a) === identityOf(b);
export const noteTry = (kid: Identity) => KeyValue.setItem(TRIED, identityOf(kid)).catch(() => undefined);
export const wasTried = async (kid: Identity) => (await KeyValue.getItem(TRIED).catch(() => null)) === identityOf(kid);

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
