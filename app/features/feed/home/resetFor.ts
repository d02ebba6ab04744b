import type { RootState } from '../../../core/store/types';
import { selectedKid } from '../../children/selectors';

/** Whatever the home feed shows or depends on, as dates and counts that can be compared. */
export function feedInputs(state: RootState) {
  const { category, feedVideos, kids, language, learn, sync, user } = state;
  const kid = selectedKid(state);
  return {
    kidId: kid?.id,
    language: language.language,
    currentDate: kids.currentDate,
    articles: (language.language === 'es' ? category.articleIds_es : category.articleIds_en).length,
    childDate: kid?.kids_mdate,
    articlesDate: category.mdate,
    tipsDate: category.tips_mdate,
    videosDate: feedVideos.feedVidosMdate,
    classesDate: learn.lmsObjMdate,
    enrolmentsDate: learn.myClassesObjMdate,
    pollsDate: user.userPollModifiedDate,
    countsDate: sync._12HoursSyncLastSynctime,
    isSyncing: sync.syncing,
    hasClasses: learn.lmsObj.topics !== undefined,
  };
}

export type FeedInputs = ReturnType<typeof feedInputs>;

const CONTENT = ['articlesDate', 'tipsDate', 'videosDate'] as const;
const OTHERS = ['childDate', 'classesDate', 'enrolmentsDate', 'pollsDate', 'countsDate'] as const;

/**
 * What the feed does after a change: another child gets its own feed, another day starts at the top, and news for the
 * same child reloads it. A date that appears or goes is no news, else the refresh every 30 seconds would reload the
 * feed for ever. Nor is content of a first sync: the feed has loaded its own already.
 */
export function resetFor(
  before: FeedInputs,
  now: FeedInputs,
): 'end' | 'anew' | 'next day' | 'reload' | 'complete' | undefined {
  if (now.language !== before.language) return 'end'; // another home feed opens once the content has come
  if (now.kidId !== before.kidId) return 'anew';
  if (now.currentDate !== before.currentDate) return 'next day';
  const isNew = (date: (typeof CONTENT | typeof OTHERS)[number]) =>
    Boolean(before[date] && now[date] && before[date] !== now[date]);
  const hasNewContent = now.articles !== before.articles || CONTENT.some(isNew);
  if (OTHERS.some(isNew) || (hasNewContent && !before.isSyncing)) return 'reload';
  if ((before.isSyncing && !now.isSyncing) || (!before.hasClasses && now.hasClasses)) return 'complete';
  return undefined;
}
