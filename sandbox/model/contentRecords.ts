/*
 * Turns catalogue entries of activities, milestones, materials, products, articles, tips and feed
 * videos into the records of answers. Texts in two languages are narrowed to the one asked for or
 * sent as a pair of fields, depending on the kind; articles and tips have a single language of
 * their own. Views, likes and shares are the sample's numbers plus what users added, read from the
 * state through added. The records pass through answered together with their entry and language.
 */
import {
  type ActivityContent,
  type ArticleContent,
  type FeedVideoContent,
  type Lang,
  MILESTONE_GROUPS,
  type Place,
  type ProductContent,
  type TipContent,
} from '../content/types';
import { answered, type Contents, type Entry } from '../core/catalogue';
import { secondsLater } from '../core/dates';
import type { State } from '../core/state';
import { categoryName } from './categories';
import { added } from './counts';

const PLACES: Place[] = ['home', 'table', 'outside', 'car', 'mealtime', 'social'];
const FIRST_PUBLICATION = '2023-06-01 08:00:00';
const DAY_IN_SECONDS = 86_400;

const flag = (value: boolean) => (value ? 1 : 0);

export function activityRecord(entry: Entry<ActivityContent>, lang: Lang, media: string) {
  const { content } = entry;
  // Names may begin with "milestone_" or "milestones_". The beginning is cut off here and from the
  // keys below, so that both spellings meet; the record still carries the full key.
  const groups = new Set(content.groups.map((name) => name.replace(/^milestones?_/, '')));
  // An activity carries a flag for each place and each milestone group, 0 where it does not apply,
  // so the set of keys is the same for all activities.
  return answered(entry, lang, {
    id: entry.id,
    title: content.title.en,
    title_es: content.title.es,
    category: categoryName(content.category, lang),
    month: content.month,
    order: entry.id,
    public: flag(content.public !== false),
    milestones: content.milestones.join(','),
    vimeo_sd: `${media}/videos/activities/category-${content.category}.mp4`,
    activity_label: typeof content.label === 'string' ? content.label : content.label[lang],
    objective: content.objective[lang],
    description: content.description[lang],
    materials: content.materials[lang],
    view_count: content.views ?? 0,
    ...Object.fromEntries(PLACES.map((place) => [`key_${place}`, flag(content.places.includes(place))])),
    ...Object.fromEntries(MILESTONE_GROUPS.map((key) => [key, flag(groups.has(key.replace(/^milestones?_/, '')))])),
  });
}

/** Milestones go out in groups by month, and in these by category. */
export function milestoneGroups(entries: Entry<Contents['milestones']>[], lang: Lang) {
  // Two levels: a month holds sections, and a section holds the records of one category.
  const groups: { key: number; data: { title: string; data: { id: number }[] }[] }[] = [];
  for (const entry of entries) {
    const { month, category, title, public: isPublic } = entry.content;
    const sectionTitle = categoryName(category, lang, true);
    const record = answered(entry, lang, {
      id: entry.id,
      title: title[lang],
      month,
      category: sectionTitle,
      group_category: category,
      is_public: flag(isPublic !== false),
    });
    // Grouping reads month and category from the finished record rather than from the content, so
    // a record stands under the values that it shows.
    const group = findOrAdd(groups, ({ key }) => key === record.month, { key: record.month, data: [] });
    const section = findOrAdd(group.data, (other) => other.title === record.category, {
      title: record.category,
      data: [],
    });
    section.data.push(record);
  }
  // Only the months are sorted; sections and their records stay in the order in which the entries
  // came.
  return groups.sort((a, b) => a.key - b.key);
}

/**
 * Returns the object that stands in the list, not a copy, so what the caller pushes into its data
 * ends up in the list. The missing item is built for each call and dropped if one is found.
 */
function findOrAdd<T>(list: T[], fits: (item: T) => boolean, missing: T): T {
  const found = list.find(fits);
  if (found) return found;
  list.push(missing);
  return missing;
}

export function materialRecord(entry: Entry<Contents['materials']>, lang: Lang) {
  const { month, type, name } = entry.content;
  return answered(entry, lang, { id: entry.id, month, type, name: name[lang], mdate: entry.date });
}

/**
 * Names and descriptions go out in both languages whatever lang is; it is only handed on to
 * answered.
 */
export function productRecord(entry: Entry<ProductContent>, lang: Lang, media: string) {
  const { name, description, brand, url, activities, months, category, public: isPublic } = entry.content;
  return answered(entry, lang, {
    id: entry.id,
    name_en: name.en,
    name_es: name.es,
    description_en: description.en,
    description_es: description.es,
    brand,
    image_medium: `${media}/images/products/${entry.content.id}.png`,
    url,
    activities,
    months,
    category,
    is_public: flag(isPublic !== false),
    mdate: entry.date,
  });
}

export function articleRecord(entry: Entry<ArticleContent>, state: State, media: string) {
  const { content } = entry;
  // The publication date follows from the id: article 851 leaves 251 after division by 300, so it
  // is dated 251 days after the first publication, on 2024-02-07. Ids that are 300 apart share a
  // date. In the html, each {media} is replaced by the address given.
  return answered(entry, content.lang, {
    id: entry.id,
    title: content.title,
    html: content.html.replaceAll('{media}', media),
    category: categoryName(content.category, content.lang),
    author: content.author,
    pdate: secondsLater(FIRST_PUBLICATION, (content.id % 300) * DAY_IN_SECONDS),
    image: `./images/articles/${content.id}.png`,
    age_start: content.ageStart,
    age_end: content.ageEnd,
    content_ids: positions(content.activities),
    tags_ids: (content.tags ?? []).join(','),
    related_article_ids: (content.related ?? []).join(','),
    day: '',
    is_public: flag(content.public !== false),
    view_count: (content.views ?? 0) + added(state, 'articles', entry.id, 'views'),
    shared_count: (content.shares ?? 0) + added(state, 'articles', entry.id, 'shares'),
    mdate: entry.date,
  });
}

/** Related activities with their places in the row: [{"91":1},{"69":2}] */
const positions = (activities: number[] = []) =>
  activities.length === 0 ? '' : JSON.stringify(activities.map((id, at) => ({ [id]: at + 1 })));

/**
 * Counts are looked up by entry.id, while the image is named by content.id.
 */
export function tipRecord(entry: Entry<TipContent>, state: State) {
  const { content } = entry;
  return answered(entry, content.lang, {
    id: entry.id,
    name: content.text,
    categories_id: content.category,
    category_name: categoryName(content.category, content.lang),
    image_name: `./images/tips/${content.id}.png`,
    day: '',
    is_public: 1,
    shared_count: (content.shares ?? 0) + added(state, 'tips', entry.id, 'shares'),
    liked_count: (content.likes ?? 0) + added(state, 'tips', entry.id, 'likes'),
    link: content.link ?? '',
    mdate: entry.date,
  });
}

/**
 * The kind given to added is part of the key of the counter, so it must be spelled as in the call
 * of count; under another spelling the users' views and shares would read as 0.
 */
export function feedVideoRecord(entry: Entry<FeedVideoContent>, lang: Lang, state: State, media: string) {
  const { content } = entry;
  return answered(entry, lang, {
    id: entry.id,
    name: content.name[lang],
    category_name: categoryName(content.category, lang),
    image_name: `feed-${content.id}.png`,
    video_url: `${media}/videos/feed/${content.id}.mp4`,
    link: content.link ?? '',
    shared_count: (content.shares ?? 0) + added(state, 'feedVideos', entry.id, 'shares'),
    view_count: (content.views ?? 0) + added(state, 'feedVideos', entry.id, 'views'),
    mdate: entry.date,
  });
}
