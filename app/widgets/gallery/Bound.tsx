/*
 * Keeps a field's text in state and passes it down in the shape of a form's binding, so that a
 * field can be typed in without a real form.
 */
import { type ReactElement, useState } from 'react';
import type { FieldBinding } from '../formField';

interface BoundProps {
  start?: string;
  error?: string;
  onStored?: (value: string) => void;
  children: (field: FieldBinding) => ReactElement;
}

/** Acts as the form of a field. */
export function Bound({ start = '', error, onStored, children }: BoundProps) {
  const [value, setValue] = useState(start);
  // Takes each change unchecked, and reports it to onStored even when the text is the same as
  // before.
  const onChange = (changed: string) => {
    setValue(changed);
    onStored?.(changed);
  };
  // Always touched, so that a given error shows from the start.
  return children({ input: { value, onChange }, meta: { touched: true, error } });
}
