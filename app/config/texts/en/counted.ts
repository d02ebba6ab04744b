/** How a word reads for one, and for any other number; the number itself stands before it. */
export interface Counted {
  one: string;
  other: string;
}

/** Words that follow a number. `counted` in `strings.ts` chooses the form. */
export const counted = {
  activites: { one: 'activity', other: 'activities' },
  articles: { one: 'article', other: 'articles' },
  browse_years: { one: 'year', other: 'years' },
  classes: { one: 'CLASS', other: 'CLASSES' },
  classes_completed: { one: 'Class Completed', other: 'Classes Completed' },
  classes_found: { one: 'class found', other: 'classes found' },
  days: { one: 'day', other: 'days' },
  lesson_class: { one: 'Lesson', other: 'Lessons class' },
  lessons: { one: 'Lesson', other: 'Lessons' },
  likes: { one: 'like', other: 'likes' },
  live_classes: { one: 'Live Class', other: 'Live Classes' },
  minutes: { one: 'min', other: 'mins' },
  months: { one: 'Month', other: 'months' },
  monthsOld: { one: 'Month Old', other: 'Months Old' },
  ratings: { one: 'Rating', other: 'Ratings' },
  reviews: { one: 'review', other: 'reviews' },
  sessions: { one: 'Session', other: 'Sessions' },
  shares: { one: 'share', other: 'shares' },
  students: { one: 'Student', other: 'Students' },
  times: { one: 'time', other: 'times' },
  unread_messages: { one: 'UNREAD MESSAGE', other: 'UNREAD MESSAGES' },
  views: { one: 'view', other: 'views' },
  votes: { one: 'vote', other: 'votes' },
  weeks: { one: 'week', other: 'weeks' },
  weeks_pregnant: { one: 'Week Pregnant', other: 'Weeks Pregnant' },
  years: { one: 'year', other: 'years' },
} satisfies Record<string, Counted>;
