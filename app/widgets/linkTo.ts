import type { GestureResponderEvent, TextProps } from 'react-native';
import { isWeb } from '../platform/device';

/**
 * Makes a text a link. In a browser it is a real one, which the keyboard reaches and whose address can be copied;
 * what follows a press is still the app's business.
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
