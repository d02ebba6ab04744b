import type { GestureResponderEvent, ViewProps } from 'react-native';

const listeners: (() => boolean)[] = [];

/**
 * Calls back when somebody swipes in from the left edge, which is an iPhone's back button. Who listens last is asked
 * first; true uses the swipe up.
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

/** For the view around all: swipes that nobody listens to are left to the screens, which go back by themselves. */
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
