import { LinearGradient } from 'expo-linear-gradient';
import { createContext, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../config/constants';
import { isWeb } from '../platform/device';

// `hidden` is not enough: browsers still scroll to what is hidden when a field gets the focus.
const CLIPPED = isWeb && ({ overflow: 'clip' } as unknown as ViewStyle);

/** The colour of icons that stand directly on the ground of a page. */
export const OnGround = createContext<string>(COLORS.titleText);

/** The picture behind the account screens. */
export const AccountGround = ({ children }: { children: ReactNode }) => (
  <LinearGradient colors={['#0484BC', '#2BB4E6']} style={[styles.screen, CLIPPED]}>
    <View style={[styles.ball, styles.upper]} />
    <View style={[styles.ball, styles.lower]} />
    <OnGround value={COLORS.whiteText}>{children}</OnGround>
  </LinearGradient>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  ball: { position: 'absolute', borderRadius: 400, backgroundColor: 'rgba(255,255,255,0.08)' },
  upper: { width: 320, height: 320, top: -120, right: -90 },
  lower: { width: 460, height: 460, bottom: -200, left: -160 },
});
