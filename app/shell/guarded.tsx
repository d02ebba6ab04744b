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

/** A navigator asks for its screens at each drawing and begins anew when it gets another component. */
function once(screen: Screen): Screen {
  let made: ComponentType | undefined;
  return () => {
    made ??= withBoundary(screen());
    return made;
  };
}

/** Each screen with its errors kept to itself: whatever happens in one, the others stay within reach. */
export const guarded = <Name extends string>(screens: Record<Name, Screen>): Record<Name, Screen> =>
  Object.fromEntries(Object.entries<Screen>(screens).map(([name, screen]) => [name, once(screen)])) as Record<
    Name,
    Screen
  >;

/** Who comes back later finds the screen tried anew. A page on top of others can also be left. */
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
