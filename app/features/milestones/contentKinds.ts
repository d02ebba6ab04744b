import type { RootState } from '../../core/store/types';
import type { ContentKind } from '../../data/sync/contentKind';
import {
  clearMilestoneSyncValues,
  fetchMilestonesFailed,
  insertOrUpdateMilestones,
  type MilestonesReply,
  milestonesIn,
  milestonesReply,
} from './catalogueActions';

const MONTHS_OF_AN_OLD_CATALOGUE = 25;

function nothingShows({ milestones }: RootState): boolean {
  const section = milestones.milestones[0]?.data?.[0];
  return !!section && !section.data?.some((item) => item.is_public === 0 || item.is_public === 1);
}

export const milestonesKind: ContentKind<MilestonesReply> = {
  path: 'milestones',
  reads: milestonesReply,
  shownBy: { routes: ['MilestonesTab', 'My Child'], otherwise: 'next' },
  everything: { syncCount: 0, mdate: '' },
  held: (state) => ({ syncCount: state.milestones.milestoneSyncCount, mdate: state.milestones.mdate }),
  count: (body) => body.count,
  size: (body) => milestonesIn(body.data),
  store: insertOrUpdateMilestones,
  forget: clearMilestoneSyncValues,
  failed: fetchMilestonesFailed,
  isBroken: nothingShows,
  isOutdated: (state) => state.milestones.milestones.length === MONTHS_OF_AN_OLD_CATALOGUE,
};
