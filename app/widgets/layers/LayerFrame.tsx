import { useEffect, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { closeTopLayer } from '../../core/layers';
import { awayWhile } from '../../core/navigation/pages';
import { isIOS } from '../../platform/device';
import type { LayerFrameProps } from './LayerFrame.types';

/**
 * A layer's place over the screens. Screen readers begin with its name and go on inside. They take only a control or a
 * text for a place to be, hence the line that is one; TalkBack goes where a finger seems to be, and not always to what
 * has the focus.
 */
export function LayerFrame({ label, isTop, children }: LayerFrameProps) {
  const name = useRef<View>(null);
  useEffect(() => {
    if (isTop && name.current)
      AccessibilityInfo.sendAccessibilityEvent(name.current, isIOS ? 'focus' : 'viewHoverEnter');
  }, [isTop]);
  return (
    <View style={styles.layer} onAccessibilityEscape={closeTopLayer} {...awayWhile(!isTop)}>
      <View ref={name} accessible aria-label={label} style={styles.name} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Not quite transparent: on Android gestures pass through a view without a background.
  layer: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001' },
  name: { position: 'absolute', top: 0, left: 0, right: 0, height: 1 },
});
