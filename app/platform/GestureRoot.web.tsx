import { View } from 'react-native';

/** A browser recognises gestures anywhere. */
export const GestureRoot = View;
