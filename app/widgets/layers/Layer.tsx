import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect, useReducer, useState } from 'react';
import { type Animated, Keyboard } from 'react-native';
import { hideLayer, isLayerOpen, removeLayer, showLayer } from '../../core/layers';

interface Ends {
  /** The user's way out: back, Escape and a tap beside the content. Without it only the content's own buttons end it. */
  onClose?: () => void;
  /** A link or push message leads elsewhere; `onClose` without it. */
  onLeave?: () => void;
  /** A tap beside the content or a swipe doesn't end it, lest a slip of the thumb does. */
  firm?: boolean;
}

/** One of the two is needed: a link would open its page below what cannot end. */
export type LayerEnds = Ends & ({ onClose: () => void } | { onLeave: () => void });

interface LayerProps extends Ends {
  visible: boolean;
  /** What assistive technology calls it. */
  label: string;
  /** How long its way in and its way out take. */
  duration?: number;
  /** How dark what lies below becomes, 0 to 1. */
  dim?: number;
  dimColour?: string;
  /** `progress` runs from 0 (away) to 1 (there). On its way out a layer shows what it showed last. */
  children: (progress: Animated.Value) => ReactNode;
}

/**
 * Something that lies over the screens. It can stand anywhere; the `LayerHost` of the root component draws it. It comes
 * up over its own screen only: what opens by itself waits until the user is back there.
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
  const [isLeft, setLeft] = useState(false); // by a link, while its owner still wants to see it
  if (isLeft && !visible) setLeft(false);
  const isShown = visible && !isLeft;
  const [, tryAgain] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    if (!isShown) return;
    if (!isLayerOpen(id)) {
      if (navigation && !navigation.isFocused()) return navigation.addListener('focus', tryAgain);
      Keyboard.dismiss(); // it belongs to a field below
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
