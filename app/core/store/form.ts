import isEqual from 'fast-deep-equal';

export type FormValues = Record<string, string>;

interface EditedForm {
  /** Only what the user has entered. All other fields show the record as it is at the moment. */
  values: FormValues;
  touched: Record<string, boolean>;
  /** When the first of it was entered, in milliseconds since 1970. */
  since?: number;
}

/** The forms that are being edited. Only drafts are saved: a typed password must not be. */
export interface FormState {
  [form: string]: EditedForm | undefined;
}

/**
 * What a form shows: the record, with what the user has entered over it. Requests are built the same way, from the
 * record as the server has it then: another phone may have changed the rest.
 */
export const laidOver = <F extends string>(
  record: Record<F, string>,
  entered: Partial<Record<F, string>>,
): Record<F, string> => ({ ...record, ...entered });

export const FORM_CHANGED = 'FORM_CHANGED';
export const FORM_TOUCHED = 'FORM_TOUCHED';
export const FORM_CLEARED = 'FORM_CLEARED';

/** Sets some values of a form and leaves the others. `undefined` takes back what was entered. */
export const changeForm = (form: string, values: Record<string, string | undefined>, since = Date.now()) =>
  ({ type: FORM_CHANGED, form, values, since }) as const;
/** Marks fields as visited: from now on they show their errors. */
export const touchForm = (form: string, ...fields: string[]) => ({ type: FORM_TOUCHED, form, fields }) as const;
/** @param held only while it holds these values */
export const clearForm = (form: string, held?: FormValues) => ({ type: FORM_CLEARED, form, held }) as const;

const DRAFT = 'draft ';

/**
 * The name of a form that keeps its values when the system ends the app or a link opens another page.
 *
 * @param place what makes it different from other forms of its kind, such as a child's id
 */
export const draftOf = (...place: (string | number | undefined)[]) => DRAFT + place.join(' ');
export const isDraft = (form: string) => form.startsWith(DRAFT);

/** The names of the forms into which something has been entered. */
export const enteredForms = (state: FormState): string[] =>
  Object.keys(state).filter((name) => Object.keys(state[name]?.values ?? {}).length > 0);

const empty: EditedForm = { values: {}, touched: {} };

function changed(form: EditedForm, values: Record<string, string | undefined>, begun: number): EditedForm {
  const entered = Object.entries({ ...form.values, ...values }).filter(([, value]) => value !== undefined);
  const since = entered.length > 0 ? (form.since ?? begun) : undefined;
  return { ...form, values: Object.fromEntries(entered) as FormValues, since };
}

export type FormAction = ReturnType<typeof changeForm | typeof touchForm | typeof clearForm>;

export function form(state: FormState = {}, action: FormAction): FormState {
  switch (action.type) {
    case FORM_CHANGED:
      return { ...state, [action.form]: changed(state[action.form] ?? empty, action.values, action.since) };
    case FORM_TOUCHED: {
      const current = state[action.form] ?? empty;
      const touched = Object.fromEntries(action.fields.map((field) => [field, true]));
      return { ...state, [action.form]: { ...current, touched: { ...current.touched, ...touched } } };
    }
    case FORM_CLEARED: {
      if (!(action.form in state)) return state;
      if (action.held && !isEqual(action.held, state[action.form]?.values)) return state;
      const { [action.form]: _, ...rest } = state;
      return rest;
    }
    default:
      return state;
  }
}
