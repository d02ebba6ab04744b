import { useCallback, useState } from 'react';
import { useAppSelector } from '../../core/store/hooks';
import { useForm } from '../../core/store/useForm';
import { showAlert } from '../../platform/alert';
import { CHILD_FORM, type ChildField, childFormErrors, childFormProblem, dayOf } from './childForm';
import type { KidProfile } from './kidRequest';

interface Options {
  prenatal: boolean;
  initial?: Partial<Record<ChildField, string>>;
  /** Professional accounts name the child's parent instead of their own relationship. */
  professional?: boolean;
}

const FIELDS: ChildField[] = ['firstname', 'expectedDueDate', 'dateOfBirth', 'originalDueDate', 'parents_email'];

/** The form by which a child is added or edited: what is entered, what is wrong with it, and when it may be sent. */
export function useChildForm({ prenatal, initial, professional = false }: Options) {
  const language = useAppSelector((state) => state.language.language);
  const choices = useAppSelector((state) => state.addChild);
  const fields = useForm<ChildField>(CHILD_FORM, initial);
  const [attempted, setAttempted] = useState(false);

  const day = (field: ChildField) => dayOf(fields.value(field), language);
  const early = choices.babyBornPrematurely;
  const kid: KidProfile = {
    name: fields.value('firstname'),
    prenatal,
    dob: prenatal ? '' : day('dateOfBirth'),
    duedate: prenatal ? day('expectedDueDate') : early ? day('originalDueDate') : '',
    genderIndex: choices.genderIndex,
    relationship: choices.relationship,
    photo: choices.imageSource || undefined,
  };
  const parentsEmail = professional ? fields.value('parents_email') : '';
  const problem = childFormProblem(kid, early, !professional);
  const shownProblem = attempted && problem && 'field' in problem ? { [problem.field]: problem.error } : {};
  const errors: Partial<Record<ChildField | 'relationship', string>> = {
    ...childFormErrors({ ...kid, parentsEmail }),
    ...shownProblem,
  };

  /** Runs the step when nothing is wrong; else shows what is. */
  const submit = (send: (kid: KidProfile) => void) => {
    fields.touch(...FIELDS);
    if (Object.keys(childFormErrors({ ...kid, parentsEmail })).length > 0) return;
    setAttempted(true);
    if (!problem) send(kid);
    else if ('alert' in problem) showAlert(problem.alert);
  };

  const forgetAttempt = useCallback(() => setAttempted(false), []);
  return { fields, kid, early, parentsEmail, errors, submit, forgetAttempt };
}

export type ChildForm = ReturnType<typeof useChildForm>;
