import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { type ComponentType, useEffect, useReducer } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { followPages } from '../core/navigation/pageFocus';
import { firstState, goBack, navigationRef, stepsBack } from '../core/navigation/service';
import { showsNow } from '../data/requestRank';
import { onBrowserBack, screensToGoBack } from '../platform/backAction';
import { isWeb } from '../platform/device';
import { GestureRoot } from '../platform/GestureRoot';
import { KeyboardSource } from '../platform/keyboardSource';
import { AlertHost } from '../widgets/AlertHost';
import { ErrorBoundary } from '../widgets/ErrorBoundary';
import { LayerHost } from '../widgets/layers/LayerHost';
import { TryAgain } from '../widgets/TryAgain';
import { AppNavigation } from './AppNavigation';
import { watchConnectivity } from './connectivityWatcher';
import { Splash } from './Splash';
import { StateGate } from './StateGate';
import { store } from './store';

/** The widget gallery at "/?gallery". */
export const showsGallery = __DEV__ && isWeb && window.location.search === '?gallery';
// Production bundles leave its code out, but only where `__DEV__` itself stands before the `require`.
const Gallery: ComponentType | undefined =
  __DEV__ && showsGallery ? require('../widgets/gallery/Gallery').Gallery : undefined;

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: '#fff' } };

function seen(state: NavigationState | undefined) {
  showsNow(state);
  screensToGoBack(stepsBack(state));
  followPages(state);
}

function Started() {
  useEffect(watchConnectivity, []);
  useEffect(() => onBrowserBack(goBack), []);
  const [isChosen, choose] = useReducer(() => true, false);
  if (!isChosen) return <Splash onEnd={choose} />;
  return (
    <>
      {/* Routes of the same name exist in several navigators; a name is also looked for inside the open ones. */}
      <NavigationContainer
        ref={navigationRef}
        initialState={firstState()}
        onReady={() => seen(navigationRef.getRootState())}
        theme={theme}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
        onStateChange={seen}
      >
        <AppNavigation />
      </NavigationContainer>
      <AlertHost />
    </>
  );
}

export function App() {
  return (
    <GestureRoot style={styles.window}>
      <StatusBar barStyle="dark-content" />
      <SafeAreaProvider>
        <KeyboardSource>
          {Gallery ? (
            <LayerHost>
              <Gallery />
            </LayerHost>
          ) : (
            <Provider store={store}>
              <LayerHost>
                <StateGate>
                  <ErrorBoundary renderFailure={(tryAgain) => <TryAgain onPress={tryAgain} />}>
                    <Started />
                  </ErrorBoundary>
                </StateGate>
              </LayerHost>
            </Provider>
          )}
        </KeyboardSource>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
