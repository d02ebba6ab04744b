import type { GestureResponderEvent, ViewProps } from 'react-native';

const listeners: (() => boolean)[] = [];

/**
 * Calls back when the user swipes from the left edge, which is an iPhone's back button. The last to register is asked
 * first; `true` means that it has handled the swipe.
 */
export function onBackAction(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

const EDGE = 30;
const SLOP = 10;
const FAR = 60;

let start = { pageX: 0, pageY: 0 };
const across = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.pageX;

/** For the view around everything. Swipes that nobody handles are left to the screens, which go back by themselves. */
export const backSwipe: ViewProps = {
  onTouchStart({ nativeEvent: { pageX, pageY } }) {
    start = { pageX, pageY };
  },
  onMoveShouldSetResponderCapture: (event) =>
    listeners.length > 0 &&
    start.pageX < EDGE &&
    across(event) > SLOP &&
    across(event) > 2 * Math.abs(event.nativeEvent.pageY - start.pageY),
  onResponderTerminationRequest: () => false,
  onResponderRelease(event) {
    if (across(event) > FAR) [...listeners].reverse().some((listener) => listener());
  },
};

// Only a browser has to be told what its "back" means.
export const screensToGoBack = (_count: number) => undefined;
export const onBrowserBack = (_goBack: () => boolean) => undefined;
