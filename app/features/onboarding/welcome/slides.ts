/** How old the family's child is. It decides which slides follow and how the child form begins. */
export type AgeChoice = 'prenatal' | '0-3 years' | '3+ years';

export type Slide = 'welcome' | 'age' | 'benefits' | 'film' | 'experts' | 'zuvi';

const YOUNG: readonly Slide[] = ['welcome', 'age', 'benefits', 'film', 'experts', 'zuvi'];
const OLDER: readonly Slide[] = ['welcome', 'age', 'benefits', 'experts', 'zuvi'];

export const slidesFor = (age: AgeChoice) => (age === '3+ years' ? OLDER : YOUNG);

const ENDINGS: Record<AgeChoice, string> = { prenatal: 'p', '0-3 years': 'a', '3+ years': 'b' };

/** What is reported when a slide has been reached, and after the last one. */
export const slideEvents = (index: number, age: AgeChoice): string[] => [
  `wl_intro_${index + 1}`,
  `wl_intro4_${index + 1}${index < 2 ? '' : ENDINGS[age]}`,
];
export const leavingEvent = (age: AgeChoice) => `wl_intro4_7${ENDINGS[age]}`;

/** From which slide a family goes to the sign-in; on the film's the text below it counts as well. */
export function loginEvent(index: number, text: number): string {
  const place = { 1: '2', 2: '3', 3: text === 1 ? '4a' : '4b' }[index] ?? '1';
  return `wl_intro2_login${place}`;
}

/** From these seconds on the intro film shows the next three months of age. */
const BANDS = [2.1, 5.1, 8.1, 11.1, 14.1, 17.1, 20.1, 23.1, 26.1, 30.1, 33.1];
const LAST_SECOND = 36;

/** The sample film that belongs to a place in the intro film. */
export function getCarouselValue(seconds: number): number {
  const rounded = Math.round(seconds * 10) / 10;
  return rounded <= LAST_SECOND ? BANDS.filter((start) => rounded >= start).length : 0;
}
