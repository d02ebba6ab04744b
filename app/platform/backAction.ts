import { BackHandler, type ViewProps } from 'react-native';

/**
 * Calls back when the phone's back button is pressed. The last to register is asked first; `true` means that it has
 * handled the press.
 */
export function onBackAction(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Only an iPhone has a swipe instead of the button. */
export const backSwipe: ViewProps = {};

// Only a browser has to be told what its "back" means.
export const screensToGoBack = (_count: number) => undefined;
export const onBrowserBack = (_goBack: () => boolean) => undefined;
