import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Everything in which gestures are recognised. */
export const GestureRoot = GestureHandlerRootView;
