import type { AffiliateRecord } from '../program/affiliates';

/** The public products that name an activity. */
export const productsOf = (activityId: number, affiliates: AffiliateRecord[]): AffiliateRecord[] =>
  affiliates.filter(
    ({ activities, is_public }) => is_public === 1 && (activities ?? '').split(',').includes(String(activityId)),
  );

/** The public products for a month of age: toys, basics, then those of the first other category. */
export function productsOfMonth(month: number, products: readonly AffiliateRecord[]): AffiliateRecord[] {
  const found = products.filter(
    ({ months, is_public }) => Number(is_public) === 1 && (months ?? '').split(',').includes(String(month)),
  );
  const other = found.find(({ category }) => category !== 'Toys' && category !== 'Basics')?.category;
  return ['Toys', 'Basics', other].flatMap((shown) => found.filter(({ category }) => category === shown));
}
