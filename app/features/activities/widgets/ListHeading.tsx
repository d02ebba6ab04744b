import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

interface ListHeadingProps {
  title: string;
  link: string;
  onPress: () => void;
}

/** The heading of a list, with a link to more or fewer of its kind. */
export const ListHeading = ({ title, link, onPress }: ListHeadingProps) => (
  <View style={styles.row}>
    <DefaultText role="heading" aria-level={1} fontScaling={false} title={title} style={styles.title} />
    <Touchable role="link" onPress={onPress} style={styles.link}>
      <DefaultText fontScaling={false} title={link} style={styles.linkText} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 14,
    paddingVertical: 6,
  },
  title: {
    flexShrink: 1,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.headerBlur,
  },
  link: { paddingHorizontal: 14 },
  linkText: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.subTitleSize, color: COLORS.primary },
});
