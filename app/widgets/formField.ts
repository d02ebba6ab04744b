import { useState } from 'react';

/** What a form hands to each of its fields. */
export interface FieldBinding {
  input: { value: string; onChange: (value: string) => void };
  meta: { touched?: boolean; error?: string };
}

export const shownError = ({ touched, error }: FieldBinding['meta']) => (touched ? error : undefined);

/**
 * A text field that follows its form except while it is typed in: then it keeps its own text, so that no keystroke
 * waits for the store.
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
      if (focused) setTyped(text); // a browser also fills in fields that nobody is in
      onChange(text);
    },
  };
}
