import { useEffect, useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { FEED_PAGE_COUNT, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { push } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import type { ClassFields } from '../../../data/database/records';
import { DefaultText, Line } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { ratingOf } from '../../classes/cardRules';
import { type ClassReviewRecord, fetchReviews, type ReviewsPage } from '../reviews';
import { ClassReviewMorePopup } from './ClassReviewMorePopup';
import { ClassSectionTitle } from './ClassSectionTitle';
import { RatingLine } from './RatingLine';
import { ReviewCard } from './ReviewCard';

/** The newest reviews of a class; nothing while its rating is not shown either. */
export function ClassReviews({ selectedClass }: { selectedClass: ClassFields }) {
  const page = useFirstReviews(selectedClass.id);
  const [selectedReview, setSelectedReview] = useState<ClassReviewRecord>();
  if (!page || page.rows.length === 0 || !ratingOf(selectedClass)) return null;
  return (
    <View style={styles.section}>
      <Line customStyle={styles.line} />
      <ClassSectionTitle title={strings('class_reviews')} />
      <RatingLine reviewed={selectedClass} isShort />
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {page.rows.map((review) => (
          <ReviewCard key={review.id} review={review} classReviewMore={setSelectedReview} style={styles.card} />
        ))}
        {page.total > FEED_PAGE_COUNT && (
          <SeeAllTile
            total={page.total}
            onPress={() => push('ClassReviewsList', { selectedClass, classReviews: page.rows })}
          />
        )}
      </ScrollView>
      <ClassReviewMorePopup selectedReview={selectedReview} onClose={() => setSelectedReview(undefined)} />
    </View>
  );
}

function useFirstReviews(classId: number): ReviewsPage | undefined {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState<ReviewsPage>();
  useEffect(() => {
    let isShown = true;
    setPage(undefined);
    dispatch(fetchReviews(classId, 0)).then((first) => isShown && setPage(first));
    return () => {
      isShown = false;
    };
  }, [classId, dispatch]);
  return page;
}

const SeeAllTile = ({ total, onPress }: { total: number; onPress: () => void }) => (
  <Touchable onPress={useSingleTap(onPress)}>
    <ImageBackground source={TILE} style={styles.tile} imageStyle={styles.tilePicture}>
      <DefaultText title={`${strings('see_all')} (${total})`} fontScaling={false} style={styles.tileText} />
      <Icon name="chevron-right" size={22} color="white" />
    </ImageBackground>
  </Touchable>
);

const TILE = require('../../../../src/assets/images/v4/seeAllTile.png');

const EDGE = 16;

const styles = StyleSheet.create({
  section: { gap: 10 },
  line: { marginVertical: 15 },
  row: { marginHorizontal: -EDGE },
  cards: { alignItems: 'flex-start', paddingHorizontal: EDGE, gap: 10 },
  card: { width: 270 },
  tile: { width: 150, height: 130, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  tilePicture: { borderRadius: 8 },
  tileText: { color: 'white', fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
});
