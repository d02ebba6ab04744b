import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';

const timing = { animation: 'timing', config: { duration: 1200, easing: Easing.out(Easing.poly(4)) } } as const;

/** The screen rises from below the bottom edge, and sinks again. */
export const BottomToTopAnimation: StackNavigationOptions = {
  transitionSpec: { open: timing, close: timing },
  cardStyleInterpolator: ({ current, layouts }) => ({
    cardStyle: {
      transform: [
        {
          translateY: current.progress.interpolate({ inputRange: [0, 1], outputRange: [layouts.screen.height, 0] }),
        },
      ],
    },
  }),
};
