import { useRef, useState } from 'react';
import { strings } from '../../config/strings';
import { endEditing, formateEmail, isValidAddress } from '../../core/helpers/emailAddress';

/**
 * The e-mail address of a sign-in or sign-up form.
 *
 * @param given settled on the step before; it then stays as it is
 * @param onTyped for each change
 */
export function useEmail(given?: string, onTyped?: () => void) {
  const [email, setEmail] = useState(given ?? '');
  const [error, setError] = useState<string>();
  /** The address that was last corrected. If the user types it again, it is meant that way. */
  const replaced = useRef<string>(undefined);
  const meant = useRef<string>(undefined);

  const change = (address: string) => {
    if (address === replaced.current) meant.current = address;
    setEmail(address);
    setError(undefined);
    onTyped?.();
  };

  const settle = (): string => {
    const right = given || email === meant.current ? email : endEditing(email);
    if (right !== email) {
      replaced.current = email;
      change(right);
    }
    return right;
  };

  /** The address as it is sent; undefined when something is wrong with it, which then shows. */
  const check = (): string | undefined => {
    const address = settle(); // a tap on a button does not always end the editing first
    if (address !== '' && isValidAddress(formateEmail(address))) return address;
    setError(strings(address === '' ? 'email_is_required' : 'invalid_email'));
    return undefined;
  };

  return { email, change, check, field: { value: email, onChange: change, onEnd: settle, error, editable: !given } };
}
