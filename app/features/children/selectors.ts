import type { RootState } from '../../core/store/types';
import type { KidRecord, NoKid } from './records';

export const isKid = (kid: KidRecord | NoKid | null | undefined): kid is KidRecord => kid?.id !== undefined;

/** The selected child; undefined when none is. */
export function selectedKid({ kids }: RootState): KidRecord | undefined {
  return isKid(kids.kid) ? kids.kid : undefined;
}
