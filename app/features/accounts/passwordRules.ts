import type { TextKey } from '../../config/strings';

const SHORTEST = 4;

/** Blanks at the ends do not count: they are never sent. */
export const isLongEnough = (password: string) => password.trim().length >= SHORTEST;

export type PasswordField = 'oldPassword' | 'newPassword' | 'confirmPassword';

const REQUIRED: Record<PasswordField, TextKey> = {
  oldPassword: 'old_passowrd_is_required',
  newPassword: 'new_passowrd_is_required',
  confirmPassword: 'confirm_passowrd_is_required',
};

/** The first error of a field of the password change. */
export function passwordChangeError(field: PasswordField, values: Record<PasswordField, string>): TextKey | undefined {
  const value = values[field];
  if (value === '') return REQUIRED[field];
  if (!isLongEnough(value)) return 'password_validation';
  return field === 'confirmPassword' && value !== values.newPassword ? 'password_mismatch' : undefined;
}

/** The error of a first password. */
export function newPasswordError(password: string): TextKey | undefined {
  if (password === '') return 'password_is_required';
  return isLongEnough(password) ? undefined : 'password_validation';
}
