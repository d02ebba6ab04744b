import { relationshipArray } from '../../config/relationships';
import { strings } from '../../config/strings';
import { today } from '../../core/helpers/dates';
import { isValidAddress } from '../../core/helpers/emailAddress';
import { laidOver } from '../../core/store/form';
import { _wl_calculateAge, _wl_calculateAgeDays, _wl_calculateMonths, isValidDueDate } from './ages';
import { fieldsOf, type GenderIndex, type KidFields, type KidProfile } from './kidRequest';

export const CHILD_FORM = 'add_child';

/** Choices are "" for no and "yes" for yes, or the number of the chosen option. Days are "YYYY-MM-DD". */
export type ChildField =
  | 'prenatal'
  | 'gender'
  | 'firstname'
  | 'expectedDueDate'
  | 'dateOfBirth'
  | 'early'
  | 'originalDueDate'
  | 'relationship'
  | 'parents_email';
export type ChildValues = Record<ChildField, string>;
export type EnteredChild = Partial<ChildValues>;

const choice = (isSo: boolean) => (isSo ? 'yes' : '');

/** The oldest age that can be entered, in months. */
const OLDEST = 1440;
/** How long before its due date a child can be born, in days. */
const EARLIEST_BIRTH = 140;

export const NEW_CHILD: KidFields = { name: '', dob: '', duedate: '', gender: 'female', role: '' };

/** A child as the form shows it. */
export const valuesOf = ({ name, dob, duedate, gender, role }: KidFields = NEW_CHILD): ChildValues => ({
  prenatal: choice(!dob && Boolean(duedate)),
  gender: gender === 'female' ? '0' : gender === 'male' ? '1' : '-1',
  firstname: name,
  expectedDueDate: duedate,
  dateOfBirth: dob,
  early: choice(Boolean(dob && duedate) && dob < duedate),
  originalDueDate: duedate,
  relationship: String(relationshipArray.find(({ name }) => name === role)?.id ?? 0),
  parents_email: '',
});

/** The child that the form describes. */
export function profileOf(values: ChildValues): Omit<KidProfile, 'photo'> {
  const prenatal = values.prenatal !== '';
  const original = values.early ? values.originalDueDate : '';
  return {
    name: values.firstname,
    prenatal,
    dob: prenatal ? '' : values.dateOfBirth,
    duedate: prenatal ? values.expectedDueDate : original,
    genderIndex: Number(values.gender) as GenderIndex,
    relationship: Number(values.relationship),
  };
}

/** The child with what a parent has entered. Everything else stays as it was, including what no form shows. */
export function withEntered<K extends KidFields>(kid: K, entered: EnteredChild): KidFields {
  const fields = (values: ChildValues) => fieldsOf({ ...profileOf(values), photo: undefined });
  const before = fields(valuesOf(kid));
  const after = fields(laidOver(valuesOf(kid), entered));
  const kept = <F extends keyof KidFields>(field: F) => (after[field] === before[field] ? kid[field] : after[field]);
  return { name: kept('name'), dob: kept('dob'), duedate: kept('duedate'), gender: kept('gender'), role: kept('role') };
}

/** The errors of the fields on screen. */
export function childFormErrors(kid: {
  prenatal: boolean;
  name: string;
  dob: string;
  duedate: string;
  parentsEmail?: string;
  /** The due date of a child that was expected already. It may have passed. */
  awaited?: string;
  /** The date of birth as it is known. Where the other parent has entered it, the day may have begun earlier. */
  birth?: string;
}): Partial<Record<ChildField, string>> {
  if (kid.prenatal) {
    const error = kid.duedate !== '' && kid.duedate === kid.awaited ? undefined : expectedDueDateError(kid.duedate);
    return error ? { expectedDueDate: error } : {};
  }
  const firstname = kid.name === '' ? { firstname: strings('firstname__or_nickname_validation') } : {};
  const error = kid.dob !== '' && kid.dob === kid.birth ? undefined : dateOfBirthError(kid.dob);
  if (error) return { ...firstname, dateOfBirth: error };
  const wrongAddress = Boolean(kid.parentsEmail) && !isValidAddress(kid.parentsEmail ?? '');
  return wrongAddress ? { ...firstname, parents_email: strings('invalid_email') } : firstname;
}

function expectedDueDateError(day: string): string | undefined {
  if (day === '') return strings('expected_due_date_validation');
  if (day < today()) return strings('due_date_in_past');
  return isValidDueDate(day) ? undefined : strings('due_date_too_far');
}

function dateOfBirthError(day: string): string | undefined {
  if (day === '') return strings('date_empty_field_validation');
  if (_wl_calculateAge(day) < 0) return strings('date_error');
  return _wl_calculateMonths(day) > OLDEST ? strings('218') : undefined;
}

export type ChildFormProblem =
  { alert: string } | { field: 'gender' | 'relationship' | 'originalDueDate'; error: string };

/**
 * What keeps a filled form from being sent.
 *
 * @param early born before its due date, which `duedate` then holds
 * @param needsRelationship false for professional accounts, which name the parent instead
 * @param isNewlyBorn the form itself makes it a born child: what its parents could not know yet is asked now, since growth
 * is measured by it
 */
export function childFormProblem(
  { prenatal, dob, duedate, genderIndex, relationship }: Omit<KidProfile, 'photo'>,
  early: boolean,
  { needsRelationship = true, isNewlyBorn = false } = {},
): ChildFormProblem | undefined {
  if (!prenatal && isNewlyBorn && genderIndex === -1) {
    return { field: 'gender', error: strings('gender_validation_error') };
  }
  const bornEarly = !prenatal && early;
  if (bornEarly && !duedate) {
    return { field: 'originalDueDate', error: strings('due_date_empty_field_validation') };
  }
  if (bornEarly) {
    const sinceDue = _wl_calculateAgeDays(duedate);
    const sinceBirth = _wl_calculateAgeDays(dob);
    if (sinceDue > sinceBirth || sinceDue - sinceBirth < -EARLIEST_BIRTH) return { alert: strings('338') };
  }
  if (needsRelationship && relationship === 0) {
    return { field: 'relationship', error: strings('add_child_relationship_validation_error') };
  }
  // near the end of a month the number of days alone is not enough
  if (bornEarly && duedate < dob) return { alert: strings('invalid_dateOfBirth_or_dueDate') };
  return undefined;
}
