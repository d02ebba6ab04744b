import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import type { Language } from '../../../config/strings';
import { openLink } from '../../../platform/openLink';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';
import type { AffiliateRecord } from '../../program/affiliates';

interface ProductRowProps {
  product: AffiliateRecord;
  language: Language;
}

/** A recommended product. A tap opens its page outside the app. */
export const ProductRow = memo(function ProductRow({ product, language }: ProductRowProps) {
  const { name_en, name_es, description_en, description_es } = product;
  const [name, description] = language === 'en' ? [name_en, description_en] : [name_es, description_es];
  return (
    <Touchable role="link" style={styles.card} onPress={() => openLink(product.url)}>
      <View style={styles.pictureSide}>
        <Image source={{ uri: product.image_medium }} style={styles.picture} resizeMode="contain" />
      </View>
      <View style={styles.texts}>
        <HtmlView html={name} style={styles.name} />
        <HtmlView html={product.brand} style={styles.small} />
        <View style={styles.gap} />
        <HtmlView html={description} style={styles.small} />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(41,51,64,0.16)',
  },
  pictureSide: {
    width: '35%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: COLORS.product_border,
  },
  picture: { width: 100, height: 100 },
  texts: {
    flex: 1,
    padding: 12,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: COLORS.light_blue_background,
  },
  name: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.subTitleSize },
  small: { fontSize: FONTSIZE.bodyText, lineHeight: FONTSIZE.bodyText * 1.4, color: COLORS.slateGray },
  gap: { height: 20 },
});
