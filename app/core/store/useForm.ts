import { useCallback, useEffect, useRef } from 'react';
import { onLedAway } from '../layers';
import { changeForm, clearForm, type FormValues, isDraft, touchForm } from './form';
import { useAppDispatch, useAppSelector } from './hooks';

/**
 * A screen's named form. It is emptied when the screen closes; a draft is not when a link has closed it.
 *
 * @param initial what the fields hold until somebody types; it may change meanwhile
 */
export function useForm<F extends string>(name: string, initial: Partial<Record<F, string>> = {}) {
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.form[name]);
  const life = useRef({ isOpen: false, isDone: false });
  useEffect(() => {
    const own = { isOpen: true, isDone: false };
    life.current = own;
    let waits = false;
    const stopListening = onLedAway(() => {
      waits = isDraft(name);
    });
    return () => {
      stopListening();
      own.isOpen = false;
      if (!waits || own.isDone) dispatch(clearForm(name));
    };
  }, [dispatch, name]);
  /** What was entered has been sent: nothing of it waits any longer. */
  const done = () => {
    life.current.isDone = true;
    if (!life.current.isOpen) dispatch(clearForm(name));
  };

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
  return { value, typed, bind, touch, change, done };
}
