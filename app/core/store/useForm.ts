import { useCallback, useEffect, useRef } from 'react';
import { onLedAway } from '../layers';
import { changeForm, clearForm, type FormValues, isDraft, touchForm } from './form';
import { useAppDispatch, useAppSelector } from './hooks';

const NOTHING: FormValues = {};

/**
 * A screen's named form. It is emptied when the screen closes; a draft is not when a link has closed it.
 *
 * @param record what the fields hold where nothing is entered: the record as it is now. It may change meanwhile
 */
export function useForm<F extends string>(name: string, record: Partial<Record<F, string>> = {}) {
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.form[name]);
  /** When the user has begun to enter something, in this opening. */
  const begun = useRef<number>(undefined);
  const life = useRef({ isOpen: false, isDone: false, isSending: false });
  useEffect(() => {
    const own = { isOpen: true, isDone: false, isSending: false };
    life.current = own;
    let waits = false;
    const stopListening = onLedAway(() => {
      waits = isDraft(name);
    });
    return () => {
      stopListening();
      own.isOpen = false;
      if (!(waits || own.isSending) || own.isDone) dispatch(clearForm(name));
    };
  }, [dispatch, name]);
  /** What was entered has been sent: nothing of it waits any longer. What was entered since in another opening does. */
  const done = () => {
    life.current.isDone = true;
    if (!life.current.isOpen) dispatch(clearForm(name, form?.values));
  };

  /** What was entered waits for the answer, also when the user closes the screen before. */
  const whileSent = async <T>(request: Promise<T>): Promise<T> => {
    const own = life.current;
    own.isSending = true;
    const answer = await request;
    own.isSending = false;
    return answer;
  };

  const clear = useCallback(() => dispatch(clearForm(name)), [dispatch, name]);
  const touch = useCallback((...fields: F[]) => dispatch(touchForm(name, ...fields)), [dispatch, name]);
  const change = useCallback(
    (values: Partial<Record<F, string>>, since?: number) => {
      begun.current ??= Date.now();
      dispatch(changeForm(name, values, since ?? begun.current));
    },
    [dispatch, name],
  );
  const entered = (form?.values ?? NOTHING) as Partial<Record<F, string>>;
  const inRecord = (Object.keys(entered) as F[]).filter((field) => entered[field] === record[field]).join(' ');
  useEffect(() => {
    // typed back, or saved meanwhile: there the form follows the record again
    if (inRecord)
      dispatch(changeForm(name, Object.fromEntries(inRecord.split(' ').map((field) => [field, undefined]))));
  }, [dispatch, name, inRecord]);
  const value = (field: F): string => entered[field] ?? record[field] ?? '';
  /** What a field widget is bound by. Its error shows once the field has been touched. */
  const bind = (field: F, error?: string) => ({
    input: { value: value(field), onChange: (text: string) => change({ [field]: text } as Partial<Record<F, string>>) },
    meta: { touched: form?.touched[field] ?? false, error },
  });
  return {
    value,
    /** What the user has made of the record: all that a request may change of it. */
    entered,
    /** Since when it has waited, if it was left behind by an earlier opening. */
    waitingSince: form?.since === begun.current ? undefined : form?.since,
    bind,
    touch,
    change,
    clear,
    whileSent,
    done,
  };
}
