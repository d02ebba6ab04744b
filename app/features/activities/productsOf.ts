import type { AffiliateRecord } from '../program/affiliates';

/** The public products that name an activity. */
export const productsOf = (activityId: number, affiliates: AffiliateRecord[]): AffiliateRecord[] =>
  affiliates.filter(
    ({ activities, is_public }) => is_public === 1 && (activities ?? '').split(',').includes(String(activityId)),
  );
