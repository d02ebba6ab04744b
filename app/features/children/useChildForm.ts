import { useCallback, useState } from 'react';
import { formateEmail } from '../../core/helpers/emailAddress';
import { laidOver } from '../../core/store/form';
import { useForm } from '../../core/store/useForm';
import { showAlert } from '../../platform/alert';
import {
  CHILD_FORM,
  type ChildField,
  type ChildValues,
  childFormErrors,
  childFormProblem,
  profileOf,
} from './childForm';

interface Options {
  /** The child as it is now. */
  record: ChildValues;
  /** Professional accounts name the child's parent instead of their own relationship. */
  professional?: boolean;
}

const FIELDS: ChildField[] = ['firstname', 'expectedDueDate', 'dateOfBirth', 'originalDueDate', 'parents_email'];

/** The form by which a child is added or edited: what is entered, what is wrong with it, and when it may be sent. */
export function useChildForm({ record, professional = false }: Options) {
  const fields = useForm<ChildField>(CHILD_FORM, record);
  const [attempted, setAttempted] = useState(false);

  const kid = profileOf(laidOver(record, fields.entered));
  const early = fields.value('early') !== '';
  const parentsEmail = professional ? formateEmail(fields.value('parents_email')) : '';
  const awaited = record.prenatal ? record.expectedDueDate : undefined;
  const problem = childFormProblem(kid, early, {
    needsRelationship: !professional,
    isNewlyBorn: record.dateOfBirth === '',
  });
  const shownProblem = attempted && problem && 'field' in problem ? { [problem.field]: problem.error } : {};
  const fieldErrors = childFormErrors({ ...kid, parentsEmail, awaited, birth: record.dateOfBirth });
  const errors: Partial<Record<ChildField, string>> = { ...fieldErrors, ...shownProblem };

  /** Runs the step if there are no errors; else shows them. */
  const submit = (send: () => void) => {
    fields.touch(...FIELDS);
    if (Object.keys(fieldErrors).length > 0) return;
    setAttempted(true);
    if (!problem) send();
    else if ('alert' in problem) showAlert(problem.alert);
  };

  const forgetAttempt = useCallback(() => setAttempted(false), []);
  return { fields, kid, early, parentsEmail, errors, submit, forgetAttempt };
}

export type ChildForm = ReturnType<typeof useChildForm>;
