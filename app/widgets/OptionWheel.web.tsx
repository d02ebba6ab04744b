import { StyleSheet } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { useWindowSize } from '../platform/device';
import { Icon } from './icons/Icon';
import { PageScroll } from './layout';
import type { OptionWheelProps } from './OptionWheel.types';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

/** Browsers have no wheel. All options are shown as a list with a tick at the chosen one. */
export function OptionWheel({ label, options, value, onChange }: OptionWheelProps) {
  const { height } = useWindowSize();
  return (
    <PageScroll
      role="radiogroup"
      aria-label={label}
      style={{ maxHeight: Math.max(height / 3, 320) }}
      contentContainerStyle={styles.list}
    >
      {options.map((option) => (
        <Touchable
          key={option.value}
          role="radio"
          aria-checked={option.value === value}
          label={option.label}
          onPress={() => onChange(option.value)}
          style={styles.row}
        >
          <DefaultText title={option.label} style={[styles.text, option.value === value && styles.chosen]} />
          {option.value === value && <Icon name="check" size={22} color={COLORS.primary} />}
        </Touchable>
      ))}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
  text: { fontSize: 17, color: COLORS.slateGray },
  chosen: { color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold },
});
