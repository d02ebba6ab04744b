import { strings } from '../../config/strings';

/** A rating in half stars. From nine tenths on it counts as the next whole star. */
export function getAvgStar(rating: number): number | string {
  const whole = Math.floor(rating);
  if (rating < whole + 0.5) return whole;
  return rating < whole + 0.9 ? `${whole}.5` : whole + 1;
}

export const getuserReviewBasedAvgRating = (hasReviews: boolean, rating: number): number => (hasReviews ? rating : 0);

export const getReviewText = (hasReviews: boolean, reviewed: { total_reviews_count: number | string }): string =>
  hasReviews
    ? `${Math.trunc(Number(reviewed.total_reviews_count))} ${strings('reviews')}`
    : strings('Review_this_class');
