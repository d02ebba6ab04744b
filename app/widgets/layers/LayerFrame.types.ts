import type { ReactNode } from 'react';

export interface LayerFrameProps {
  /** What assistive technology calls the layer. */
  label: string;
  /** No other layer lies over it. */
  isTop: boolean;
  children: ReactNode;
}
