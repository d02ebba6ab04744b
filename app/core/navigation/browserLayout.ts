import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ViewStyle } from 'react-native';
import { isWeb } from '../../platform/device';

/** For every stack: in a browser a card would else grow with its content, and the page would scroll, not the screen. */
export const BOUNDED: StackNavigationOptions = { cardStyle: { flex: 1 } };

/** For every row of pages: a browser would else scroll the row by itself when something in it gets the focus. */
export const CLIPPED = (isWeb ? { overflow: 'clip' } : undefined) as ViewStyle | undefined;
