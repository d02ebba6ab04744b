import { counted, strings } from '../../config/strings';
import type { ShownClass } from './cardRules';

/** A rating in half stars. From nine tenths on it counts as the next whole star. */
export function getAvgStar(rating: number): number | string {
  const whole = Math.floor(rating);
  if (rating < whole + 0.5) return whole;
  return rating < whole + 0.9 ? `${whole}.5` : whole + 1;
}

export const getuserReviewBasedAvgRating = (hasReviews: boolean, rating: number): number => (hasReviews ? rating : 0);

export const getReviewText = (hasReviews: boolean, reviewed: { total_reviews_count: number | string }): string =>
  hasReviews ? counted(Math.trunc(Number(reviewed.total_reviews_count)), 'reviews') : strings('Review_this_class');

export interface ShownRating {
  /** "4.5", or "4" for a whole number. */
  average: string;
  stars: number;
  reviews: number;
}

/** A few reviews show only when they are good. */
export function ratingOf(reviewed: Pick<ShownClass, 'avg_rating' | 'total_reviews_count'>): ShownRating | undefined {
  const reviews = Math.trunc(Number(reviewed.total_reviews_count) || 0);
  const average = Number(reviewed.avg_rating) || 0;
  if (reviews < 1 || (reviews < 6 && average <= 4)) return undefined;
  const rounded = Math.round(average * 10) / 10;
  return { average: String(rounded), stars: Number(getAvgStar(rounded)), reviews };
}
