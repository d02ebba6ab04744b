/*
 * Draws the app's screens and, over them, the entries of the layer store in their order, and tells
 * the store how far they have come. An entry's stage sets the direction of its animation, and the
 * end of that movement is reported with `settleLayer`. The last drawn layer counts as the top one:
 * it alone makes room for the keyboard and is asked to close on back. Each layer has its own error
 * boundary, so one that throws is removed without taking the screens or other layers with it.
 */
import { memo, type ReactNode, Suspense, useEffect, useRef, useSyncExternalStore } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { strings } from '../../config/strings';
import {
  closeTopLayer,
  currentLayers,
  type LayerEntry,
  onLayersChange,
  removeLayer,
  settleLayer,
} from '../../core/layers';
import { awayWhile } from '../../core/navigation/pages';
import { backSwipe, onBackAction } from '../../platform/backAction';
import { COLUMN_WIDTH, isWeb } from '../../platform/device';
import { timing } from '../../platform/motion';
import { showToast } from '../../platform/toast';
import { noteTouch } from '../../platform/touches';
import { ErrorBoundary } from '../ErrorBoundary';
import { AboveKeyboard } from './AboveKeyboard';
import { screensView } from './anchor';
import { Backdrop } from './Backdrop';
import { LayerFrame } from './LayerFrame';
import { ToastHost } from './ToastHost';
import { useLayersAtRest } from './useLayersAtRest';

/** Notices each touch without handling it. */
const watch = () => {
  noteTouch();
  // With true this view would claim the touch in the capture phase, and no button inside would be
  // pressed.
  return false;
};

/** The app's window: the screens, over them all dialogs, sheets and the like, and notices on top. */
export function LayerHost({ children }: { children: ReactNode }) {
  // The filter stands outside the hook, because a snapshot has to stay the same object until the
  // store changes. Waiting layers go before `top` is chosen, else one that is not drawn would make
  // the screens unreachable.
  const layers = useSyncExternalStore(onLayersChange, currentLayers).filter(({ stage }) => stage !== 'waiting');
  const top = layers.at(-1);
  useLayersAtRest();

  // Registers again for each layer, to be asked before a screen that has registered since.
  const topId = top?.id;
  useEffect(() => (topId === undefined ? undefined : onBackAction(closeTopLayer)), [topId]);

  return (
    <View style={styles.window} {...backSwipe} onStartShouldSetResponderCapture={watch}>
      <View ref={screensView} style={[styles.column, styles.screens]} {...awayWhile(top !== undefined)}>
        <AboveKeyboard isOnTop={!top}>{children}</AboveKeyboard>
      </View>
      {layers.map((layer) => (
        <ErrorBoundary key={layer.id} renderFailure={() => <BrokenLayer {...layer} />}>
          <DrawnLayer layer={layer} isTop={layer === top} />
        </ErrorBoundary>
      ))}
      <ToastHost />
    </View>
  );
}

/** A layer that cannot be drawn must not cover the screens. */
function BrokenLayer({ id, content }: LayerEntry) {
  // In an effect, because it changes the state of other components. `onLeave` is called and not
  // `onClose`, which may be missing. The entry is removed directly: its `DrawnLayer` is gone, so
  // no animation would end and settle it.
  useEffect(() => {
    content.onLeave();
    removeLayer(id);
    showToast(strings('something_went_wrong'));
  }, [id, content]);
  return null;
}

/**
 * Spares a layer from drawing again when another one changes, as long as its own entry and `isTop`
 * are the same.
 */
const DrawnLayer = memo(function DrawnLayer({ layer, isTop }: { layer: LayerEntry; isTop: boolean }) {
  const { id, stage, content } = layer;
  const { duration, draw, firm, onClose } = content;
  const isLeaving = stage === 'leaving';
  // Kept for the life of the layer, so one that is closed at 0.4 sinks from 0.4 and does not jump
  // to 1 first.
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const move = timing(progress, {
      toValue: isLeaving ? 0 : 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWeb,
    });
    // `finished` is false when the cleanup has stopped the movement. So an opening that is broken
    // off by closing does not settle the layer; only the closing that follows does.
    move.start(({ finished }) => finished && settleLayer(id));
    return () => move.stop();
  }, [id, isLeaving, duration, progress]);

  return (
    <LayerFrame label={content.label} isTop={isTop}>
      <View
        collapsable={false}
        style={styles.content}
        pointerEvents={isLeaving ? 'none' : 'box-none'}
        {...(isLeaving && OUT_OF_REACH)}
      >
        <Backdrop
          progress={progress}
          dim={content.dim}
          colour={content.dimColour}
          onPress={firm ? undefined : onClose}
        />
        <View style={styles.column} pointerEvents="box-none">
          <AboveKeyboard isOnTop={isTop}>
            <Suspense>{draw(progress)}</Suspense>
          </AboveKeyboard>
        </View>
      </View>
    </LayerFrame>
  );
});

// In browsers the content of a closing layer could still be tapped: a double tap would answer twice.
const OUT_OF_REACH = { inert: true };

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: isWeb ? '#DDE4EC' : '#fff' },
  column: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH },
  screens: { backgroundColor: '#fff' },
  content: { flex: 1, alignItems: 'center' },
});
