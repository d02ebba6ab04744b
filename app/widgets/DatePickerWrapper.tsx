/*
 * Shows a date in a touchable box and opens DateTimeModal to change it. The value belongs to the
 * form: it comes in through `input.value`, and a confirmed date goes out through `input.onChange`.
 * Only whether the picker is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, DATE_OF_BIRTH_FORMAT, FONTS, TODAY_DATE_FORMAT } from '../config/constants';
import { type Language, strings } from '../config/strings';
import { dayjs, formatDate } from '../core/helpers/dates';
import { capitalize } from './capitalize';
import { DateTimeModal } from './DateTimeModal';
import { FieldError } from './FieldError';
import { type FieldBinding, shownError } from './formField';
import { Icon } from './icons/Icon';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

interface DatePickerWrapperProps extends FieldBinding {
  language?: string;
  fieldName?: string;
  babyBornPrematurely?: boolean;
  /** Only used with `isChild`: other fields can always be opened. */
  editable?: boolean;
  isChild?: boolean;
  /** No date earlier than 18 years ago. */
  restrictTime?: boolean;
  noBoarders?: boolean;
  /**
   * Together with `noBoarders` it only picks the background of the error line: white for a field
   * without a border outside onboarding, '#fbfcfe' otherwise.
   */
  onboarding?: boolean;
}

/** A date field. Its value is the day, as "2026-03-05"; it shows the day in words of its language. */
export function DatePickerWrapper({
  input,
  meta,
  language,
  fieldName,
  babyBornPrematurely = false,
  editable = false,
  isChild = false,
  restrictTime = false,
  noBoarders = false,
  onboarding = false,
}: DatePickerWrapperProps) {
  const [open, setOpen] = useState(false);
  // `editable` is false by default, so a field with `isChild` stays locked until the caller
  // unlocks it.
  const isFixed = isChild && !editable;
  // Whatever is not 'es', a missing language included, is written in English. This concerns the
  // date alone; the labels come from `strings` without it.
  const written: Language = language === 'es' ? 'es' : 'en';
  const label = strings(LABELS[fieldName ?? ''] ?? 'date_of_birth');
  // Stands in the place of the date while there is none. A premature birth takes precedence over
  // the field's name here, while the label above goes by the name alone.
  const prompt = babyBornPrematurely
    ? strings('original_due_date')
    : strings(fieldName === 'expectedDueDate' ? 'expectedDueDate' : 'date_of_birth');
  // Without a value nothing is formatted and the result stays falsy. That one test then selects
  // the prompt, its colour and the label of the touchable.
  const shown = input.value && capitalize(formatDate(input.value, DATE_OF_BIRTH_FORMAT, written)).replace('º', '');

  return (
    <View>
      <Touchable
        label={shown ? undefined : label} // both lines say the same
        onPress={() => setOpen(true)}
        disabled={isFixed}
        style={[styles.box, !noBoarders && styles.border, isFixed && styles.fixed]}
      >
        <View style={styles.texts}>
          <DefaultText title={label} style={styles.label} />
          <DefaultText
            title={shown || prompt}
            style={[styles.value, !shown && styles.prompt, noBoarders && styles.airy]}
          />
        </View>
        <Icon name="calendar-blank-outline" size={22} color={COLORS.inactiveIcon} />
      </Touchable>
      <FieldError error={shownError(meta)} background={noBoarders && !onboarding ? '#fff' : '#fbfcfe'} />
      <DateTimeModal
        isVisible={open}
        date={input.value ? dayjs(input.value).toDate() : undefined}
        minimumDate={restrictTime ? eighteenYearsAgo() : undefined}
        header={label}
        confirmText={strings('confirm')}
        cancelText={strings('302')}
        onCancel={() => setOpen(false)}
        onConfirm={(date) => {
          // `open` must return to false on either answer. If it stayed true, the next press would
          // change no state and the picker would not open again.
          setOpen(false);
          input.onChange(formatDate(date, TODAY_DATE_FORMAT));
        }}
      />
    </View>
  );
}

/**
 * Counted from the moment of drawing: on 10 May 2026 the earliest date is 10 May 2008.
 */
function eighteenYearsAgo(): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - 18); // 29 February becomes 1 March
  return date;
}

/**
 * Field names that are not listed here, or no name at all, fall back to 'date_of_birth'.
 */
const LABELS: Record<string, 'original_due_date' | 'expectedDueDate'> = {
  dueDate: 'original_due_date',
  expectedDueDate: 'expectedDueDate',
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, paddingHorizontal: 10 },
  border: { borderWidth: 1, borderColor: COLORS.InputColor, borderRadius: 5 },
  fixed: { opacity: 0.5 },
  texts: { flex: 1 },
  label: { fontSize: 12, color: '#606064', fontFamily: FONTS.SFUITextRegular },
  value: { fontSize: 15, color: COLORS.inputTextColor, fontFamily: FONTS.SFUITextRegular },
  prompt: { color: '#626364' },
  airy: { paddingVertical: 7 },
});
