import type { GestureResponderEvent } from 'react-native';
import { backSwipe, onBackAction } from './backAction';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } }) as GestureResponderEvent;

/** A finger that moves from one place to another. @returns whether the swipe was taken from the screen below it */
function swipe(from: GestureResponderEvent, to: GestureResponderEvent) {
  backSwipe.onTouchStart?.(from);
  const isTaken = backSwipe.onMoveShouldSetResponderCapture?.(to) ?? false;
  if (isTaken) backSwipe.onResponderRelease?.(to);
  return isTaken;
}

it('asks who listens last, and leaves all other swipes to the screens', () => {
  const asked: string[] = [];
  expect(swipe(at(5, 300), at(200, 310))).toBe(false);
  const stopSteps = onBackAction(() => asked.push('step') > 0);
  const stopLayer = onBackAction(() => asked.push('layer') > 0);
  expect(swipe(at(5, 300), at(200, 310))).toBe(true);
  stopLayer();
  swipe(at(5, 300), at(200, 310));
  expect(asked).toEqual(['layer', 'step']);

  expect(swipe(at(120, 300), at(300, 300))).toBe(false); // not from the edge
  expect(swipe(at(5, 300), at(60, 500))).toBe(false); // scrolls
  expect(swipe(at(5, 300), at(30, 300))).toBe(true);
  expect(asked).toHaveLength(2); // given up on the way
  stopSteps();
});
