import { LayoutAnimation } from 'react-native';
import { type KeyboardEventData, KeyboardEvents, KeyboardProvider } from 'react-native-keyboard-controller';
import type { KeyboardState } from './keyboard.types';

/** Stands around the whole app: without it there is no news of the keyboard. */
export const KeyboardSource = KeyboardProvider;

/** Tells when the keyboard begins to come, to go or to change its height. What is then laid out anew moves with it. */
export function watchKeyboard(set: (keyboard: KeyboardState) => void) {
  const follow = ({ height, type, duration }: KeyboardEventData) => {
    if (duration > 0) LayoutAnimation.configureNext({ duration, update: { type: 'easeInEaseOut' } });
    set({ height, isPad: height > 0 && /-pad$/.test(type) });
  };
  KeyboardEvents.addListener('keyboardWillShow', follow);
  KeyboardEvents.addListener('keyboardWillHide', (event) => follow({ ...event, height: 0 }));
}
