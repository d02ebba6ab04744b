import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings, type TextKey } from '../../../config/strings';
import { DefaultText } from '../../../widgets';

/** Takes the place of a report that the user has no right to. */
export const LockedCover = ({ text }: { text: TextKey }) => (
  <View style={styles.cover}>
    <Image source={require('../../../../src/assets/images/v4/lockedGraphic.png')} style={styles.picture} />
    <DefaultText title={strings(text)} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 13, backgroundColor: COLORS.background },
  picture: { width: 70, height: 70 },
  text: { textAlign: 'center', fontSize: FONTSIZE.titleSize, color: COLORS.dropDownText },
});
