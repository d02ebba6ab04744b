import { useMemo } from 'react';
import { useAppSelector } from '../../../core/store/hooks';
import type { KidRecord } from '../../children/records';
import { isLocked } from '../../milestones/selectors';
import { canShareKid } from '../../sharing/selectors';
import type { FeedEntry } from './feedRecords';

/** Without the cards about what the parent has done already or has no access to, and without polls that are gone. */
export function useShownEntries(entries: readonly FeedEntry[], kid: KidRecord): FeedEntry[] {
  const needsReminder = useAppSelector((state) => state.reminders._wl_reminders[kid.id]?.length === 0);
  const needsFamily = useAppSelector((state) => {
    const users = state.sharedUsers._wl_shared_users[kid.id];
    return users !== undefined && users.length <= 1 && canShareKid(state);
  });
  const isGrowthLocked = useAppSelector(isLocked('growth'));
  const polls = useAppSelector((state) => state.user.userPollData?.data);
  return useMemo(() => {
    const isShown = ({ type, id }: FeedEntry) => {
      if (type === 'reminder') return needsReminder;
      if (type === 'family_sharing') return needsFamily;
      if (type === 'health_stats') return !isGrowthLocked;
      return type !== 'user_poll' || polls?.some((poll) => poll.id === id);
    };
    return entries.filter(isShown);
  }, [entries, needsReminder, needsFamily, isGrowthLocked, polls]);
}
