import { KeyValue } from '../../platform/keyValue';

/**
 * A new child's values wait under these names until the server has the child: what is entered before a sign-up outlives
 * the sign-up, a failed request and a restart.
 */
export const ADD_CHILD_KEYS = [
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

/** Days are "YYYY-MM-DD", numbers and flags are texts, the photo is JSON. A child not yet born is "prenatal". */
export type WaitingKid = Partial<Record<(typeof ADD_CHILD_KEYS)[number], string>>;

export async function readWaitingKid(): Promise<WaitingKid> {
  const values = await Promise.all(ADD_CHILD_KEYS.map((key) => KeyValue.getItem(key).catch(() => null)));
  return Object.fromEntries(ADD_CHILD_KEYS.flatMap((key, index) => (values[index] ? [[key, values[index]]] : [])));
}

/** Replaces whatever was entered before, so that nothing of an abandoned entry gets into the next child. */
export const storeWaitingKid = (kid: WaitingKid): Promise<void> =>
  KeyValue.setMany(Object.fromEntries(ADD_CHILD_KEYS.map((key) => [key, kid[key] || null])));

export const clearWaitingKid = () => storeWaitingKid({}).catch(() => undefined);
