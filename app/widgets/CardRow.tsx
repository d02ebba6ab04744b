import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

interface CardRowProps extends Omit<ScrollViewProps, 'horizontal' | 'style'> {
  /** What the page leaves free at its sides: the row takes it, too. */
  edge: number;
}

/** Cards side by side, which scroll from edge to edge of the screen. */
export const CardRow = ({ edge, contentContainerStyle, ...row }: CardRowProps) => (
  <ScrollView
    {...row}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ marginHorizontal: -edge }}
    contentContainerStyle={[styles.cards, { paddingHorizontal: edge }, contentContainerStyle]}
  />
);

const styles = StyleSheet.create({ cards: { gap: 10 } });
