import { _wl_categories } from '../../../config/catalogue/categories';
import type { Language } from '../../../config/strings';
import { searchable, testQuery } from '../../../core/helpers/texts';
import type { ArticleOutline } from '../../../data/database/articles';
import type { ArticleTag } from '../category';
import { articleAgeGroups, PRENATAL } from './ageGroups';

/** The name for all categories in an older release. */
const entryOf = (name: string) =>
  _wl_categories.find(({ language }) => language.en === name || language.es === name) ?? _wl_categories[0];

/** A category's name in the current language, whichever language it was chosen in. */
export const getCategory = (name: string, language: Language): string => entryOf(name)?.language[language] ?? name;

export interface ArticleFilter {
  position: number;
  category: string;
  tag?: ArticleTag;
  language: Language;
}

/** @param articles those of the position: the bookmarked ones, else all */
export function getFilteredArticles(
  articles: readonly ArticleOutline[],
  { position, category, tag, language }: ArticleFilter,
): ArticleOutline[] {
  const group = position >= PRENATAL ? articleAgeGroups[position] : undefined;
  const isAnyCategory = !category || entryOf(category)?.id === 0;
  const name = getCategory(category, language);
  const isAnyTag = !tag?.id || tag.id === -1;
  return articles.filter(
    (article) =>
      (!group || (article.age_start <= group.to && article.age_end >= group.from)) &&
      (isAnyCategory || article.category === name) &&
      (isAnyTag || (article.tags_ids ?? '').split(',').some((id) => id !== '' && Number(id) === Number(tag.id))),
  );
}

/** The tags that a search text may mean. */
export function findKeyword(query: string, tags: readonly ArticleTag[]): ArticleTag[] {
  const text = searchable(query);
  if (!testQuery(text)) return [];
  return tags.filter(({ name }) => searchable(name).includes(text.trim()));
}
