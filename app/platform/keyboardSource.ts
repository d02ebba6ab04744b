import { Keyboard, LayoutAnimation } from 'react-native';
import { type KeyboardEventData, KeyboardEvents, KeyboardProvider } from 'react-native-keyboard-controller';
import { isIOS, windowSize } from './device';
import type { KeyboardState } from './keyboard.types';

/** Must stand around the whole app: without it nothing is reported about the keyboard. */
export const KeyboardSource = KeyboardProvider;

/**
 * Calls back when the keyboard begins to open, close or change its height. What changes its layout then moves along
 * with the keyboard.
 */
export function watchKeyboard(set: (keyboard: KeyboardState) => void) {
  let shown = 0;
  const tell = (height: number, isPad = false) => {
    shown = height;
    set({ height, isPad: height > 0 && isPad });
  };
  const follow = ({ height, type, duration }: KeyboardEventData) => {
    if (duration > 0) LayoutAnimation.configureNext({ duration, update: { type: 'easeInEaseOut' } });
    tell(height, /-pad$/.test(type));
  };
  KeyboardEvents.addListener('keyboardWillShow', follow);
  KeyboardEvents.addListener('keyboardWillHide', (event) => follow({ ...event, height: 0 }));
  if (isIOS) return;
  // Android announces neither a keyboard that goes while another app is in front, nor, on old phones, any after some
  // changes of the page: then it is only known where it has come to rest.
  Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { height, screenY } }) => {
    if (shown === 0) tell(Math.max(height, windowSize().height - screenY)); // the first lacks the bar below the keys
  });
  Keyboard.addListener('keyboardDidHide', () => tell(0));
}
