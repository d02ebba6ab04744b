import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Gestures are recognised only inside it. */
export const GestureRoot = GestureHandlerRootView;
