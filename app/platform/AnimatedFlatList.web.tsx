import type { ComponentType } from 'react';
import type { FlatListProps } from 'react-native';

let Animation: ComponentType<FlatListProps<unknown>> | undefined;

/**
 * React Native for browsers makes its own at the app's start, which loads the code of all its lists. So would an
 * `import` here.
 */
export default function AnimatedFlatList(props: FlatListProps<unknown>) {
  if (!Animation) {
    const { Animated, FlatList }: typeof import('react-native') = require('react-native');
    Animation = Animated.createAnimatedComponent(FlatList) as ComponentType<FlatListProps<unknown>>;
  }
  return <Animation scrollEventThrottle={0.0001} {...props} />;
}
