import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { Screen } from '../core/navigation/screensOf';
import { BackButton } from '../widgets/BackButton';
import { ErrorBoundary } from '../widgets/ErrorBoundary';
import { Container } from '../widgets/layout';
import { TryAgain } from '../widgets/TryAgain';

const withBoundary =
  (Shown: ComponentType): ComponentType =>
  () => (
    <ErrorBoundary renderFailure={(tryAgain) => <ScreenFailure tryAgain={tryAgain} />}>
      <Shown />
    </ErrorBoundary>
  );

/**
 * Gives the same component each time: a navigator asks for it whenever it is drawn, and would start a screen again for
 * another one.
 */
function once(screen: Screen): Screen {
  let made: ComponentType | undefined;
  return () => {
    made ??= withBoundary(screen());
    return made;
  };
}

/** Catches the errors of each screen: if one fails, the others can still be used. */
export const guarded = <Name extends string>(screens: Record<Name, Screen>): Record<Name, Screen> =>
  Object.fromEntries(Object.entries<Screen>(screens).map(([name, screen]) => [name, once(screen)])) as Record<
    Name,
    Screen
  >;

/** The screen is tried again when the user comes back to it. A page on top of others can also be closed. */
function ScreenFailure({ tryAgain }: { tryAgain: () => void }) {
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('focus', tryAgain), [navigation, tryAgain]);
  const { type, index = 0 } = navigation.getState() ?? {};
  return (
    <Container style={styles.screen}>
      {type === 'stack' && index > 0 && <BackButton onPress={navigation.goBack} style={styles.back} />}
      <TryAgain onPress={tryAgain} />
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', backgroundColor: 'white' },
  back: { position: 'absolute', top: 12, left: 12 },
});
