/*
 * Turns the subjects' facts into 25 English tips and the same 25 in Spanish, and adds one unlisted
 * tip by hand.
 */
import type { Lang, TipContent } from '../../content/types';
import { subjects } from './subjects';

const LINKS = [
  '/articles/801',
  '/activities/91',
  '/classes/31',
  '/ai_chat',
  'https://example.test/tips',
  '',
  '/articles/999',
  '/classes/999',
];

/**
 * All first facts come before all second ones, so neighbouring tips differ in category.
 */
const facts = [0, 1, 2].flatMap((at) => subjects.map(({ category, facts: known }) => ({ category, text: known[at] })));

const tipsFrom = (first: number, count: number, lang: Lang): TipContent[] =>
  facts.slice(0, count).map(({ category, text }, at) => ({
    id: first + at,
    lang,
    text: text?.[lang] ?? '',
    category,
    link: lang === 'en' ? (LINKS[at] ?? '') : '',
    likes: (at * 13) % 60,
    shares: (at * 7) % 20,
  }));

/**
 * The generated ids are 201 to 225 and 251 to 275; a 26th English tip would collide with 226.
 */
export const tips: TipContent[] = [
  ...tipsFrom(201, 25, 'en'),
  ...tipsFrom(251, 25, 'es'),
  { id: 226, lang: 'en', text: 'Look up from the phone and smile: your baby is watching.', category: 7, listed: false },
];
