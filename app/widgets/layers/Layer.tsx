import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, use, useId, useLayoutEffect, useState } from 'react';
import { type Animated, Keyboard } from 'react-native';
import { hideLayer, removeLayer, showLayer } from '../../core/layers';

export interface LayerEnd {
  /** The user's way out: back, Escape and a tap beside the content. Without it only the content's own buttons end it. */
  onClose?: () => void;
  /** A link or push message leads elsewhere; `onClose` without it. */
  onLeave?: () => void;
}

interface LayerProps extends LayerEnd {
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

/** Something that lies over the screens. It can stand anywhere; the `LayerHost` of the root component draws it. */
export function Layer(props: LayerProps) {
  const { visible, label, duration = 200, dim = 0, dimColour = 'black', onClose, onLeave, children } = props;
  const id = useId();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const [isLeft, setLeft] = useState(false); // by a link, while its owner still wants to see it
  if (isLeft && !visible) setLeft(false);
  const isShown = visible && !isLeft;

  useLayoutEffect(() => {
    if (isShown)
      Keyboard.dismiss(); // it belongs to a field below
    else hideLayer(id);
  }, [id, isShown]);
  useLayoutEffect(() => {
    if (!isShown) return;
    showLayer(id, {
      label,
      duration,
      dim,
      dimColour,
      onClose,
      onLeave: onLeave ?? onClose ?? (() => setLeft(true)),
      draw: (progress) => (
        <NavigationContext value={navigation}>
          <NavigationRouteContext value={route}>{children(progress)}</NavigationRouteContext>
        </NavigationContext>
      ),
    });
  });
  useLayoutEffect(() => () => removeLayer(id), [id]);
  return null;
}
