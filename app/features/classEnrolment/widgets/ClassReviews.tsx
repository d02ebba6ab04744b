import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FEED_PAGE_COUNT } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import type { ClassFields } from '../../../data/database/records';
import { Line } from '../../../widgets';
import { CardRow } from '../../../widgets/CardRow';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { ratingOf } from '../../classCatalogue/ratings';
import { SeeAllTile } from '../../classCatalogue/widgets/SeeAllTile';
import { type ClassReviewRecord, fetchReviews, type ReviewsPage } from '../reviews';
import { ClassReviewMorePopup } from './ClassReviewMorePopup';
import { ClassSectionTitle } from './ClassSectionTitle';
import { RatingLine } from './RatingLine';
import { ReviewCard } from './ReviewCard';

/** The newest reviews of a class; nothing while its rating is not shown either. */
export function ClassReviews({ selectedClass }: { selectedClass: ClassFields }) {
  const page = useFirstReviews(selectedClass.id);
  const [selectedReview, setSelectedReview] = useState<ClassReviewRecord>();
  const openAll = useSingleTap(() => pushScreen('ClassReviewsList', { selectedClass, classReviews: page?.rows }));
  if (!page || page.rows.length === 0 || !ratingOf(selectedClass)) return null;
  return (
    <View style={styles.section}>
      <Line customStyle={styles.line} />
      <ClassSectionTitle title={strings('class_reviews')} />
      <RatingLine reviewed={selectedClass} isShort />
      <CardRow edge={EDGE} tabIndex={0} contentContainerStyle={styles.cards}>
        {page.rows.map((review) => (
          <ReviewCard key={review.id} review={review} classReviewMore={setSelectedReview} style={styles.card} />
        ))}
        {page.total > FEED_PAGE_COUNT && (
          <SeeAllTile title={strings('class_reviews')} count={page.total} width={150} height={130} onPress={openAll} />
        )}
      </CardRow>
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

/** The page's own margin. */
const EDGE = 16;

const styles = StyleSheet.create({
  section: { gap: 10 },
  line: { marginVertical: 15 },
  cards: { alignItems: 'flex-start' },
  card: { width: 270 },
});
