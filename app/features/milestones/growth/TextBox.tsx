import type { StyleProp, ViewStyle } from 'react-native';
import { InputValidator } from '../../../widgets';
import type { FieldBinding } from '../../../widgets/formField';

interface TextBoxProps extends FieldBinding {
  /** What assistive technology calls the field. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A field for a measure. Some keypads have a comma in place of the point; it means the same. */
export const TextBox = ({ input, ...rest }: TextBoxProps) => (
  <InputValidator
    {...rest}
    input={{ value: input.value, onChange: (text) => input.onChange(text.replace(',', '.')) }}
    editable
    isSmallText
    keyboardType="decimal-pad"
  />
);
