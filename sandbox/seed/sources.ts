import { activities } from '../content/activities';
import { milestones } from '../content/milestones';
import type { Sources } from '../core/catalogue';
import { articles, articleTags } from './content/articles';
import { classes } from './content/classes';
import { feedVideos } from './content/feedVideos';
import { instructors } from './content/instructors';
import { materials, products } from './content/materials';
import { polls } from './content/polls';
import { tips } from './content/tips';
import { topicPages, topicTags } from './content/topics';

/** All sample content by kind. */
export const sources = (): Sources => ({
  activities,
  milestones: milestones.flatMap((milestone) => milestone.months.map((month) => ({ ...milestone, month }))),
  materials,
  products,
  articleTags,
  articles,
  tips,
  feedVideos,
  polls,
  topicTags,
  topicPages: topicPages.map((page) => ({ ...page, id: page.topic })),
  instructors,
  classes,
});
