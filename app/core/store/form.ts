import isEqual from 'fast-deep-equal';

export type FormValues = Record<string, string>;

interface EditedForm {
  /** What its user has entered, and nothing else: the rest is that of the record as it is at each moment. */
  values: FormValues;
  touched: Record<string, boolean>;
  /** When the first of it was entered, in milliseconds since 1970. */
  since?: number;
}

/** The named forms being edited. Only drafts are saved: a typed password ends with the run. */
export interface FormState {
  [form: string]: EditedForm | undefined;
}

/**
 * What the fields of a form hold: the record, but where its user has entered something else. A form is drawn by it, and
 * a request made by it, from the record as the server holds it just then: another phone may have changed the rest.
 */
export const laidOver = <F extends string>(
  record: Record<F, string>,
  entered: Partial<Record<F, string>>,
): Record<F, string> => ({ ...record, ...entered });

export const FORM_CHANGED = 'FORM_CHANGED';
export const FORM_TOUCHED = 'FORM_TOUCHED';
export const FORM_CLEARED = 'FORM_CLEARED';

/** Sets some values of a form, leaving the others. Undefined takes back what was entered. */
export const changeForm = (form: string, values: Record<string, string | undefined>, since = Date.now()) =>
  ({ type: FORM_CHANGED, form, values, since }) as const;
/** Marks fields as visited; their messages show from then on. */
export const touchForm = (form: string, ...fields: string[]) => ({ type: FORM_TOUCHED, form, fields }) as const;
/** @param held only while it holds these values */
export const clearForm = (form: string, held?: FormValues) => ({ type: FORM_CLEARED, form, held }) as const;

const DRAFT = 'draft ';

/**
 * The name of a form whose values wait for the parent when the system ends the app or a link leads elsewhere.
 *
 * @param place all that tells it from others of its kind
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
