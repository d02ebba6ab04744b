/*
 * Wraps the platform's picker as a labelled wheel; the caller holds the value. Option values serve
 * as keys, so they must be unique.
 */
import { Picker } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';
import { useWindowSize } from '../platform/device';
import { useClearEnd } from './layout';
import type { OptionWheelProps } from './OptionWheel.types';

export function OptionWheel({ label, options, value, onChange }: OptionWheelProps) {
  // The wheel takes a third of the window: 300 of 900.
  const { height } = useWindowSize();
  return (
    <View style={useClearEnd(styles.place)}>
      <Picker accessibilityLabel={label} selectedValue={value} onValueChange={onChange} style={{ height: height / 3 }}>
        {options.map((option) => (
          <Picker.Item key={option.value} {...option} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingBottom: 24 } });
