import { useState } from 'react';
import { strings } from '../../../config/strings';
import { MaterialDesignTextInput } from '../../../widgets';
import { endEditing, typedAddress } from '../emailAddress';

interface EmailFieldProps {
  value: string;
  onChange: (address: string) => void;
  error?: string;
  /** False where the address has been settled before. */
  editable?: boolean;
}

/** An e-mail address; common slips are put right when the field is left. */
export function EmailField({ value, onChange, error, editable = true }: EmailFieldProps) {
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
        const corrected = endEditing(value);
        if (corrected !== value) onChange(corrected);
      }}
      input={{ value, onChange: (text) => onChange(typedAddress(text)) }}
      meta={{ touched: true, error }}
    />
  );
}
