import { StyleSheet } from 'react-native';
import { FONTS, FONTSIZE } from '../../config/constants';
import { strings } from '../../config/strings';
import { AlertText } from '../AlertText';

/** Lies over a film that could not be loaded. */
export const VideoFailure = ({ title = strings('film_does_not_load') }: { title?: string }) => (
  <AlertText title={title} style={styles.text} />
);

const styles = StyleSheet.create({
  text: {
    maxWidth: 300,
    padding: 14,
    borderRadius: 8,
    overflow: 'hidden',
    color: 'white',
    textAlign: 'center',
    fontSize: FONTSIZE.categoryText,
    fontFamily: FONTS.SFUITextMedium,
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
});
