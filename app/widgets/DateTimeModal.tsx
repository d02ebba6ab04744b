import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { deviceLocale } from '../config/strings';
import { dayjs } from '../core/helpers/dates';
import { isIOS } from '../platform/device';
import type { DateTimeModalProps } from './DateTimeModal.types';
import { useAtRest } from './layers/useAtRest';
import { PickerSheet } from './PickerSheet';

/** A day begins in the picker at noon: phones and JavaScript may differ about the offset that its midnight had. */
function firstShown(mode: DateTimeModalProps['mode'], date = new Date()): Date {
  return mode === 'time' ? date : dayjs(date).hour(12).toDate();
}

/** The system's picker for a day or a time of day (12-hour clock). */
export function DateTimeModal(props: DateTimeModalProps) {
  if (isIOS) return <Wheels {...props} />;
  return props.isVisible ? <AndroidDialog {...props} /> : null;
}

function AndroidDialog({ mode = 'date', date, minimumDate, maximumDate, onConfirm, onCancel }: DateTimeModalProps) {
  const answer = useRef({ onConfirm, onCancel });
  answer.current = { onConfirm, onCancel };
  // once: each further call would turn the open dialog back to its first date
  useAtRest(true, () => {
    DateTimePickerAndroid.open({
      value: firstShown(mode, date),
      mode,
      is24Hour: false,
      minimumDate,
      maximumDate,
      onValueChange: (_, chosen) => answer.current.onConfirm(chosen),
      onDismiss: () => answer.current.onCancel(),
      onError: () => answer.current.onCancel(),
    });
  });
  useEffect(
    () => () => {
      DateTimePickerAndroid.dismiss(mode);
    },
    [mode],
  );
  return null;
}

function Wheels({ isVisible, mode = 'date', date, onConfirm, onCancel, ...props }: DateTimeModalProps) {
  const [chosen, setChosen] = useState(new Date());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's date counts when the picker opens
  useEffect(() => {
    if (isVisible) setChosen(firstShown(mode, date));
  }, [isVisible]);
  return (
    <PickerSheet
      visible={isVisible}
      title={props.header}
      showsTitle
      cancelText={props.cancelText}
      confirmText={props.confirmText}
      onCancel={onCancel}
      onConfirm={() => onConfirm(chosen)}
      turnedTo={chosen}
    >
      <DateTimePicker
        value={chosen}
        mode={mode}
        display="spinner"
        locale={mode === 'time' ? 'en-US' : deviceLocale()}
        minimumDate={props.minimumDate}
        maximumDate={props.maximumDate}
        onValueChange={(_, turned) => setChosen(turned)}
        style={styles.wheels}
      />
    </PickerSheet>
  );
}

// the system gives them a width of their own
const styles = StyleSheet.create({ wheels: { alignSelf: 'center' } });
