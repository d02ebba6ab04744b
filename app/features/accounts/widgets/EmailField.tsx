import { useState } from 'react';
import { strings } from '../../../config/strings';
import { typedAddress } from '../../../core/helpers/emailAddress';
import { MaterialDesignTextInput } from '../../../widgets/MaterialDesignTextInput';

interface EmailFieldProps {
  value: string;
  onChange?: (address: string) => void;
  /** The field is left. */
  onEnd?: () => void;
  error?: string;
  /** False where the address has been settled before. */
  editable?: boolean;
}

export function EmailField({ value, onChange, onEnd, error, editable = true }: EmailFieldProps) {
  const [focused, setFocused] = useState(false);
  return (
    <MaterialDesignTextInput
      placeholder={strings('email')}
      fieldName="parent_email"
      keyboardType="email-address"
      autoComplete="email"
      editable={editable}
      showLimitedText
      isInFocus={focused}
      parentEmailFocus={focused}
      setFoucs={() => setFocused(true)}
      setOnBlur={() => {
        setFocused(false);
        onEnd?.();
      }}
      input={{ value, onChange: (text) => onChange?.(typedAddress(text)) }}
      meta={{ touched: true, error }}
    />
  );
}
