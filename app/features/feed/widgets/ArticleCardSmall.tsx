import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { Card, CategoryImage, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { pngAddress } from '../pngPicture';

interface ArticleCardSmallProps {
  article: { title: string; image: string; category: string };
  onPress: () => void;
}

/** An article in a row of others. */
export const ArticleCardSmall = ({ article: { title, image, category }, onPress }: ArticleCardSmallProps) => (
  <Card style={styles.card}>
    <Touchable onPress={onPress}>
      <View style={styles.picture}>
        {image !== '' && <Image source={{ uri: pngAddress(image) }} style={styles.fill} aria-hidden />}
      </View>
      <View style={styles.texts}>
        <View style={styles.category}>
          <CategoryImage category={category} />
          <DefaultText title={category} numberOfLines={1} style={styles.categoryName} />
        </View>
        <DefaultText title={title} numberOfLines={1} style={styles.title} />
      </View>
    </Touchable>
  </Card>
);

const styles = StyleSheet.create({
  card: { width: 221, padding: 0, borderRadius: 10, overflow: 'hidden' },
  picture: { height: 114, backgroundColor: COLORS.articleBg },
  fill: { width: '100%', height: '100%' },
  texts: { padding: 10, gap: 6 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  categoryName: { flex: 1, fontSize: FONTSIZE.tabLabel, color: COLORS.feedVideoCategoryColor },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
});
