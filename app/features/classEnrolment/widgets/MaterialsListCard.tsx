import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';

interface MaterialsListCardProps {
  materials: string;
  titleBold?: boolean;
}

/** What a parent needs for a class. */
export const MaterialsListCard = ({ materials, titleBold = false }: MaterialsListCardProps) => (
  <View style={styles.card}>
    <DefaultText title={strings('class_materials')} style={[styles.title, titleBold && styles.bold]} />
    <View style={styles.row}>
      <Image source={PICTURE} style={styles.picture} tintColor={COLORS.primary} aria-hidden />
      <View style={styles.list}>
        <HtmlView html={materials || strings('no_materials_required')} style={styles.text} />
      </View>
    </View>
  </View>
);

const PICTURE = require('../../../../src/assets/images/v4/materials.png');

const styles = StyleSheet.create({
  card: { gap: 10 },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSizeHeading },
  bold: { fontFamily: FONTS.SFUITextBold },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 43, height: 43 },
  list: { flex: 1, justifyContent: 'center' },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.4 },
});
