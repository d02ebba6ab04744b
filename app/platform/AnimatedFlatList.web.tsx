import type { ComponentType } from 'react';
import type { FlatListProps } from 'react-native';

let Animation: ComponentType<FlatListProps<unknown>> | undefined;

/** The toolkit makes its own one at the start of the app, for which all its lists have to run. An `import` would do the same. */
export default function AnimatedFlatList(props: FlatListProps<unknown>) {
  if (!Animation) {
    const { Animated, FlatList }: typeof import('react-native') = require('react-native');
    Animation = Animated.createAnimatedComponent(FlatList) as ComponentType<FlatListProps<unknown>>;
  }
  return <Animation scrollEventThrottle={0.0001} {...props} />;
}
