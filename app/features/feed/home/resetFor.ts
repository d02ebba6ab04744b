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
  };
}

export type FeedInputs = ReturnType<typeof feedInputs>;

const DATES = [
  ...(['childDate', 'articlesDate', 'tipsDate', 'videosDate', 'classesDate', 'enrolmentsDate'] as const),
  ...(['pollsDate', 'countsDate'] as const),
];

/**
 * What a change means for the feed: another child's feed begins anew, news for the same child reload it. A date that
 * comes or goes is no news: the refresh every 30 seconds would otherwise reload without end.
 */
export function resetFor(before: FeedInputs, now: FeedInputs): 'anew' | 'reload' | undefined {
  if (now.kidId !== before.kidId || now.language !== before.language) return 'anew';
  const hasNews =
    now.currentDate !== before.currentDate ||
    now.articles !== before.articles ||
    DATES.some((date) => before[date] && now[date] && before[date] !== now[date]);
  return hasNews ? 'reload' : undefined;
}
