import { useCallback, useEffect } from 'react';
import { changeForm, clearForm, type FormValues, touchForm } from './form';
import { useAppDispatch, useAppSelector } from './hooks';

/**
 * A screen's named form. It is emptied when the screen closes.
 *
 * @param initial what the fields hold until somebody types; it may change meanwhile
 */
export function useForm<F extends string>(name: string, initial: Partial<Record<F, string>> = {}) {
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.form[name]);
  useEffect(
    () => () => {
      dispatch(clearForm(name));
    },
    [dispatch, name],
  );

  const touch = useCallback((...fields: F[]) => dispatch(touchForm(name, ...fields)), [dispatch, name]);
  const change = useCallback((values: FormValues) => dispatch(changeForm(name, values)), [dispatch, name]);
  const value = (field: F): string => form?.values[field] ?? initial[field] ?? '';
  /** What the user has made of a field, be it an empty text. */
  const typed = (field: F): string | undefined => form?.values[field];
  /** What a field widget is bound by. Its error shows once the field has been touched. */
  const bind = (field: F, error?: string) => ({
    input: { value: value(field), onChange: (text: string) => change({ [field]: text }) },
    meta: { touched: form?.touched[field] ?? false, error },
  });
  return { value, typed, bind, touch, change };
}
