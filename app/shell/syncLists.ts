import type { SyncLists } from '../data/sync/lists';
import { getUser } from '../features/accounts/account';
import { myClasses } from '../features/attendedClasses/enrolments';
import { classesPositions } from '../features/attendedClasses/positions';
import { getKids } from '../features/children/kidsActions';
import { getKidsPrograms } from '../features/children/programActions';
import { getClassesBookmarks } from '../features/classCatalogue/bookmarks';
import { topicTags } from '../features/classCatalogue/topicTags';
import { getBookMarkedArticles } from '../features/feed/articleActions';
import {
  articleCounters,
  articles,
  articleTags,
  feedVideoCounters,
  feedVideos,
  tipCounters,
  tips,
} from '../features/feed/contentKinds';
import { getFavouriteFeedVideos } from '../features/feed/feedVideoActions';
import { milestones } from '../features/milestones/contentKind';
import { activities, activityCounters, affiliates, materials } from '../features/program/contentKinds';
import { fetchUserInvitations } from '../features/sharing/invitationsActions';

/** What the sync keeps current. */
export const syncLists = (): SyncLists => ({
  kinds: [articles, articleTags, activities, milestones, materials, affiliates, tips, topicTags, feedVideos],
  counters: [activityCounters, articleCounters, tipCounters, feedVideoCounters],
  family: [getUser, () => getKids(true), getKidsPrograms, fetchUserInvitations],
  user: [myClasses, classesPositions, getBookMarkedArticles, getClassesBookmarks, getFavouriteFeedVideos],
});
