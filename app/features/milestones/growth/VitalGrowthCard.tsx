import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { MEASURES, type MeasureLook } from './measures';

/** A number and its unit; pounds and ounces are two of them. None: not measured. */
type Parts = readonly (readonly [value: string, unit: string])[];

interface VitalGrowthCardProps {
  selected: MeasureLook;
  onSelect: (measure: MeasureLook) => void;
  birthDate: string;
  birthValue: Parts;
  CurrentDate: string;
  currentValue: Parts;
  percentageValue: number | undefined;
}

/** The tabs of the measures; below them the selected one at birth, now and as a percentile. */
export const VitalGrowthCard = ({ selected, onSelect, ...values }: VitalGrowthCardProps) => (
  <View style={styles.card}>
    <View role="tablist" style={styles.tabs}>
      {MEASURES.map((measure) => (
        <Touchable
          key={measure.name}
          role="tab"
          aria-selected={measure === selected}
          onPress={() => onSelect(measure)}
          style={[styles.tab, measure === selected && styles.selectedTab]}
        >
          <DefaultText
            title={strings(measure.name)}
            style={[styles.tabText, measure === selected && [styles.selectedText, { color: measure.color }]]}
          />
        </Touchable>
      ))}
    </View>
    <View style={styles.values}>
      <Value title="at_birth" parts={values.birthValue} date={values.birthDate} />
      <View style={styles.divider} />
      <Value title="current" parts={values.currentValue} date={values.CurrentDate} />
      <View style={styles.divider} />
      <Value
        title="percentile"
        parts={values.percentageValue === undefined ? [] : [[String(values.percentageValue), '']]}
        date={values.CurrentDate}
      />
    </View>
  </View>
);

const Value = ({ title, parts, date }: { title: TextKey; parts: Parts; date: string }) => (
  <View style={styles.value}>
    <View style={styles.numbers}>
      {parts.map(([number, unit]) => (
        <View key={unit} style={styles.numbers}>
          <DefaultText title={number} style={styles.number} />
          <DefaultText title={unit} style={styles.unit} />
        </View>
      ))}
      {parts.length === 0 && <DefaultText title="N/A" style={[styles.number, styles.missing]} />}
    </View>
    <DefaultText title={strings(title)} style={styles.title} />
    <DefaultText title={parts.length > 0 ? date : ''} style={styles.date} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: 'white',
    boxShadow: '0 3px 5px rgba(153,160,172,0.25)',
  },
  tabs: { flexDirection: 'row', backgroundColor: COLORS.aliceBlue },
  tab: { flex: 1, alignItems: 'center' },
  selectedTab: { backgroundColor: 'white' },
  tabText: { fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  selectedText: { fontFamily: FONTS.SFUITextBold },
  values: { flexDirection: 'row', height: 100, paddingVertical: 14 },
  divider: { width: 1, backgroundColor: COLORS.separator },
  value: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  numbers: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
  number: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.fontSize18, color: COLORS.titleText },
  unit: { fontSize: FONTSIZE.bodyText, color: COLORS.subtext },
  missing: { color: COLORS.colorRed },
  title: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.bodyText, color: COLORS.headerBlur },
  date: { fontSize: FONTSIZE.categorySubText, color: COLORS.subtext },
});
