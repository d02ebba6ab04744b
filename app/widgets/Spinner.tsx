import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { COLORS } from '../config/constants';
import { strings } from '../config/strings';

/** Shown while something is loading. */
export const Spinner = (look: Pick<ActivityIndicatorProps, 'size' | 'style'>) => (
  <ActivityIndicator color={COLORS.tick_color} aria-label={strings('loading')} {...look} />
);
