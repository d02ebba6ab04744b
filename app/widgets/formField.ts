import { useState } from 'react';

/** What a form passes to each of its fields. */
export interface FieldBinding {
  input: { value: string; onChange: (value: string) => void };
  meta: { touched?: boolean; error?: string };
}

export const shownError = ({ touched, error }: FieldBinding['meta']) => (touched ? error : undefined);

/**
 * The text of a field. It follows the form, except while the user is typing: then the field keeps its own text, so that
 * typing never waits for the store.
 */
export function useTypedText({ value, onChange }: FieldBinding['input']) {
  const [typed, setTyped] = useState<string>();
  const focused = typed !== undefined;
  return {
    focused,
    text: typed ?? value,
    onFocus: () => setTyped(value),
    onBlur: () => setTyped(undefined),
    onChangeText: (text: string) => {
      if (focused) setTyped(text); // browsers also fill in fields that do not have the focus
      onChange(text);
    },
  };
}
