import type { ComponentType } from 'react';
import { Animated, FlatList, type FlatListProps } from 'react-native';

let Animation: ComponentType<FlatListProps<unknown>> | undefined;

/** The toolkit makes its own one at the start of the app, for which all its lists have to run. */
export default function AnimatedFlatList(props: FlatListProps<unknown>) {
  Animation ??= Animated.createAnimatedComponent(FlatList) as ComponentType<FlatListProps<unknown>>;
  return <Animation scrollEventThrottle={0.0001} {...props} />;
}
