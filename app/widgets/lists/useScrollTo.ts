import { useEffect, useRef, useState } from 'react';
import type {
  GestureResponderEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  ScrollViewProps,
} from 'react-native';
import { isWeb } from '../../platform/device';

type ScrollPlace = number | 'end';

interface Aim {
  place: ScrollPlace;
  animated: boolean;
  looks: number;
}

/** When to check whether it has arrived, in milliseconds after the check before. */
const LOOKS = [16, 50, 100, 250, 500, 1000, 2000];
/** A moving list tells of it more often. */
const PAUSE = 100;
/** Places are whole pixels of the screen. */
const NEAR = 1;

type Scroller = Pick<ScrollView, 'scrollTo' | 'scrollToEnd'>;

/** Brings something that scrolls to a place, and looks from time to time whether it has arrived. */
export function createScrolling(axis: 'x' | 'y', scroller: () => Scroller | null) {
  const size = { inView: 0, whole: 0 }; // as drawn, perhaps not yet mounted
  let at = 0;
  let aim: Aim | undefined;
  let isResting = false;
  let isTouched = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isThere = (place: ScrollPlace) => {
    const end = Math.max(0, size.whole - size.inView);
    return Math.abs(at - (place === 'end' ? end : Math.min(place, end))) <= NEAR;
  };

  function go({ place, animated }: Aim) {
    if (place === 'end') scroller()?.scrollToEnd({ animated });
    else scroller()?.scrollTo({ [axis]: place, animated });
  }

  function stop() {
    clearTimeout(timer);
    aim = undefined;
  }

  function lookAfter(ms: number | undefined) {
    clearTimeout(timer);
    if (ms !== undefined) timer = setTimeout(look, ms);
    // What rests at its aim goes there again when it changes its size: a page that is not in view does so late.
    else if (!isResting) aim = undefined;
  }

  function look() {
    if (!aim) return;
    isResting = isThere(aim.place);
    if (!isResting) go(aim);
    aim.looks += 1;
    lookAfter(LOOKS[aim.looks]);
  }

  function resized(change: Partial<typeof size>) {
    Object.assign(size, change);
    if (!aim) return;
    isResting = false;
    aim.looks = 0;
    lookAfter(LOOKS[0]);
  }

  return {
    goTo(place: ScrollPlace, animated = false) {
      aim = { place: place === 'end' ? place : Math.max(0, place), animated, looks: 0 };
      isResting = false;
      isTouched = false;
      go(aim);
      lookAfter(LOOKS[0]);
    },
    /** What moves now was not moved by the user. */
    isGoing: () => aim !== undefined && !isResting,
    resized,
    scrolled(to: number) {
      if (to === at) return;
      at = to;
      if (isResting) stop();
      else if (aim) lookAfter(Math.max(PAUSE, LOOKS[aim.looks] ?? 0));
    },
    stop,
    /** A finger or a wheel moves it. */
    touched() {
      isTouched = true;
      stop();
    },
    /** Whether the user has scrolled since the app last did. */
    isTouched: () => isTouched,
  };
}

type Heard = Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>;

/**
 * For every `ScrollView` that the app scrolls by itself. Android scrolls before it has mounted what was drawn at the
 * same time, and gets no further than the old end. So the command is repeated until the place is reached or the user
 * scrolls. Events that the caller needs have to go through here.
 */
export function useScrollTo(axis: 'x' | 'y', heard: Heard = {}) {
  const ref = useRef<ScrollView>(null);
  const [{ goTo, isGoing, isTouched, ...scrolling }] = useState(() => createScrolling(axis, () => ref.current));
  useEffect(() => scrolling.stop, [scrolling.stop]);
  const along = axis === 'x' ? 'width' : 'height';
  const finger = useRef({ pageX: 0, pageY: 0 });
  // What scrolls the page below a row leaves the row where it is.
  const wheeled = ({ deltaX, deltaY }: Pick<WheelEvent, 'deltaX' | 'deltaY'>) => {
    if (axis === 'x' ? deltaX : deltaY) scrolling.touched();
  };
  const putDown = ({ nativeEvent }: GestureResponderEvent) => {
    finger.current = nativeEvent.touches[0] ?? finger.current;
  };
  const dragged = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent.touches[0] ?? finger.current;
    const x = Math.abs(pageX - finger.current.pageX);
    const y = Math.abs(pageY - finger.current.pageY);
    // One that moves aslant takes the row along.
    if (axis === 'x' ? 2 * x > y : 2 * y > x) scrolling.touched();
  };
  const scroller = {
    ref,
    scrollEventThrottle: 16,
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      scrolling.scrolled(event.nativeEvent.contentOffset[axis]);
      heard.onScroll?.(event);
    },
    // Phones tell nothing of the finger in between, and the app may have scrolled meanwhile.
    onScrollBeginDrag: scrolling.touched,
    onScrollEndDrag: scrolling.touched,
    ...(isWeb && { onWheel: wheeled, onTouchStart: putDown, onTouchMove: dragged }),
    onLayout(event) {
      scrolling.resized({ inView: event.nativeEvent.layout[along] });
      heard.onLayout?.(event);
    },
    onContentSizeChange(width, height) {
      scrolling.resized({ whole: axis === 'x' ? width : height });
      heard.onContentSizeChange?.(width, height);
    },
  } satisfies ScrollViewProps & { ref: typeof ref };
  return { goTo, isGoing, isTouched, scroller };
}
