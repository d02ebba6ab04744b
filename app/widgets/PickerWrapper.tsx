import { Picker } from '@react-native-picker/picker';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { type Language, strings } from '../config/strings';
import { isIOS } from '../platform/device';
import { OptionWheel } from './OptionWheel';
import { PickerSheet } from './PickerSheet';
import { TOUCH_SIZE, Touchable } from './Touchable';

export interface PickerOption {
  value: number | string;
  language?: Record<Language, string>;
  text?: string;
}

export interface PickerWrapperProps<O extends PickerOption> {
  options: readonly O[];
  selectedOption?: O['value'];
  onDone: (value: O['value']) => void;
  onCancel?: () => void;
  language?: Language;
  /** What assistive technology calls the field. */
  label: string;
  disabled?: boolean;
  /** What the closed field shows; Android's own picker shows the choice itself. */
  children?: ReactNode;
  noBoarders?: boolean;
  bluebackground?: boolean;
  onboarding?: boolean;
}

/** A field for one value out of a few: a sheet with a wheel on iPhones, the system's own picker on Android. */
export function PickerWrapper<O extends PickerOption>(props: PickerWrapperProps<O>) {
  const { options, language, noBoarders, bluebackground, onboarding } = props;
  const labelled = options.map(({ value, language: labels, text }) => ({
    value,
    label: (language ? labels?.[language] : text) ?? '',
  }));
  const Field = isIOS ? SheetField : SystemField;
  return (
    <View
      style={[
        styles.box,
        noBoarders ? styles.borderless : styles.border,
        bluebackground && styles.blue,
        onboarding && styles.onboarding,
        props.disabled && styles.fixed,
      ]}
    >
      <Field {...props} options={labelled} />
    </View>
  );
}

type FieldProps = Omit<PickerWrapperProps<PickerOption>, 'options'> & {
  options: { value: number | string; label: string }[];
};

function SheetField({ options, selectedOption, onDone, onCancel, label, disabled, children }: FieldProps) {
  const [open, setOpen] = useState(false);
  const [turnedTo, setTurnedTo] = useState(selectedOption);
  useEffect(() => setTurnedTo(selectedOption), [selectedOption]);
  const chosen = options.find(({ value }) => value === selectedOption)?.label ?? '';
  return (
    <>
      <Touchable
        label={chosen === label ? label : `${label}, ${chosen}`} // the first option asks for one
        disabled={disabled}
        style={styles.field}
        onPress={() => {
          setTurnedTo(selectedOption);
          setOpen(true);
        }}
      >
        {children}
      </Touchable>
      <PickerSheet
        visible={open}
        title={label}
        turnedTo={turnedTo}
        cancelText={strings('cancel')}
        confirmText={strings('done')}
        dim={0}
        scrolls
        onCancel={() => {
          setOpen(false);
          onCancel?.();
        }}
        onConfirm={() => {
          setOpen(false);
          onDone(turnedTo ?? options[0]?.value ?? 0);
        }}
      >
        <OptionWheel label={label} options={options} value={turnedTo} onChange={setTurnedTo} />
      </PickerSheet>
    </>
  );
}

/** A choice counts at once, so that a tap on "Save" right after it saves what is shown. */
function SystemField({ options, selectedOption, onDone, label, disabled }: FieldProps) {
  return (
    <Picker
      accessibilityLabel={label}
      selectedValue={selectedOption}
      enabled={!disabled}
      style={styles.systemPicker}
      onValueChange={(_, at) => {
        const chosen = options[at];
        if (chosen && chosen.value !== selectedOption) onDone(chosen.value);
      }}
    >
      {options.map((option) => (
        <Picker.Item key={option.value} {...option} />
      ))}
    </Picker>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', minHeight: TOUCH_SIZE },
  border: { borderWidth: 1, borderColor: COLORS.InputColor, borderRadius: 5 },
  fixed: { opacity: 0.5 },
  borderless: { minHeight: 55 },
  blue: { backgroundColor: COLORS.light_blue_background },
  onboarding: { borderColor: COLORS.InputBorder, borderRadius: 0 },
  field: { paddingHorizontal: 10 },
  systemPicker: {
    minHeight: TOUCH_SIZE,
    paddingHorizontal: 6,
    borderWidth: 0,
    backgroundColor: 'transparent',
    color: COLORS.inputTextColor,
    // a browser draws it in a face and size of its own
    fontFamily: FONTS.SFUITextRegular,
    fontSize: 16,
  },
});
