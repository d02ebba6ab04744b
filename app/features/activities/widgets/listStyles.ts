import { StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';

/** Rows are drawn a few at a time, so that a slow phone keeps scrolling meanwhile. */
export const IN_SMALL_STEPS = { initialNumToRender: 7, maxToRenderPerBatch: 4, windowSize: 9 };

/** What the lists of activities have in common. */
export const listStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.background },
  /** The last row can be scrolled clear of the assistant's button. */
  content: { paddingBottom: 110 },
  row: { paddingHorizontal: 10, paddingBottom: 10 },
});
