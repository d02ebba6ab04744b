import type { SurveyRecord } from './survey';

type Option = SurveyRecord['options'][number];

/** The one option that a parent has chosen; "other" with what was typed. */
export interface ChosenOption {
  key: `option_${number}` | 'other';
  other: string;
}

/** What has been answered, by the number of the question. */
export type Chosen = Partial<Record<1 | 2, ChosenOption>>;

/** @param position counted from 1 */
export const optionKey = (option: Option, position: number, otherText: string): ChosenOption['key'] =>
  option.option_text === otherText ? 'other' : `option_${position}`;

export const isComplete = (chosen?: ChosenOption) =>
  chosen !== undefined && (chosen.key !== 'other' || chosen.other !== '');

/** The fifth option opens the second question; any other answer ends the questionnaire. */
export const pageAfter = (page: 1 | 2, chosen?: ChosenOption): 2 | 3 =>
  page === 1 && chosen?.key === 'option_5' ? 2 : 3;

const PLACES = [1, 2, 3, 4, 5, 6] as const;

/** The server knows six options; a later one goes out as no answer. */
export const surveyBody = (version: string, chosen: Chosen) => ({
  version,
  survey: ([1, 2] as const).map((question) => ({
    question,
    ...Object.fromEntries(PLACES.map((at) => [`option_${at}`, chosen[question]?.key === `option_${at}` ? 1 : 0])),
    other: chosen[question]?.other ?? '',
  })),
});
export type SurveyBody = ReturnType<typeof surveyBody>;
