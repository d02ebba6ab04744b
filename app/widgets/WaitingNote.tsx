import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE, TODAY_DATE_FORMAT } from '../config/constants';
import { strings } from '../config/strings';
import { formatDate, spokenDay, today } from '../core/helpers/dates';
import { useAppSelector } from '../core/store/hooks';
import { AlertText } from './AlertText';

/**
 * Says that a form contains what was entered earlier, and on which day. Parents would take an old entry for one of
 * today.
 */
export function WaitingNote({ since }: { since: number | undefined }) {
  const language = useAppSelector((state) => state.language.language);
  if (since === undefined) return null;
  const isOfToday = formatDate(since, TODAY_DATE_FORMAT) === today();
  return (
    <AlertText
      title={isOfToday ? strings('not_sent_yet') : strings('entered_earlier', { day: spokenDay(since, language) })}
      style={styles.note}
    />
  );
}

const styles = StyleSheet.create({
  note: {
    marginBottom: 8,
    padding: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.primary_100,
    color: COLORS.titleText,
    fontSize: FONTSIZE.subTitleSize,
    fontFamily: FONTS.SFUITextMedium,
    textAlign: 'center',
  },
});
