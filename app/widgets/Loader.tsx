import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { CustomText } from './texts';

interface LoaderProps {
  loading?: boolean;
  locationAlertMessagePresent?: boolean;
  text?: string;
  activityIndicatorSize?: 'small' | 'large';
}

/** While it is shown, nothing below it can be touched. */
export function Loader({
  loading = false,
  locationAlertMessagePresent = false,
  text = strings('loading'),
  activityIndicatorSize,
}: LoaderProps) {
  if (!loading && !locationAlertMessagePresent) return null;
  return (
    <Modal transparent aria-label={text} supportedOrientations={['portrait', 'landscape']}>
      <View style={styles.screen}>
        <View style={[styles.box, activityIndicatorSize ? styles.fitted : styles.fixed]} role="status" aria-busy>
          <CustomText label={text} style={styles.text} />
          <ActivityIndicator size={activityIndicatorSize ?? 'large'} color={COLORS.tick_color} aria-hidden />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000040' },
  box: { backgroundColor: 'white', borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  fixed: { minWidth: 100, minHeight: 100, padding: 10 },
  fitted: { paddingVertical: 15, paddingHorizontal: 10 },
  text: { fontSize: FONTSIZE.titleSize, marginBottom: 10 },
});
