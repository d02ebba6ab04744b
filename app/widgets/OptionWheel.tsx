import { Picker } from '@react-native-picker/picker';
import { WINDOW_HEIGHT } from '../platform/device';
import type { OptionWheelProps } from './OptionWheel.types';

export const OptionWheel = ({ label, options, value, onChange }: OptionWheelProps) => (
  <Picker
    accessibilityLabel={label}
    selectedValue={value}
    onValueChange={onChange}
    style={{ height: WINDOW_HEIGHT / 3 }}
  >
    {options.map((option) => (
      <Picker.Item key={option.value} {...option} />
    ))}
  </Picker>
);
