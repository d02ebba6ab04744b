import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { strings, wordFor } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';
import { AMBER } from '../cardRules';
import { loyaltyStart } from '../loyaltyStart';
import { useLanguage } from '../useClassLook';

interface AttendancePromotionPopupProps {
  /** Live classes that the parent has attended. */
  count: number;
  /** So many earn the reward. */
  loyalty_total: number;
  onPress: () => void;
  feed?: boolean;
}

/** How far a parent is on the way to a free consultation. */
export function AttendancePromotionPopup({
  count,
  loyalty_total,
  onPress,
  feed = false,
}: AttendancePromotionPopupProps) {
  const startDate = useAppSelector(({ user }) => user.remoteConfigValues.premium_loyalty_program_start_date);
  const language = useLanguage();
  const height = isTablet ? (feed ? 180 : 200) : 100;
  const offer = strings('offer_valid') + loyaltyStart(startDate, language).day;
  const isUnderWay = count > 0 && count < loyalty_total;
  // the first and the last state are pictures with their texts drawn in
  const label = `${strings('free_30min')} ${strings('with_expert')} ${offer}`.replace(/\s+/g, ' ');
  return (
    <Touchable label={isUnderWay ? undefined : label} onPress={onPress}>
      {isUnderWay && <UnderWay count={count} loyalty_total={loyalty_total} height={height} />}
      {count === 0 && <Image source={START[language]} style={[styles.picture, { height }]} aria-hidden />}
      {count >= loyalty_total && <Image source={REWARD[language]} style={[styles.picture, { height }]} aria-hidden />}
      <DefaultText title={offer} style={[styles.offer, feed && styles.inFeed]} />
    </Touchable>
  );
}

const missing = (count: number, total: number) => `${total - count} ${strings('more').toLowerCase()}`;

type Progress = Pick<AttendancePromotionPopupProps, 'count' | 'loyalty_total'> & { height: number };

const UnderWay = ({ count, loyalty_total, height }: Progress) => (
  <ImageBackground source={GROUND} style={[styles.ground, { height }]} imageStyle={styles.groundPicture}>
    <View style={styles.progress}>
      <DefaultText title={strings('you_have_attended')} fontScaling={false} style={styles.white} />
      <View style={styles.line}>
        <View style={styles.bar}>
          <View style={[styles.filled, { width: `${(count / loyalty_total) * 100}%` }]} />
        </View>
        <DefaultText title={count} fontScaling={false} style={[styles.amber, styles.count]} />
        <DefaultText title={wordFor(count, 'live_classes')} fontScaling={false} style={styles.amber} />
      </View>
      <Text allowFontScaling={false} style={styles.white}>
        <Text style={styles.amber}>{missing(count, loyalty_total)}</Text>
        {strings('claim_text')}
      </Text>
    </View>
    <View>
      <DefaultText title={strings('free_30min')} fontScaling={false} style={styles.amber} />
      <DefaultText title={strings('with_expert').replace('\n ', '\n')} fontScaling={false} style={styles.white} />
    </View>
  </ImageBackground>
);

const START = {
  en: require('../../../../src/assets/images/v4/liveClassPromotion1.png'),
  es: require('../../../../src/assets/images/v4/liveClassPromotion1_es.png'),
};
const REWARD = {
  en: require('../../../../src/assets/images/v4/liveClassPromotion3.png'),
  es: require('../../../../src/assets/images/v4/liveClassPromotion3_es.png'),
};
const GROUND = require('../../../../src/assets/images/v4/liveClassPromotion2.png');

const text = { fontSize: isTablet ? 17 : 12, fontFamily: FONTS.SFUITextSemiBold };

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 6 },
  ground: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: isTablet ? 17 : 12,
  },
  groundPicture: { borderRadius: 6 },
  progress: { flexShrink: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bar: { width: 65, flexShrink: 4, height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: 'white' },
  filled: { height: 8, backgroundColor: AMBER },
  white: { ...text, color: 'white' },
  amber: { ...text, color: AMBER },
  count: { fontSize: isTablet ? 26 : 20 },
  offer: { marginTop: 5, color: COLORS.hamburgerBlue, fontSize: 11, textAlign: 'right' },
  inFeed: { marginRight: 10 },
});
