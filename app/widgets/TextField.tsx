import { type ComponentProps, useState } from 'react';
import { MaterialDesignTextInput } from './MaterialDesignTextInput';

interface TextFieldProps
  extends Omit<ComponentProps<typeof MaterialDesignTextInput>, 'setFoucs' | 'setOnBlur' | 'isInFocus'> {
  /** The field is left. */
  onEnd?: () => void;
}

/**
 * A field of the account forms that knows by itself whether it has the focus: then it shows the whole text and no icon.
 */
export function TextField({ onEnd, ...props }: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  return (
    <MaterialDesignTextInput
      {...props}
      showLimitedText
      isInFocus={focused}
      pwdFocus={focused}
      fnFocus={focused}
      lnFocus={focused}
      parentEmailFocus={focused}
      setFoucs={() => setFocused(true)}
      setOnBlur={() => {
        setFocused(false);
        onEnd?.();
      }}
    />
  );
}
