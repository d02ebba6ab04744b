import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect, useReducer, useState } from 'react';
import { type Animated, Keyboard } from 'react-native';
import { hideLayer, isLayerOpen, removeLayer, showLayer } from '../../core/layers';

interface Ends {
  /** Closes it: called by the back button, Escape and a tap beside it. Without it only its own buttons can close it. */
  onClose?: () => void;
  /** Called instead of `onClose` when a link or push message opens another page. */
  onLeave?: () => void;
  /** A tap beside it and a swipe do not close it, so that nothing is lost by accident. */
  firm?: boolean;
}

/** One of the two is needed: else a link could not close it, and would open its page below it. */
export type LayerEnds = Ends & ({ onClose: () => void } | { onLeave: () => void });

interface LayerProps extends Ends {
  visible: boolean;
  /** What assistive technology calls it. */
  label: string;
  /** How long it takes to open, and to close, in milliseconds. */
  duration?: number;
  /** How dark it makes what lies below, from 0 to 1. */
  dim?: number;
  dimColour?: string;
  /** `progress` goes from 0 (closed) to 1 (open). While it closes, a layer keeps showing what it last showed. */
  children: (progress: Animated.Value) => ReactNode;
}

/**
 * Something that lies over the screens. It can be used anywhere; the `LayerHost` of the root component draws it. It
 * only appears over its own screen: if that is not in front, it waits until the user is back there.
 */
export function Layer(props: LayerProps) {
  const {
    visible,
    label,
    duration = 200,
    dim = 0,
    dimColour = 'black',
    firm = false,
    onClose,
    onLeave,
    children,
  } = props;
  const id = useId();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const [isLeft, setLeft] = useState(false); // a link has closed it, though `visible` is still set
  if (isLeft && !visible) setLeft(false);
  const isShown = visible && !isLeft;
  const [, tryAgain] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    if (!isShown) return;
    if (!isLayerOpen(id)) {
      if (navigation && !navigation.isFocused()) return navigation.addListener('focus', tryAgain);
      Keyboard.dismiss(); // it belongs to a field of the screen below
    }
    showLayer(id, {
      label,
      duration,
      dim,
      dimColour,
      firm,
      onClose,
      onLeave: onLeave ?? onClose ?? (() => setLeft(true)),
      draw: (progress) => (
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children(progress)}</NavigationRouteContext>
        </NavigationContext>
      ),
    });
  });
  useLayoutEffect(() => (isShown ? () => hideLayer(id) : undefined), [id, isShown]);
  useLayoutEffect(() => () => removeLayer(id), [id]);
  return null;
}
