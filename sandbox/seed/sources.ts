import { activities } from '../content/activities';
import { articles } from '../content/articles';
import { articleTags } from '../content/articleTags';
import { classes } from '../content/classes';
import { feedVideos } from '../content/feedVideos';
import { instructors } from '../content/instructors';
import { materials } from '../content/materials';
import { milestones } from '../content/milestones';
import { polls } from '../content/polls';
import { products } from '../content/products';
import { tips } from '../content/tips';
import { topicPages, topicTags } from '../content/topics';
import type { Sources } from '../core/catalogue';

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
