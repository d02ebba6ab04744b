import { decode } from 'html-entities';
import { strings } from '../../config/strings';
import { withoutEnd } from './cutTexts';

const WORDS_PER_MINUTE = 200;

const countWords = (text: string | null | undefined) => (text ? text.split(' ').length : 0);

/** The text of an HTML string. */
export const plainText = (html: string | null | undefined): string => decode((html ?? '').replace(/<[^<>]*>/g, ''));

/** "4 min read", or nothing for a text too short to count. */
export function articleReadTime(article: { title?: string | null; html?: string | null }): string | null {
  const minutes = Math.round((countWords(article.title) + countWords(plainText(article.html))) / WORDS_PER_MINUTE);
  return minutes > 0 ? `${minutes} min ${strings('read')}` : null;
}

/** Whether a search text holds only letters, digits, hyphens and spaces, and begins with a letter or digit. */
export const testQuery = (query: string): boolean =>
  /^[a-zA-Z0-9\u0600-\u065f\u066a-\u06ef\u06fa-\u06ff][a-zA-Z0-9\u0600-\u065f\u066a-\u06ef\u06fa-\u06ff -]*$/.test(
    query,
  );

/** A text without accents and capitals, for searches: few people type "Sueño" or "José" with all accents on a phone. */
export const searchable = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/**
 * Milestone titles have remarks in brackets, which are removed. "[b]" and "[/b]" are markup: the words between them
 * stay.
 */
export function replaceSpecialChars(text: string): string {
  const parts = text.replace(/\[\/?b\]/g, '').split(/\[[^[\]]*\]/);
  return parts.map((part, at) => (at < parts.length - 1 ? withoutEnd(part, ' ') : part)).join('');
}

const SHARE_TARGETS = [
  ['whatsapp', 'whatsApp'],
  ['instagram', 'Instagram'],
  ['facebook', 'Facebook'],
  ['telegram', 'Telegram'],
  ['skype', 'Skype'],
  ['zoom', 'Zoom'],
  ['linkedin', 'LinkedIn'],
  ['google', 'Gmail'],
  ['mozilla', 'Mozilla'],
] as const;

/** The name, for analytics, of the app that something was shared to. */
export function getShareType(target: string): string | null {
  const known = SHARE_TARGETS.find(([part]) => target.includes(part));
  if (known) return known[1];
  return target.split('/')[0]?.replace('com.', '') || null;
}
