import { StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { CustomText } from '../../../widgets';

/** The heading of a group of products. */
export const AfffiliateHeader = ({ title }: { title: string }) => (
  <CustomText role="heading" label={title} style={styles.title} />
);

const styles = StyleSheet.create({
  title: {
    marginVertical: 10,
    textAlign: 'left',
    color: COLORS.headerBlur,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.categoryText,
  },
});
