import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EDGE } from './feedEdge';

/** Cards side by side, which scroll from edge to edge of the screen. */
export const CardRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.scroller}
    contentContainerStyle={styles.cards}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  scroller: { marginHorizontal: -EDGE },
  cards: { gap: 10, paddingHorizontal: EDGE, paddingBottom: 6 },
});
