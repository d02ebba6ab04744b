/*
 * Covers the screen with a dimmed layer that holds a text and a spinner, for as long as either of
 * two flags is true. The layer's progress drives the opacity of the box, so both fade together.
 */
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { Layer } from './layers/Layer';
import { CustomText } from './texts';

interface LoaderProps {
  loading?: boolean;
  locationAlertMessagePresent?: boolean;
  /**
   * The default is looked up at each render that brings no text, not once at load.
   */
  text?: string;
  /**
   * Also changes the box: left out, the spinner is large in a box of at least 100 by 100; given,
   * even as `large`, the box shrinks to its content.
   */
  activityIndicatorSize?: 'small' | 'large';
}

/** While it is shown, nothing below it can be touched. */
export function Loader({
  loading = false,
  locationAlertMessagePresent = false,
  text = strings('loading'),
  activityIndicatorSize,
}: LoaderProps) {
  return (
    <Layer visible={loading || locationAlertMessagePresent} label={text} duration={100} dim={0.25}>
      {(progress) => (
        <Animated.View style={[styles.screen, { opacity: progress }]}>
          <View style={[styles.box, activityIndicatorSize ? styles.fitted : styles.fixed]} role="status" aria-busy>
            <CustomText label={text} style={styles.text} />
            <ActivityIndicator size={activityIndicatorSize ?? 'large'} color={COLORS.tick_color} aria-hidden />
          </View>
        </Animated.View>
      )}
    </Layer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { backgroundColor: 'white', borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  fixed: { minWidth: 100, minHeight: 100, padding: 10 },
  fitted: { paddingVertical: 15, paddingHorizontal: 10 },
  text: { fontSize: FONTSIZE.titleSize, marginBottom: 10 },
});
