import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { CategoryImage, DefaultText } from '../../../widgets';

export interface Fact {
  /** Without a text the fact takes no place. */
  text?: string | null;
  color?: string;
}

interface CardFactsProps {
  category: string;
  facts: readonly Fact[];
}

/** The category of what a card shows, and beside it how it is liked, divided by thin lines. */
export const CardFacts = ({ category, facts }: CardFactsProps) => (
  <View style={styles.row}>
    <View style={styles.category}>
      <CategoryImage category={category} size={isTablet ? 25 : 18} />
      <DefaultText title={category} fontScaling={false} style={styles.text} />
    </View>
    <View style={styles.facts}>
      {facts
        .filter(({ text }) => text)
        .map(({ text, color }, at) => (
          <DefaultText
            key={text}
            title={text ?? ''}
            fontScaling={false}
            style={[styles.text, at > 0 && styles.divided, color ? { color } : undefined]}
          />
        ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 30, columnGap: 12, rowGap: 2 },
  category: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { flexDirection: 'row', gap: 8 },
  text: { fontSize: FONTSIZE.bodyText, color: COLORS.feedVideoCategoryColor },
  divided: { paddingLeft: 8, borderLeftWidth: 1, borderLeftColor: '#ececec' },
});
