import { StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';

/** What the lists of activities have in common. */
export const listStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.background },
  /** The last row can be scrolled clear of the assistant's button. */
  content: { paddingBottom: 110 },
  row: { paddingHorizontal: 10, paddingBottom: 10 },
});
