export { COLORS } from './colours';
export { FONTSIZE, normalize } from './fontSizes';
export { FONTS } from './fonts';

// Formats for `formatDate`.
export const DATE_FORMAT = 'YYYY-MM-DD HH:mm:ss';
export const TODAY_DATE_FORMAT = 'YYYY-MM-DD';
export const DATE_FORMAT1 = 'YYYY/MM/DD HH:mm:ss';
export const VITALS_FORMAT = 'MMM DD,YYYY';
export const DATE_OF_BIRTH_FORMAT = 'MMMM Do, YYYY';
export const loyalty_program_time_format = 'hh:mm A';

// Milliseconds for which a request waits for its answer.
export const ANSWERS_WITHIN = 20_000;

// The server's clock: calendar days of the program begin and end there.
export const TIME_ZONE = 'America/Los_Angeles';
// Hours, minutes and seconds between two content syncs.
export const SYNC_TIME = '12:00:00';
export const VIDEO_STREAM_INTERVAL = 60000;
// Milliseconds after which the server is no longer at work on a request that has had no answer.
export const AT_WORK = 30_000;
// An answer may come from a copy of the server's that is so many milliseconds old.
export const ANSWER_AGE = 15_000;

// Ages of the activity program, in months.
export const WL_MIN_AGE = 0;
export const WL_MAX_AGE = 40;
export const _wl_max_age = WL_MAX_AGE;

export const FEED_PAGE_COUNT = 10;
export const ON_DEMAND = 'on-demand';

// Counters of articles and tips, named like their columns in the content database.
export const VIEW_COUNT = 'view_count';
export const SHARED_COUNT = 'shared_count';
export const LIKED_COUNT = 'liked_count';
export const DECREMENT_TIP_LIKE = 'decrement_tip_like';
export const TYPE_ACTIVITY_COMPLETED = 'act_completed';
export const TYPE_VIDEO = 'vid';

export const FLEX_START = 'flex-start';
export const FLEX_SPACE_BETWEEN = 'space-between';

// An app that is updated from a build before these loads that content again.
export const DEV_BUILD_NUMBER = '334';
export const PROD_BUILD_NUMBER = '40631';
export const DEV_BUILD_EXERCISE = '156';
export const PROD_BUILD_NUMBER_EXERCISE = '40504';
export const DEV_BUILD_CLASSES = '536';
export const PROD_BUILD_NUMBER_CLASSES = '40767';
export const DEV_BUILD_TEACHER = '536';
export const PROD_BUILD_NUMBER_TEACHER = '40731';
export const DEV_BUILD_TIPS = '536';
export const PROD_BUILD_NUMBER_TIPS = '40731';
export const DEV_BUILD_CLEAR_RECENT_CLASSES = '494';
export const PROD_BUILD_CLEAR_RECENT_CLASSES = '40724';

// Topics as web links name them, in any case.
export const topicTagsMapping = [
  { id: 10, name: 'SupportingDevelopment' },
  { id: 9, name: 'sleep' },
  { id: 8, name: 'PottyTraining' },
  { id: 7, name: 'Parenting' },
  { id: 6, name: 'MommyMe' },
  { id: 5, name: 'ParentWellness' },
  { id: 4, name: 'FeedingNutrition' },
  { id: 3, name: 'EmotionsBehavior' },
  { id: 2, name: 'ChildSafety' },
  { id: 1, name: 'BabyCare' },
];

export const APP_SIGNUP_VERSION = '1';
export const APP_START_VERSION = '1';
export const TERMS_OF_USE_VERSION = '2.1';
