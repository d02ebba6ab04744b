import { ImageBackground, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { selectedKid } from '../../children/selectors';
import { monthsOn } from '../feedDays';

const PICTURES = {
  en: require('../../../../src/assets/images/v4/birthdayCard-en.png'),
  es: require('../../../../src/assets/images/v4/bday-es.png'),
};

/** Celebrates a monthly anniversary. */
export function BirthdayCard({ day }: { day: number }) {
  const kid = useAppSelector(selectedKid);
  const language = useAppSelector((state) => state.language.language);
  if (!kid) return null;
  const months = monthsOn(day, kid);
  const unit = strings(language === 'es' && months !== 1 ? 'cap_months' : 'cap_month');
  return (
    <ImageBackground source={PICTURES[language]} resizeMode="stretch" style={styles.card} imageStyle={styles.picture}>
      {language === 'es' && <DefaultText title={strings('birthday_spanish')} style={styles.label} />}
      <DefaultText title={`${months} ${unit}`} style={[styles.months, styles[language]]} />
    </ImageBackground>
  );
}

const HEIGHT = isTablet ? 400 : 280;
const SIZE = isTablet ? FONTSIZE.fontSize49 : FONTSIZE.fontSize38;

const styles = StyleSheet.create({
  card: { height: HEIGHT },
  picture: { width: '100%', height: '100%', borderRadius: 10 },
  label: { padding: 12, color: 'white', fontSize: FONTSIZE.bodyText },
  months: {
    position: 'absolute',
    left: 0,
    right: 0,
    textAlign: 'center',
    fontFamily: FONTS.FredokaOneRegular,
    fontSize: SIZE,
    lineHeight: SIZE * 1.25,
    color: COLORS.birthday_label,
  },
  // Each picture leaves room for the label at its own place.
  en: { top: (isTablet ? 185 : 129) - SIZE * 0.625 },
  es: { top: isTablet ? 250 : 176 },
});
