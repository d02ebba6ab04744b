import { createRef, type RefObject, useState } from 'react';
import type { View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What holds all screens; layers have the same frame. */
export const screensView = createRef<View>();

/** Where a view stands among the screens, measured when something opens beside it. */
export function useAnchor(view: RefObject<View | null>) {
  const [frame, setFrame] = useState<Frame>();
  // The system's own count begins at different places: it differs between phones and with the browser's width.
  const measure = () =>
    screensView.current?.measureInWindow((left, top) =>
      view.current?.measureInWindow((x, y, width, height) => setFrame({ x: x - left, y: y - top, width, height })),
    );
  return { frame, open: measure, close: () => setFrame(undefined) };
}
