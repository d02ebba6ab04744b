import { Picker } from '@react-native-picker/picker';
import { useWindowSize } from '../platform/device';
import type { OptionWheelProps } from './OptionWheel.types';

export function OptionWheel({ label, options, value, onChange }: OptionWheelProps) {
  const { height } = useWindowSize();
  return (
    <Picker accessibilityLabel={label} selectedValue={value} onValueChange={onChange} style={{ height: height / 3 }}>
      {options.map((option) => (
        <Picker.Item key={option.value} {...option} />
      ))}
    </Picker>
  );
}
