import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';

export const AWAY = { 'aria-hidden': true, inert: true };

/**
 * The same for what is away only at times. `collapsable` keeps the view itself: else React Native would remove and add
 * it at each change, which ends typing and stops films.
 */
export const awayWhile = (isAway: boolean) => ({ collapsable: false, ...(isAway && AWAY) });

/** The pages beside the one in view are not read out, and the keyboard does not reach them. */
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
  // Without it a browser scrolls the row when something in it gets the focus.
  style: (isWeb ? { overflow: 'clip' } : undefined) as ViewStyle | undefined,
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
