import { type ColorValue, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { LIVE, useAnnounced } from '../platform/announce';
import { DefaultText } from './texts';

interface FieldErrorProps {
  error?: string;
  /** The colour of the card behind the field. */
  background: ColorValue;
}

/** The line under a field that says what is wrong. */
export function FieldError({ error, background }: FieldErrorProps) {
  useAnnounced(error);
  return (
    <View style={{ backgroundColor: background }} {...LIVE}>
      {!!error && <DefaultText title={error} style={styles.error} />}
    </View>
  );
}

const styles = StyleSheet.create({
  error: {
    color: COLORS.colorRed,
    fontSize: FONTSIZE.headerSubTitle,
    fontFamily: FONTS.SFUITextRegular,
    textAlign: 'left',
    marginTop: 5,
  },
});
