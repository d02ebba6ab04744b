import type { SyncLists } from '../data/sync/lists';
import { getUser } from '../features/accounts/account';
import { myClasses } from '../features/attendedClasses/enrolments';
import { classesPositions } from '../features/attendedClasses/positions';
import { getKids } from '../features/children/kidsActions';
import { getKidsPrograms } from '../features/children/programActions';
import { getClassesBookmarks } from '../features/classCatalogue/bookmarks';
import { topicTagsKind } from '../features/classCatalogue/contentKinds';
import { getBookMarkedArticles } from '../features/feed/articleActions';
import {
  articleCounters,
  articlesKind,
  articleTagsKind,
  feedVideoCounters,
  feedVideosKind,
  tipCounters,
  tipsKind,
} from '../features/feed/contentKinds';
import { getFavouriteFeedVideos } from '../features/feed/feedVideoActions';
import { milestonesKind } from '../features/milestones/contentKinds';
import { activitiesKind, activityCounters, affiliatesKind, materialsKind } from '../features/program/contentKinds';
import { fetchUserInvitations } from '../features/sharing/invitationsActions';

/** What the sync keeps current. */
export const syncLists = (): SyncLists => ({
  kinds: [
    articlesKind,
    articleTagsKind,
    activitiesKind,
    milestonesKind,
    materialsKind,
    affiliatesKind,
    tipsKind,
    topicTagsKind,
    feedVideosKind,
  ],
  counters: [activityCounters, articleCounters, tipCounters, feedVideoCounters],
  family: [getUser, () => getKids(true), getKidsPrograms, fetchUserInvitations],
  user: [myClasses, classesPositions, getBookMarkedArticles, getClassesBookmarks, getFavouriteFeedVideos],
});
