import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP } from './useSingleTap';

/**
 * A page that takes the place of the one just tapped. It rests for a moment: a second tap is still meant for what was
 * there. Each page needs a key of its own.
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
  page: { flexGrow: 1, flexShrink: 1 }, // with `flex: 1` it would have no height on phones in a panel as high as its page
});
