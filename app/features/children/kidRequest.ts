import { relationshipArray } from '../../config/relationships';
import type { Photo } from '../../platform/photo';
import { appendPhoto } from '../../platform/photoPart';
import type { KidRecord } from './records';

/** Places of the choices girl and boy; a child not yet born may have neither. */
export type GenderIndex = -1 | 0 | 1;

/** A child as its form describes it. Days are "YYYY-MM-DD" or empty. */
export interface KidProfile {
  name: string;
  /** Not yet born: it has a due date instead of a date of birth. */
  prenatal: boolean;
  dob: string;
  duedate: string;
  genderIndex: GenderIndex;
  /** Id of a row of the relationship table; 0 for none. */
  relationship: number;
  photo: Photo | undefined;
}

/** What the server stores of a profile. */
export type KidFields = Pick<KidRecord, 'name' | 'dob' | 'duedate' | 'gender' | 'role'>;

export const fieldsIn = ({ name, dob, duedate, gender, role }: KidFields): KidFields => ({
  name,
  dob,
  duedate,
  gender,
  role,
});

const genderOf = (index: GenderIndex) => (index === 0 ? 'female' : index === 1 ? 'male' : '');
const roleOf = (relationship: number) =>
  (relationship > 0 && relationshipArray.find(({ id }) => id === relationship)?.name) || '';

export const fieldsOf = ({ name, prenatal, dob, duedate, genderIndex, relationship }: KidProfile): KidFields => ({
  name: name.trim(),
  dob: prenatal ? '' : dob,
  duedate,
  gender: genderOf(genderIndex),
  role: roleOf(relationship),
});

/**
 * The form by which a child is created or changed.
 *
 * @param ids whose child it is, and for a change the child
 * @param photoName the photo's file name without its ending
 */
export function kidForm(ids: Record<string, number>, kid: KidFields, photo: Photo | undefined, photoName: string) {
  const form = new FormData();
  for (const [name, id] of Object.entries(ids)) form.append(name, String(id));
  form.append('name', kid.name);
  if (kid.dob) form.append('dob', kid.dob);
  form.append('gender', kid.gender);
  form.append('duedate', kid.duedate);
  form.append('role', kid.role);
  // the server goes by this name and type, whatever the picture is
  if (photo) appendPhoto(form, 'image', photo, `${photoName}${Date.now()}.png`, 'image/png');
  return form;
}
