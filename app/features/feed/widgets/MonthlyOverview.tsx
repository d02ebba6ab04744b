import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { nameOrBaby } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { openArticle } from '../openArticle';
import { pngAddress } from '../pngPicture';
import { shareArticle } from '../share';
import type { ShownArticle } from './ArticleListCard';
import { CardPicture } from './CardPicture';
import { PictureBand, ShareControl } from './PictureBand';

/** An article about what the child's present month brings. */
export function MonthlyOverview({ article }: { article: Pick<ShownArticle, 'id' | 'image'> }) {
  const dispatch = useAppDispatch();
  const name = useAppSelector((state) => nameOrBaby(selectedKid(state)));
  const text = `${strings('monthly_overview_text')}${name}${strings('this_month_overview')}`;
  return (
    <Card style={styles.card}>
      <Touchable label={text} onPress={() => openArticle(article.id)}>
        <CardPicture address={article.image ? pngAddress(article.image) : undefined} />
        <View style={styles.row}>
          <Image
            source={require('../../../../src/assets/images/v4/calendar.png')}
            tintColor={COLORS.blueColor}
            style={styles.calendar}
            aria-hidden
          />
          <DefaultText title={text} style={styles.text} />
        </View>
      </Touchable>
      <PictureBand label={strings('Monthly_Overview')}>
        <ShareControl onPress={() => dispatch(shareArticle(article.id))} />
      </PictureBand>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  calendar: { width: 35, height: 35 },
  text: {
    flex: 1,
    marginLeft: 12,
    paddingLeft: 12,
    borderLeftWidth: 1,
    borderLeftColor: COLORS.separator,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.35,
    color: COLORS.titleText,
  },
});
