import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * For a page that begins with a picture behind the clock. When the picture has been scrolled away, texts would run into
 * the clock, so the page draws `ground` over what scrolls.
 */
export function useClockGround(pictureHeight: number) {
  const { top } = useSafeAreaInsets();
  const [isPast, setPast] = useState(false);
  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setPast(nativeEvent.contentOffset.y > pictureHeight - top),
    ground: isPast && <View pointerEvents="none" style={[styles.ground, { height: top }]} />,
  };
}

const styles = StyleSheet.create({
  // a long list lifts its header above its rows
  ground: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, backgroundColor: 'white' },
});
