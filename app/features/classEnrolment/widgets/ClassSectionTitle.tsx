import { StyleSheet } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { DefaultText } from '../../../widgets';

/** The heading of a section on the page of a class. */
export const ClassSectionTitle = ({ title }: { title: string }) => (
  <DefaultText role="heading" aria-level={2} title={title} style={styles.title} />
);

const styles = StyleSheet.create({
  title: { color: COLORS.class_text_color, fontSize: 20, fontFamily: FONTS.SFUITextBold },
});
