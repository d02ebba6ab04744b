import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE, TODAY_DATE_FORMAT } from '../config/constants';
import { strings } from '../config/strings';
import { formatDate, today } from '../core/helpers/dates';
import { useAppSelector } from '../core/store/hooks';
import { AlertText } from './AlertText';
import { capitalize } from './capitalize';

/** Says that a form still holds what was entered on another day: it is easily taken for today's. */
export function WaitingNote({ since }: { since: number | undefined }) {
  const language = useAppSelector((state) => state.language.language);
  if (since === undefined || formatDate(since, TODAY_DATE_FORMAT) === today()) return null;
  const day = capitalize(formatDate(since, 'MMMM D', language));
  return <AlertText title={strings('entered_earlier', { day })} style={styles.note} />;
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
