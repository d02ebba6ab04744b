import type { StackNavigationOptions } from '@react-navigation/stack';

/** For every stack: in a browser a card would else grow with its content, and the page would scroll, not the screen. */
export const BOUNDED: StackNavigationOptions = { cardStyle: { flex: 1 } };
