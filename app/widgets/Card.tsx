/*
 * Puts its children on a padded ground with round corners and a soft shadow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../config/constants';

interface CardProps {
  children?: ReactNode;
  /**
   * Comes after the card's own style, so it can replace the padding or the background.
   */
  style?: StyleProp<ViewStyle>;
}

export const Card = ({ children, style }: CardProps) => <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    backgroundColor: COLORS.whiteText,
    borderRadius: 5.4,
    padding: 15,
    boxShadow: '0 3px 5px rgba(153,160,172,0.25)',
  },
});
