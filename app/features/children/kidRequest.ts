import { relationshipArray } from '../../config/relationships';
import type { Photo } from '../../platform/photo';
import { appendPhoto } from '../../platform/photoPart';
import type { GenderIndex } from './addChild';

/** What the server stores of a child. Days are "YYYY-MM-DD" or empty. */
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

const genderOf = (index: GenderIndex) => (index === 0 ? 'female' : index === 1 ? 'male' : '');
const roleOf = (relationship: number) =>
  (relationship > 0 && relationshipArray.find(({ id }) => id === relationship)?.name) || '';

/**
 * The form by which a child is created or changed.
 *
 * @param ids whose child it is, and for a change the child
 * @param photoName the photo's file name without its ending
 */
export function kidForm(ids: Record<string, number>, kid: KidProfile, photoName: string): FormData {
  const form = new FormData();
  for (const [name, id] of Object.entries(ids)) form.append(name, String(id));
  form.append('name', kid.name);
  if (!kid.prenatal) form.append('dob', kid.dob);
  form.append('gender', genderOf(kid.genderIndex));
  form.append('duedate', kid.duedate);
  form.append('role', roleOf(kid.relationship));
  // the server goes by this name and type, whatever the picture is
  if (kid.photo) appendPhoto(form, 'image', kid.photo, `${photoName}${Date.now()}.png`, 'image/png');
  return form;
}
