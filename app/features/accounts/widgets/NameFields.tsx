import { strings } from '../../../config/strings';
import { TextField } from '../../../widgets/TextField';
import type { useAccountForm } from '../useAccountForm';

type NameFieldsProps = Pick<ReturnType<typeof useAccountForm>, 'firstNameField' | 'lastNameField'>;

export const NameFields = ({ firstNameField, lastNameField }: NameFieldsProps) => (
  <>
    <TextField placeholder={strings('firstname')} fieldName="firstname" autoComplete="given-name" {...firstNameField} />
    <TextField placeholder={strings('lastname')} fieldName="lastname" autoComplete="family-name" {...lastNameField} />
  </>
);
