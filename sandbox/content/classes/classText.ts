import { onOneLine } from '../html';
import type { ClassContent, Lang } from '../types';

/** A class as it is written; its texts may be broken into lines at any space. */
export type ClassText = Omit<ClassContent, 'lang' | 'ageStart' | 'ageEnd'> & {
  /** First and last month; below 0 is pregnancy */
  ages: [from: number, to: number];
};

const MOST_PARTICIPANTS: Record<ClassContent['type'], number> = {
  live: 12,
  private: 1,
  'on-demand': 0,
  workshop: 8,
};

export const classesIn = (lang: Lang, texts: ClassText[]): ClassContent[] =>
  texts.map(({ ages: [ageStart, ageEnd], ...text }) => ({
    sizeMax: MOST_PARTICIPANTS[text.type],
    ...text,
    lang,
    ageStart,
    ageEnd,
    summary: onOneLine(text.summary),
    description: onOneLine(text.description),
  }));
