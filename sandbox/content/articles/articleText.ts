import { onOneLine } from '../html';
import type { ArticleContent, Lang } from '../types';

/** An article as it is written; its HTML may be broken into lines at any space. */
export type ArticleText = Omit<ArticleContent, 'lang' | 'ageStart' | 'ageEnd'> & {
  /** First and last month */
  ages: [from: number, to: number];
};

export const articlesIn = (lang: Lang, texts: ArticleText[]): ArticleContent[] =>
  texts.map(({ ages: [ageStart, ageEnd], html, ...text }) => ({
    ...text,
    lang,
    ageStart,
    ageEnd,
    html: onOneLine(html),
  }));
