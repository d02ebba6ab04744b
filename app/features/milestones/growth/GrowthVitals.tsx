import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { today } from '../../../core/helpers/dates';
import { draftOf } from '../../../core/store/form';
import { useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText, InputValidator, Line } from '../../../widgets';
import { FieldError } from '../../../widgets/FieldError';
import { FormScroll } from '../../../widgets/FormScroll';
import type { FieldBinding } from '../../../widgets/formField';
import { WaitingNote } from '../../../widgets/WaitingNote';
import type { VitalRecord } from '../vitals';
import { BadgeCard } from '../widgets/BadgeCard';
import { DateBoxes } from '../widgets/DateBoxes';
import {
  type EntryField,
  type EntryValues,
  holdsAll,
  initialValues,
  isEmptyEntry,
  validate,
  vitalOf,
} from './entryForm';
import type { GrowthUnits, MeasureLook } from './measures';

interface GrowthVitalsProps {
  kidId: number;
  /** The entry being changed; without one a new entry is made. */
  selectedVitals?: VitalRecord;
  units: GrowthUnits;
  /** The child's date of birth. */
  earliest: string;
  /** Gives the form its icon and colour. */
  measure: MeasureLook;
  /** Tells whether the entry is safe; otherwise it has been refused. */
  addVitals: (entry: VitalRecord) => Promise<boolean>;
  deleteVitals: (entry: VitalRecord) => void;
  _onClose: () => void;
}

type Row = [label: TextKey, fields: [EntryField, unit: string][]];

const rowsOf = ({ weightSetting, lengthSetting }: GrowthUnits): Row[] => [
  [
    'weight',
    weightSetting
      ? [['weight', 'kg']]
      : [
          ['lbs', 'lbs'],
          ['ozValue', 'oz'],
        ],
  ],
  ['height', [lengthSetting ? ['heightCM', 'cm'] : ['heightIN', 'in']]],
  ['head', [lengthSetting ? ['headCM', 'cm'] : ['headIN', 'in']]],
];

/** Today; the day of a birth that was entered where it is tomorrow already. */
const firstDay = (earliest = '') => (earliest > today() ? earliest : today());

type EntryForm = ReturnType<typeof useForm<EntryField | 'date'>>;

/** The form for a day's measures. */
export function GrowthVitals({ kidId, selectedVitals, units, earliest, measure, ...on }: GrowthVitalsProps) {
  const initial = initialValues(selectedVitals, units);
  const { weightSetting, lengthSetting } = units; // measures in others would count unseen
  const name = draftOf('growthVitalForm', kidId, selectedVitals?.date, `${weightSetting} ${lengthSetting}`);
  const form = useForm<EntryField | 'date'>(name, initial);
  const date = form.entered.date ?? selectedVitals?.date ?? firstDay(earliest);
  const [isSaving, setSaving] = useState(false);
  const fields = Object.keys(initial) as EntryField[];
  const values = Object.fromEntries(fields.map((field) => [field, form.value(field)])) as EntryValues;
  const errors = validate(values);
  useArrived(form, kidId, units);

  /** Under the whole row: half of it is too narrow to be read. */
  const shownErrors = (inputs: Row[1]) =>
    [...new Set(inputs.map(([field]) => form.bind(field).meta.touched && errors[field]))].filter(Boolean).join('\n');

  /** What was entered keeps its day, also if the form is found again tomorrow. */
  const bind = (field: EntryField) => {
    const { input, meta } = form.bind(field);
    return { input: { ...input, onChange: (text: string) => form.change({ [field]: text, date }) }, meta };
  };

  const save = async () => {
    form.touch(...fields);
    if (Object.keys(errors).length > 0) return;
    const entry = vitalOf(date, values, units, selectedVitals);
    if (isEmptyEntry(entry)) return showAlert(strings('requiredField'));
    setSaving(true);
    if (await on.addVitals(entry)) form.done();
    setSaving(false);
  };

  return (
    <BadgeCard
      title={strings(selectedVitals ? 'edit_growth_vitals' : 'add_growth_vitals')}
      badge={measure}
      _onClose={on._onClose}
    >
      <FormScroll>
        <WaitingNote since={form.waitingSince} />
        <DateBoxes
          date={date}
          earliest={earliest}
          onDateChange={(day) => !isSaving && form.change({ date: day })}
          label={strings('date')}
        />
        <Line customStyle={styles.line} />
        {rowsOf(units).map(([label, inputs]) => (
          <View key={label} style={styles.measure}>
            <View style={styles.row}>
              <DefaultText title={strings(label)} fontScaling={false} style={styles.label} />
              {inputs.map(([field, unit]) => (
                <View key={field} style={styles.field}>
                  <TextBox
                    {...bind(field)}
                    label={`${strings(label)} (${unit})`}
                    editable={!isSaving} // it would not be saved with the rest, and go with the form
                    style={styles.input}
                  />
                  <DefaultText title={unit} aria-hidden style={styles.unit} />
                </View>
              ))}
            </View>
            <FieldError error={shownErrors(inputs)} background="white" />
          </View>
        ))}
      </FormScroll>
      <View style={styles.buttons}>
        {selectedVitals && (
          <Button
            label={strings('delete')}
            disabled={isSaving}
            onPress={() => on.deleteVitals(selectedVitals)}
            style={[styles.button, styles.delete]}
            textStyle={styles.deleteText}
          />
        )}
        <Button
          label={strings('84')}
          disabled={isSaving}
          isBraintreeProcessing={isSaving}
          onPress={save}
          style={styles.button}
        />
      </View>
    </BadgeCard>
  );
}

/**
 * If the app was closed while it was saving, the form is there again although the entry has arrived. Then it is
 * emptied.
 */
function useArrived({ waitingSince, entered, clear }: EntryForm, kidId: number, units: GrowthUnits) {
  const stored = useAppSelector(({ vitals }) => vitals._wl_vitals[kidId]?.find(({ date }) => date === entered.date));
  const hasArrived = waitingSince !== undefined && holdsAll(stored, entered, units);
  useEffect(() => {
    if (hasArrived) clear();
  }, [hasArrived, clear]);
}

interface TextBoxProps extends FieldBinding {
  /** What assistive technology calls the field. */
  label: string;
  editable: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A field for a measure. Some keypads have a comma in place of the point, which means the same, and a blank beside it. */
const TextBox = ({ input, ...rest }: TextBoxProps) => (
  <InputValidator
    {...rest}
    input={{ value: input.value, onChange: (text) => input.onChange(text.replace(',', '.').replace(/\s/g, '')) }}
    isSmallText
    keyboardType="decimal-pad"
  />
);

const styles = StyleSheet.create({
  line: { marginVertical: 14 },
  measure: { gap: 2, marginBottom: 10 },
  row: { flexDirection: 'row', gap: 8 },
  label: { width: 74, paddingTop: 12, fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
  field: { flex: 1, flexDirection: 'row', gap: 6 },
  input: { flex: 1, minWidth: 0 },
  unit: { paddingTop: 14, fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { flex: 1 },
  delete: { backgroundColor: 'white', borderWidth: 1, borderColor: COLORS.red_text, boxShadow: 'none' },
  deleteText: { color: COLORS.red_text },
});
