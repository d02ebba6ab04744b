import { FEED_PAGE_COUNT } from '../../config/constants';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { each, number, record, text, wholeList } from '../../data/answers/readers';
import { Http } from '../../data/http';
import type { Page } from '../../widgets/lists/pager';

/** What a parent says of a class. */
export interface ClassReviewRecord {
  id: number;
  first_name: string;
  last_name: string;
  /** Stars. */
  rating: number;
  utc_date_time: string;
  review: string;
}

export const classReviewRecord = record<ClassReviewRecord>({
  ...each(number, 'id', 'rating'),
  ...each(text, 'first_name', 'last_name', 'utc_date_time', 'review'),
});

const reviewsAnswer = record({ data: wholeList(classReviewRecord), count: number });

export interface ReviewsPage extends Page<ClassReviewRecord> {
  /** The number of all reviews, including those that are only stars. */
  total: number;
}

/**
 * A page of reviews, without those that are only stars.
 *
 * @returns undefined when it cannot be loaded
 */
export const fetchReviews =
  (classId: number, offset: number): AppThunk<Promise<ReviewsPage | undefined>> =>
  async (_, getState) => {
    const query = { offset, limit: FEED_PAGE_COUNT };
    const { token } = signedIn(getState());
    const path = `classes/${classId}/reviews`;
    const reply = await Http.get(path, query, { token, reads: reviewsAnswer });
    if (!reply.ok || reply.status !== 200) return undefined;
    const { data, count } = reply.data;
    const rows = data.filter(({ review }) => review);
    return { rows, received: data.length, total: count };
  };
