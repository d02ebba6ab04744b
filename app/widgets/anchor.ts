import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { Dimensions } from 'react-native';
import { windowSize } from '../platform/device';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** In a wide browser window the app is a column in its middle. */
const columnLeft = () => (Dimensions.get('window').width - windowSize().width) / 2;

/** Where a view stands in the app's own window, measured when something opens beside it. */
export function useAnchor(view: RefObject<View | null>) {
  const [frame, setFrame] = useState<Frame>();
  const measure = () =>
    view.current?.measureInWindow((x, y, width, height) => setFrame({ x: x - columnLeft(), y, width, height }));
  return { frame, open: measure, close: () => setFrame(undefined) };
}
