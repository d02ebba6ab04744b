import { useCallback } from 'react';
import { changeForm, clearForm, draftOf } from './form';
import { useAppDispatch, useAppSelector } from './hooks';

/** A text that is being written. It is kept until it is sent or emptied, also when the app is closed. */
export function useDraft(...place: (string | number | undefined)[]) {
  const dispatch = useAppDispatch();
  const name = draftOf(...place);
  const text = useAppSelector((state) => state.form[name]?.values.text ?? '');
  const setText = useCallback(
    (written: string) => dispatch(written === '' ? clearForm(name) : changeForm(name, { text: written })),
    [dispatch, name],
  );
  return [text, setText] as const;
}
