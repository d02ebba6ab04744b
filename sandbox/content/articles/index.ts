/*
 * Joins the article texts into one list, English before Spanish. Each language has one articlesIn
 * call, which receives the language code together with the texts of all its batches, spread into a
 * single array.
 */
import type { ArticleContent } from '../types';
import { articlesIn } from './articleText';
import { everydayAtOneYear } from './en/everydayAtOneYear';
import { familyAtOneYear } from './en/familyAtOneYear';
import { fourToSixMonths } from './en/fourToSixMonths';
import { otherAges } from './en/otherAges';
import { playAtOneYear } from './en/playAtOneYear';
import { spanishAtFourToSixMonths } from './es/fourToSixMonths';
import { spanishAtOneYear } from './es/oneYear';

/**
 * A new batch belongs in the call of its own language, because the code in the first argument goes
 * with all texts of that call. The order of the spreads is the order in which articlesIn receives
 * the texts.
 */
export const articles: ArticleContent[] = [
  ...articlesIn('en', [...playAtOneYear, ...everydayAtOneYear, ...familyAtOneYear, ...fourToSixMonths, ...otherAges]),
  ...articlesIn('es', [...spanishAtOneYear, ...spanishAtFourToSixMonths]),
];
