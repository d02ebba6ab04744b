import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';

export const AWAY = { 'aria-hidden': true, inert: true };

/** Neighbours of the page in view are neither read out nor reached by the keyboard. */
function Page({ children }: { children: ReactElement }) {
  const inView = useIsFocused();
  return (
    <View style={styles.fill} {...(!inView && AWAY)}>
      {children}
    </View>
  );
}

/** For every navigator whose pages lie side by side. */
export const PAGES = {
  screenLayout: ({ children }: { children: ReactElement }) => <Page>{children}</Page>,
  // A browser would else scroll the row by itself when something in it gets the focus.
  style: (isWeb ? { overflow: 'clip' } : undefined) as ViewStyle | undefined,
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
