import { Animated, View, type ViewProps } from 'react-native';

interface ScreenProps extends ViewProps {
  enabled?: boolean;
  /** 0 for a page that is covered by another. */
  activityState?: number;
  shouldFreeze?: boolean;
  freezeOnBlur?: boolean;
  homeIndicatorHidden?: boolean;
}

// As on phones a covered page keeps its layout. The toolkit's own screen takes it out of the page: everything in it then
// measures 0, and lists lose the reader's place.
const COVERED = { contentVisibility: 'hidden', visibility: 'hidden' } as object;

function Screen({ enabled, activityState, shouldFreeze, freezeOnBlur, homeIndicatorHidden, ...view }: ScreenProps) {
  return <View {...view} style={[view.style, enabled && activityState === 0 && COVERED]} />;
}

export default Animated.createAnimatedComponent(Screen);
