import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../config/constants';
import { DefaultText } from '../texts';

/** One widget with its name, in the states given as children. */
export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <DefaultText title={name} role="heading" aria-level={1} style={styles.name} />
    {children}
  </View>
);

export const LONG = 'A very long text that a parent of twins in a hurry could have typed with one thumb, late at night';

const styles = StyleSheet.create({
  sample: { gap: 12, padding: 16, backgroundColor: 'white', borderRadius: 8 },
  name: { fontSize: 13, color: COLORS.slateGray, fontFamily: FONTS.SFUITextMedium },
});
