/*
 * Keeps a draft date while the sheet is open and shows it as three lists, for month, day and year
 * or for hour, minute and half of the day. Each list reports a number, from which a whole new Date
 * is made and put back as the draft, so all the lists are drawn from the same date. The caller
 * hears of it only on confirming.
 */
import { Picker } from '@react-native-picker/picker';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { deviceLocale, strings } from '../config/strings';
import type { DateTimeModalProps } from './DateTimeModal.types';
import { dayChoices, monthChoices, withDatePart, withinRange, yearChoices } from './dateChoices';
import { PickerSheet } from './PickerSheet';
import { TOUCH_SIZE } from './Touchable';

/** Picks a day or a time of day (12-hour clock) from lists, in place of the wheels of an iPhone. */
export function DateTimeModal({ isVisible, mode = 'date', date, onConfirm, onCancel, ...props }: DateTimeModalProps) {
  const [chosen, setChosen] = useState(new Date());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller's date counts when the picker opens
  useEffect(() => {
    // Each opening starts from the caller's date again, so a draft that was cancelled is
    // forgotten.
    if (isVisible) setChosen(withinRange(date ?? new Date(), props));
  }, [isVisible]);
  // The draft passes through `withinRange` once more on confirming, because the time lists do not
  // apply the limits themselves.
  return (
    <PickerSheet
      visible={isVisible}
      title={props.header}
      showsTitle
      cancelText={props.cancelText}
      confirmText={props.confirmText}
      onCancel={onCancel}
      onConfirm={() => onConfirm(withinRange(chosen, props))}
    >
      <View style={styles.lists}>
        {mode === 'date' ? (
          <DayLists chosen={chosen} onChoose={setChosen} {...props} />
        ) : (
          <TimeLists chosen={chosen} onChoose={setChosen} />
        )}
      </View>
    </PickerSheet>
  );
}

interface ListsProps {
  chosen: Date;
  onChoose: (date: Date) => void;
}

function DayLists({
  chosen,
  onChoose,
  ...range
}: ListsProps & Pick<DateTimeModalProps, 'minimumDate' | 'maximumDate'>) {
  // Months count from 0, as in Date. The year 2024 is only a carrier: just the name of the month
  // is printed.
  const monthName = new Intl.DateTimeFormat(deviceLocale(), { month: 'long' });
  // The choices of each list depend on the range and on the date chosen so far, so a new year can
  // change which months and days are offered. That is why every change is fitted into the range at
  // once.
  const choose = (part: Parameters<typeof withDatePart>[1]) => onChoose(withinRange(withDatePart(chosen, part), range));
  return (
    <>
      <List
        name={strings('month')}
        value={chosen.getMonth()}
        choices={monthChoices(range, chosen).map((month) => ({
          value: month,
          label: monthName.format(new Date(2024, month)),
        }))}
        onChoose={(month) => choose({ month })}
        style={styles.wide}
      />
      <List
        name={strings('day_text')}
        value={chosen.getDate()}
        choices={dayChoices(range, chosen).map((day) => ({ value: day, label: String(day) }))}
        onChoose={(day) => choose({ day })}
      />
      <List
        name={strings('year')}
        value={chosen.getFullYear()}
        choices={yearChoices(range, chosen).map((year) => ({ value: year, label: String(year) }))}
        onChoose={(year) => choose({ year })}
      />
    </>
  );
}

function TimeLists({ chosen, onChoose }: ListsProps) {
  const hours = chosen.getHours();
  const afternoon = hours >= 12;
  // Works on a copy: React would skip the redraw if it were handed the same Date object, even with
  // another hour in it. The day is kept, and seconds and milliseconds become 0.
  const choose = (hour: number, minute = chosen.getMinutes()) => {
    const changed = new Date(chosen);
    changed.setHours(hour, minute, 0, 0);
    onChoose(changed);
  };
  // Hour 0 is shown as 12 AM and hour 15 as 3 PM. On the way back, 12 picked in the afternoon
  // gives 12 % 12 + 12 = 12, and in the morning 0. Turning 15 to AM gives 3.
  return (
    <>
      <List
        name={strings('hour')}
        value={hours % 12 || 12}
        choices={numbers(1, 12)}
        onChoose={(hour) => choose((hour % 12) + (afternoon ? 12 : 0))}
      />
      <List
        name={strings('minute')}
        value={chosen.getMinutes()}
        choices={numbers(0, 59, 2)}
        onChoose={(minute) => choose(hours, minute)}
      />
      <List
        name={strings('morning_or_afternoon')}
        value={afternoon ? 12 : 0}
        choices={[
          { value: 0, label: 'AM' },
          { value: 12, label: 'PM' },
        ]}
        onChoose={(half) => choose((hours % 12) + half)}
      />
    </>
  );
}

interface Choice {
  value: number;
  label: string;
}

/**
 * Both ends are included: `numbers(0, 59, 2)` gives 60 choices, from "00" to "59".
 */
const numbers = (first: number, last: number, digits = 1): Choice[] =>
  Array.from({ length: last - first + 1 }, (_, at) => ({
    value: first + at,
    label: String(first + at).padStart(digits, '0'),
  }));

interface ListProps {
  name: string;
  value: number;
  choices: Choice[];
  onChoose: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A select element in the browser holds its value as text, so the choice is turned back into a
 * number.
 */
const List = ({ name, value, choices, onChoose, style }: ListProps) => (
  <Picker
    accessibilityLabel={name}
    selectedValue={value}
    onValueChange={(chosen) => onChoose(Number(chosen))}
    style={[styles.list, style]}
  >
    {choices.map((choice) => (
      <Picker.Item key={choice.value} {...choice} />
    ))}
  </Picker>
);

/**
 * `minWidth: 0` lets the lists shrink below the width of their content. The month takes 1.6 of 3.6
 * shares, as its names are the longest texts.
 */
const styles = StyleSheet.create({
  lists: { flexDirection: 'row', gap: 10, padding: 20 },
  list: {
    flex: 1,
    minWidth: 0,
    height: TOUCH_SIZE + 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    borderRadius: 8,
    backgroundColor: 'white',
    color: COLORS.inputTextColor,
    fontSize: 16,
    fontFamily: FONTS.SFUITextRegular,
  },
  wide: { flex: 1.6 },
});
