import type { GestureResponderEvent, TextProps } from 'react-native';
import { isWeb } from '../platform/device';

/**
 * Makes a text a link. In browsers it is a real one, with an address that can be copied and the focus of the keyboard,
 * but the app decides what a press does.
 */
export function linkTo(onPress: () => void, address = ''): TextProps {
  const inBrowser = isWeb && { href: /^https?:/i.test(address) ? address : '#' };
  return {
    role: 'link',
    onPress: (event: GestureResponderEvent) => {
      if (isWeb) event.preventDefault();
      onPress();
    },
    ...inBrowser,
  };
}
