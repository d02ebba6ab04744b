import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP } from './useSingleTap';

/**
 * A page that replaces the one in which the user has just tapped. For a moment it ignores taps: a second quick tap was
 * still meant for the page before. Each page needs a `key` of its own.
 */
export function NextPage({ children }: { children: ReactNode }) {
  const [takesTaps, setTakesTaps] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setTakesTaps(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View collapsable={false} style={styles.page} pointerEvents={takesTaps ? 'auto' : 'none'}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // `flex: 1` would give it no height on phones, where the dialog is only as high as its page
  page: { flexGrow: 1, flexShrink: 1 },
});
