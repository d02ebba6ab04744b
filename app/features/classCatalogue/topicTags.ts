import type { Language } from '../../config/strings';
import type { TopicTagRecord } from './records';

/** The tag's name in a language; there is no other language to fall back to. */
export function getTopicTitle(language: Language, tag: Partial<TopicTagRecord> | undefined): string {
  return (language === 'es' ? tag?.category_name_es : tag?.category_name_en) || '';
}

/** The same in capitals. */
export const getTopic = (tag: Partial<TopicTagRecord> | undefined, language: Language): string =>
  getTopicTitle(language, tag).toUpperCase();

/** The name on a small tile: one like "Feeding & Nutrition" takes two lines. */
export function getTopicTileTitle(language: Language, tag: Partial<TopicTagRecord>): string {
  const title = getTopicTitle(language, tag);
  return title.includes('&') ? title.replace(/\s+/, '\n') : title;
}
