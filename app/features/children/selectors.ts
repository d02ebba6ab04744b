import { today } from '../../core/helpers/dates';
import type { RootState } from '../../core/store/types';
import type { KidRecord, NoKid } from './records';

export const isKid = (kid: KidRecord | NoKid | null | undefined): kid is KidRecord => kid?.id !== undefined;

/** The selected child; undefined when none is. */
export function selectedKid({ kids }: RootState): KidRecord | undefined {
  return isKid(kids.kid) ? kids.kid : undefined;
}

/**
 * False while the account may have children that the app does not know: after a sign-in, or when a new one has not been
 * sent back yet.
 */
export const areKidsKnown = ({ kids }: RootState) => kids.kidsLastFetchDatetime !== undefined && !kids.awaited;

/** The day that marks count for: the one the program's pages stand on, but never one that is still to come. */
export function dayOfMarks({ kids }: RootState): string {
  const isToCome = kids.tdate > today();
  return isToCome ? today() : kids.tdate;
}
