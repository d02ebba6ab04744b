import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { isTablet, WINDOW_WIDTH } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { Carousel } from '../../../widgets/Carousel';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { MONTH_ENTRIES } from '../months';

interface MonthCarouselProps {
  index: number;
  onChange: (index: number) => void;
}

const WIDTH = WINDOW_WIDTH - 80;

/** Chooses the months whose milestones are listed. */
export function MonthCarousel({ index, onChange }: MonthCarouselProps) {
  const step = (name: 'chevron-left' | 'chevron-right', to: number) => (
    <IconButton
      name={name}
      size={30}
      color={COLORS.headerBlur}
      label={strings(name === 'chevron-left' ? 'previous_item' : 'next_item')}
      disabled={MONTH_ENTRIES[to] === undefined}
      onPress={() => onChange(to)}
      style={styles.step}
    />
  );
  return (
    <View style={styles.row}>
      {step('chevron-left', index - 1)}
      <Carousel
        data={MONTH_ENTRIES}
        index={index}
        onSettle={onChange}
        label={strings('months')}
        width={WIDTH}
        height={55}
        itemWidth={WIDTH / 3}
        renderItem={({ label }, at) => (
          <Touchable
            label={`${label} ${strings('months')}`}
            aria-pressed={at === index}
            onPress={() => onChange(at)}
            style={[styles.entry, at === index && styles.selected]}
          >
            <DefaultText
              title={label}
              fontScaling={false}
              style={[styles.label, at === index && styles.selectedText]}
            />
            <DefaultText
              title={strings('months')}
              fontScaling={false}
              style={[styles.months, at === index && styles.selectedText]}
            />
          </Touchable>
        )}
      />
      {step('chevron-right', index + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.topBackground },
  step: { width: 40, minWidth: 40, height: 55 },
  entry: {
    flex: 1,
    flexDirection: isTablet ? 'row' : 'column',
    alignItems: 'center',
    gap: isTablet ? 6 : 0,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { backgroundColor: 'white', borderBottomColor: COLORS.greenColor },
  label: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSizeHeading, color: COLORS.subHeaderBlur },
  months: { fontSize: FONTSIZE.tabLabel, color: COLORS.subHeaderBlur },
  selectedText: { color: COLORS.greenColor },
});
