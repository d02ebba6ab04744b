import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { IconButton } from '../../../widgets/Touchable';
import { Text } from '../../../widgets/texts';

/** Tells the parents of an older child whom the program is made for. */
export const ActivityBanner = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.banner}>
    <Image
      source={require('../../../../src/assets/images/v4/program_banner.png')}
      style={styles.picture}
      resizeMode="contain"
    />
    <Text style={styles.text}>
      <Text style={styles.bold}>{strings('program_banner_txt1')}</Text>
      {strings('program_banner_txt2')}
    </Text>
    <IconButton
      name="close"
      size={30}
      color={COLORS.subSideHeader}
      label={strings('close')}
      hitSlop={50}
      onPress={onClose}
    />
  </View>
);

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, backgroundColor: COLORS.primary_100 },
  picture: { width: 100, height: 100 },
  text: { flex: 1, color: COLORS.class_text_color, fontFamily: FONTS.fontDefault, fontSize: FONTSIZE.bodyText },
  bold: { fontFamily: FONTS.SFUITextBold },
});
