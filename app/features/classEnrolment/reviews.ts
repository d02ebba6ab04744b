import { FEED_PAGE_COUNT } from '../../config/constants';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import type { Page } from '../../widgets/lists/pager';

/** What a parent says of a class. */
export interface ClassReviewRecord {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
  /** Stars. */
  rating?: number | null;
  utc_date_time?: string | null;
  review?: string | null;
}

export interface ReviewsPage extends Page<ClassReviewRecord> {
  /** How many reviews the class has in all, with those that are only stars. */
  total: number;
}

/** A page of reviews, without those that are only stars. @returns nothing when it cannot be had */
export const fetchReviews =
  (classId: number, offset: number): AppThunk<Promise<ReviewsPage | undefined>> =>
  async (_, getState) => {
    const query = { offset, limit: FEED_PAGE_COUNT };
    const { token } = signedIn(getState());
    const path = `classes/${classId}/reviews`;
    const reply = await Http.get<{ data?: ClassReviewRecord[]; count?: number }>(path, query, { token });
    if (!reply.ok || reply.status !== 200 || !reply.data.data) return undefined;
    const { data, count = 0 } = reply.data;
    const rows = data.filter(({ review }) => review);
    return { rows, received: data.length, total: count };
  };
