import type { AnyAppAction } from './types';

export type FormValues = Record<string, string>;

/** The named forms being edited. Only drafts are saved: a typed password ends with the run. */
export interface FormState {
  [form: string]: { values: FormValues; touched: Record<string, boolean> } | undefined;
}

export const FORM_CHANGED = 'FORM_CHANGED';
export const FORM_TOUCHED = 'FORM_TOUCHED';
export const FORM_CLEARED = 'FORM_CLEARED';

/** Sets some values of a form, leaving the others. */
export const changeForm = (form: string, values: FormValues) => ({ type: FORM_CHANGED, form, values }) as const;
/** Marks fields as visited; their messages show from then on. */
export const touchForm = (form: string, ...fields: string[]) => ({ type: FORM_TOUCHED, form, fields }) as const;
export const clearForm = (form: string) => ({ type: FORM_CLEARED, form }) as const;

const DRAFT = 'draft ';

/**
 * The name of a form whose values wait for the parent when the system ends the app or a link leads elsewhere.
 *
 * @param place all that tells it from others of its kind
 */
export const draftOf = (...place: (string | number | undefined)[]) => DRAFT + place.join(' ');
export const isDraft = (form: string) => form.startsWith(DRAFT);

const empty = { values: {}, touched: {} };

export function form(state: FormState = {}, action: AnyAppAction): FormState {
  switch (action.type) {
    case FORM_CHANGED: {
      const current = state[action.form] ?? empty;
      return { ...state, [action.form]: { ...current, values: { ...current.values, ...action.values } } };
    }
    case FORM_TOUCHED: {
      const current = state[action.form] ?? empty;
      const touched = Object.fromEntries((action.fields as string[]).map((field) => [field, true]));
      return { ...state, [action.form]: { ...current, touched: { ...current.touched, ...touched } } };
    }
    case FORM_CLEARED: {
      if (!(action.form in state)) return state;
      const { [action.form]: _, ...rest } = state;
      return rest;
    }
    default:
      return state;
  }
}
