import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';

export const AWAY = { 'aria-hidden': true, inert: true };

/**
 * The same for what is away only at times. React Native draws no view for a box that only lays out: without the first
 * property all that is in it would leave the window and come back at each change, which ends typing and stops films.
 */
export const awayWhile = (isAway: boolean) => ({ collapsable: false, ...(isAway && AWAY) });

/** Neighbours of the page in view are neither read out nor reached by the keyboard. */
function Page({ children }: { children: ReactElement }) {
  const inView = useIsFocused();
  return (
    <View style={styles.fill} {...awayWhile(!inView)}>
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
