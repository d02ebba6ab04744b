import { DATE_OF_BIRTH_FORMAT, TODAY_DATE_FORMAT } from '../../config/constants';
import { type Language, strings } from '../../config/strings';
import { dayjs, formatDate, today } from '../../core/helpers/dates';
import { isValidAddress } from '../accounts/emailAddress';
import { _wl_calculateAge, _wl_calculateAgeDays, _wl_calculateMonths, isValidDueDate } from './ages';
import type { KidProfile } from './kidRequest';

export const CHILD_FORM = 'add_child';

export type ChildField = 'firstname' | 'expectedDueDate' | 'dateOfBirth' | 'originalDueDate' | 'parents_email';

/** Nobody is older, in months. */
const OLDEST = 1440;
/** How long before its due date a child can be born, in days. */
const EARLIEST_BIRTH = 140;

/** A day as the date fields write it. */
export const writtenDay = (day: string | undefined, language: Language) =>
  day ? formatDate(day, DATE_OF_BIRTH_FORMAT, language) : '';

/** Reads a date field as "YYYY-MM-DD"; empty for an empty one. */
export const dayOf = (written: string, language: Language) =>
  written ? dayjs(written, DATE_OF_BIRTH_FORMAT, language).format(TODAY_DATE_FORMAT) : '';

/** What is wrong with the fields on screen, in a text for each. Days are "YYYY-MM-DD". */
export function childFormErrors(kid: {
  prenatal: boolean;
  name: string;
  dob: string;
  duedate: string;
  parentsEmail?: string;
}): Partial<Record<ChildField, string>> {
  if (kid.prenatal) {
    const error = expectedDueDateError(kid.duedate);
    return error ? { expectedDueDate: error } : {};
  }
  const firstname = kid.name === '' ? { firstname: strings('firstname__or_nickname_validation') } : {};
  const error = dateOfBirthError(kid.dob);
  if (error) return { ...firstname, dateOfBirth: error };
  const wrongAddress = Boolean(kid.parentsEmail) && !isValidAddress(kid.parentsEmail ?? '');
  return wrongAddress ? { ...firstname, parents_email: strings('invalid_email') } : firstname;
}

// These three stand in English in every language.
function expectedDueDateError(day: string): string | undefined {
  if (day === '') return 'Please enter the expected due date';
  if (day < today()) return 'Due date cannot be in the past';
  return isValidDueDate(day) ? undefined : 'Due date cannot be more than 280 days from today';
}

function dateOfBirthError(day: string): string | undefined {
  if (day === '') return strings('date_empty_field_validation');
  if (_wl_calculateAge(day) < 0) return strings('date_error');
  return _wl_calculateMonths(day) > OLDEST ? strings('218') : undefined;
}

export type ChildFormProblem = { alert: string } | { field: 'relationship' | 'originalDueDate'; error: string };

/**
 * What keeps a filled form from being sent.
 *
 * @param early born before its due date, which `duedate` then holds
 * @param needsRelationship false for professional accounts, which name the parent instead
 */
export function childFormProblem(
  { prenatal, dob, duedate, relationship }: KidProfile,
  early: boolean,
  needsRelationship = true,
): ChildFormProblem | undefined {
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
  if (prenatal && !isValidDueDate(duedate)) return { alert: 'Invalid Due date' };
  // near a month's end the count of days does not tell these apart
  if (bornEarly && duedate < dob) return { alert: strings('invalid_dateOfBirth_or_dueDate') };
  return undefined;
}
