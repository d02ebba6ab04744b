import { strings } from '../../config/strings';
import { useAppSelector } from '../../core/store/hooks';
import { useForm } from '../../core/store/useForm';
import { newPasswordError } from './passwordRules';

/** The account form's fields but for the address. They begin with the names of the account. */
export function useAccountForm() {
  const { first_name, last_name } = useAppSelector((state) => state.user.user);
  const form = useForm<'password' | 'firstname' | 'lastname'>('user', { firstname: first_name, lastname: last_name });
  const password = form.value('password');
  const names = { first_name: form.value('firstname').trim(), last_name: form.value('lastname').trim() };
  const { firstname, lastname } = form.entered;
  return {
    names,
    /** Those that have been entered; the others are the account's. */
    newNames: {
      ...(firstname === undefined ? {} : { first_name: names.first_name }),
      ...(lastname === undefined ? {} : { last_name: names.last_name }),
    },
    password,
    firstNameTyped: form.value('firstname') !== '',
    firstNameField: form.bind('firstname', names.first_name === '' ? strings('invalid_firstname') : undefined),
    lastNameField: form.bind('lastname'),
    passwordField: form.bind('password', newPasswordError(password) && strings('password_validation')),
    /** From then on the fields show what is wrong with them. */
    showErrors: () => form.touch('password', 'firstname', 'lastname'),
  };
}
