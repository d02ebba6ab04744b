import { Animated, View, type ViewProps } from 'react-native';
import { COVERED } from './coveredPage';

interface ScreenProps extends ViewProps {
  enabled?: boolean;
  /** 0 for a page that is covered by another. */
  activityState?: number;
  shouldFreeze?: boolean;
  freezeOnBlur?: boolean;
  homeIndicatorHidden?: boolean;
}

/** The toolkit's own screen takes a covered page out of the document. */
function Screen({ enabled, activityState, shouldFreeze, freezeOnBlur, homeIndicatorHidden, ...view }: ScreenProps) {
  return <View {...view} style={[view.style, enabled && activityState === 0 && COVERED]} />;
}

export default Animated.createAnimatedComponent(Screen);
