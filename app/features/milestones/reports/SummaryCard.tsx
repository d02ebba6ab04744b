import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { Card, DefaultText } from '../../../widgets';

interface Box {
  number: string;
  /** Follows the number in small letters; past the program's age it has no meaning. */
  of?: string;
  lines: string[];
}

interface SummaryCardProps {
  cardTitle: string;
  img: ImageSourcePropType;
  /** This period, and the whole. */
  boxes: Box[];
}

/** The first card of a report: what was reached, in large numbers. */
export const SummaryCard = ({ cardTitle, img, boxes }: SummaryCardProps) => (
  <Card>
    <DefaultText role="heading" aria-level={2} title={cardTitle} style={styles.title} />
    <View style={styles.row}>
      <Image source={img} resizeMode="contain" style={styles.picture} />
      {boxes.map(({ number, of, lines }, at) => (
        <View key={lines[0]} style={[styles.box, at > 0 && styles.divided]}>
          <View style={styles.numbers}>
            <DefaultText title={number} style={styles.number} />
            {of && <DefaultText title={of} style={styles.line} />}
          </View>
          <View style={styles.lines}>
            {lines.filter(Boolean).map((line) => (
              <DefaultText key={line} title={line} style={styles.line} />
            ))}
          </View>
        </View>
      ))}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize, color: COLORS.primary },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  picture: isTablet ? { width: 100, height: 120, marginRight: 20 } : { width: 69, height: 92, marginRight: 4 },
  box: {
    flex: 1,
    flexDirection: isTablet ? 'row' : 'column',
    alignItems: isTablet ? 'center' : 'flex-start',
    gap: isTablet ? 12 : 2,
    minHeight: 84,
    paddingHorizontal: isTablet ? 10 : 6,
  },
  divided: { borderLeftWidth: 1, borderLeftColor: COLORS.separator },
  numbers: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  number: { fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.largeTitle, color: COLORS.titleText },
  lines: { flexShrink: 1 },
  line: { fontSize: FONTSIZE.categoryText, color: COLORS.subtext },
});
