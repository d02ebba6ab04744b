import { createRef, type RefObject, useState } from 'react';
import type { View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The view that contains all screens. Layers have the same frame. */
export const screensView = createRef<View>();

/** The place of a view, measured when something opens beside it. */
export function useAnchor(view: RefObject<View | null>) {
  const [frame, setFrame] = useState<Frame>();
  // Measured from the frame, because the coordinates of the system begin at different places on phones, and in browsers
  // depend on the width.
  const measure = () =>
    screensView.current?.measureInWindow((left, top) =>
      view.current?.measureInWindow((x, y, width, height) => setFrame({ x: x - left, y: y - top, width, height })),
    );
  return { frame, open: measure, close: () => setFrame(undefined) };
}
