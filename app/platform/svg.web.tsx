import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type * as Toolkit from 'react-native-svg';
import type { SvgProps } from 'react-native-svg';

/** A browser can draw these itself. The library would take many times as long. */
export const Svg = ({ width, height, viewBox, style, children }: SvgProps) => (
  <svg aria-hidden width={width} height={height} viewBox={viewBox} style={StyleSheet.flatten(style) as CSSProperties}>
    {children}
  </svg>
);
export const Circle = 'circle' as unknown as typeof Toolkit.Circle;
export const Path = 'path' as unknown as typeof Toolkit.Path;
