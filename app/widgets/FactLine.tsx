import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../config/constants';

const SPACE = 8;
const DIVIDER = 1;

/**
 * Short facts with dividers between them. Each fact has its divider on the left. At the beginning of a line it is cut
 * off, so that none is left over where the facts wrap.
 */
export const FactLine = ({ children }: { children: ReactNode }) => (
  <View style={styles.place}>
    <View style={styles.line}>
      {Children.toArray(children).map((fact, index) => (
        <View key={index} style={styles.fact}>
          <View style={styles.divider} />
          {fact}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { overflow: 'hidden' },
  line: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -(2 * SPACE + DIVIDER) },
  fact: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  divider: { width: DIVIDER, height: 14, marginHorizontal: SPACE, backgroundColor: COLORS.cloudyBlue },
});
