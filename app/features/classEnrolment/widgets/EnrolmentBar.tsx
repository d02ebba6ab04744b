import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The bar at the lower edge of a page that leads to an enrolment. */
export const EnrolmentBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>
    <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.06)']} style={styles.shadow} pointerEvents="none" />
    {children}
  </View>
);

const SHADOW = 30;

export const ENROLMENT_BAR_HEIGHT = 90;

const styles = StyleSheet.create({
  bar: { height: ENROLMENT_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
  shadow: { position: 'absolute', top: -SHADOW, left: 0, right: 0, height: SHADOW },
});
