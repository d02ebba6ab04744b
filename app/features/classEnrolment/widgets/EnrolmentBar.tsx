import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The bar at the lower edge of a page that leads to an enrolment. */
export function EnrolmentBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, MARGIN) }]}>
      <View style={styles.shadow} pointerEvents="none">
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.06)']} style={StyleSheet.absoluteFill} />
      </View>
      {children}
    </View>
  );
}

const SHADOW = 30;
const MARGIN = 18;

const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingTop: MARGIN, backgroundColor: 'white' },
  shadow: { position: 'absolute', top: -SHADOW, left: 0, right: 0, height: SHADOW },
});
