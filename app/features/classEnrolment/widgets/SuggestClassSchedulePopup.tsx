import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { useAppDispatch } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText } from '../../../widgets';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { PageScroll } from '../../../widgets/layout';
import { IconButton } from '../../../widgets/Touchable';
import { fullName } from '../../classCatalogue/cardRules';
import type { OpenedClass } from '../../classCatalogue/records';
import { TeacherPortrait } from '../../classCatalogue/widgets/TeacherPortrait';
import { CLASS_DAYS, type ClassDay, suggestSchedule, TIMES, type TimeOfDay } from '../scheduleSuggestion';
import { DatePreferences } from './DatePreferences';

interface SuggestClassSchedulePopupProps {
  visible: boolean;
  selectedClass: OpenedClass;
  onClose: () => void;
  /** The suggestion has arrived. */
  showFeedBackSuccessfulPopup: () => void;
}

/** Asks on which days and at which times a class would suit. */
export const SuggestClassSchedulePopup = ({ visible, ...form }: SuggestClassSchedulePopupProps) => (
  <BottomSheet
    visible={visible}
    label={strings('suggest_class_schedule')}
    dim={0.6}
    firm
    onClose={form.onClose}
    header={
      <View style={styles.top}>
        <DefaultText role="heading" aria-level={1} title={strings('suggest_class_schedule')} style={styles.title} />
        <IconButton name="close" size={24} label={strings('close')} onPress={form.onClose} />
      </View>
    }
  >
    <PreferencesForm {...form} />
  </BottomSheet>
);

/** The list without the value, or with it. */
const toggled = <T,>(chosen: readonly T[], value: T): T[] =>
  chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value];

type PreferencesFormProps = Omit<SuggestClassSchedulePopupProps, 'visible'>;

function PreferencesForm({ selectedClass, onClose, showFeedBackSuccessfulPopup }: PreferencesFormProps) {
  const dispatch = useAppDispatch();
  const [days, setDays] = useState<ClassDay[]>([]);
  const [times, setTimes] = useState<TimeOfDay[]>([]);
  const [isLoading, setLoading] = useState(false);

  const submit = async () => {
    setLoading(true);
    const outcome = await dispatch(suggestSchedule(selectedClass.id, days, times));
    setLoading(false);
    if (outcome !== 'SUCCESS') return showAlert(strings('something_went_wrong'));
    onClose();
    showFeedBackSuccessfulPopup();
  };
  /** What is chosen while it is sent would not go along. */
  const whileOpen = (choose: () => void) => () => {
    if (!isLoading) choose();
  };
  const tiles = CLASS_DAYS.map(({ day, name }) => (
    <DatePreferences
      key={day}
      title={strings(day)}
      label={strings(name).trim()}
      preference={days.includes(day)}
      handleClick={whileOpen(() => setDays(toggled(days, day)))}
    />
  ));
  const allTitle = `${strings(days.length > 0 ? 'clear_all' : 'select_all')}\n${strings('all')}`;

  return (
    <PageScroll tabIndex={0} contentContainerStyle={styles.form}>
      <Subject selectedClass={selectedClass} />
      <Question title={strings('select_your_preferences')}>
        <View style={styles.row}>{tiles.slice(0, 4)}</View>
        <View style={styles.row}>
          {tiles.slice(4)}
          <DatePreferences
            title={allTitle}
            preference={days.length > 0}
            handleClick={whileOpen(() => setDays(days.length > 0 ? [] : CLASS_DAYS.map(({ day }) => day)))}
          />
        </View>
      </Question>
      {days.length === 0 && <Notice text={strings('you_have_not_selected_any_days')} />}
      <Question title={strings('select_your_time_preferences')}>
        <View style={styles.row}>
          {TIMES.map((time) => (
            <DatePreferences
              key={time}
              title={strings(time).toUpperCase()}
              label={strings(time)}
              preference={times.includes(time)}
              handleClick={whileOpen(() => setTimes(toggled(times, time)))}
            />
          ))}
        </View>
      </Question>
      {times.length === 0 && <Notice text={strings('you_have_not_selected_any_time_slot')} />}
      <Button
        label={strings('submit')}
        onPress={submit}
        disabled={days.length === 0 || times.length === 0 || isLoading}
        isBraintreeProcessing={isLoading}
      />
    </PageScroll>
  );
}

/** Which class the wishes are for, and who teaches it. */
const Subject = ({ selectedClass: { title, teacher } }: Pick<PreferencesFormProps, 'selectedClass'>) => (
  <View style={styles.subject}>
    {teacher && (
      <>
        <TeacherPortrait teacher={teacher} size={70} />
        <DefaultText title={fullName(teacher)} style={styles.name} />
      </>
    )}
    <DefaultText title={plainText(title)} style={styles.class} />
  </View>
);

const Question = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.question}>
    <DefaultText title={title} style={styles.heading} />
    {children}
  </View>
);

const Notice = ({ text }: { text: string }) => <DefaultText title={text} style={styles.notice} />;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: 50, paddingRight: 6, paddingTop: 8 },
  title: {
    flex: 1,
    color: COLORS.primary,
    fontSize: FONTSIZE.headerTitle,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  form: { paddingHorizontal: 16, paddingBottom: 30, gap: 14 },
  subject: { alignItems: 'center', gap: 4 },
  name: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  class: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  question: { gap: 10 },
  heading: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  row: { flexDirection: 'row', gap: 10 },
  notice: { color: COLORS.red_text, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
});
