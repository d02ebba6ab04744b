/*
 * Builds the one list of classes from the separate subject lists when the module is first loaded.
 * Seven lists go through classesIn under 'en' and the Spanish one under 'es', then both results
 * are joined and put in ascending id order. Importers share the same resulting array, so sorting
 * or changing it in place in one spot would show up in all the others.
 */
import type { ClassContent } from '../types';
import { careAndSafety } from './careAndSafety';
import { classesIn } from './classText';
import { development } from './development';
import { feeding } from './feeding';
import { feelings } from './feelings';
import { parenting } from './parenting';
import { pottyTraining } from './pottyTraining';
import { sleep } from './sleep';
import { spanish } from './spanish';

/**
 * The outer brackets create a new array, so the in-place sort reorders only that one and leaves
 * the imported lists as they are. Ids are compared as numbers: sleep begins 1, 13 and feelings
 * begins 2, 3, yet the result has 1, 2, 3 and later 13, where a comparison as text would put 13
 * before 2. The spread order matters only if two classes had the same id, because the sort is
 * stable and would keep them in the order in which they were joined. A new subject list shows up
 * here only after it is imported and spread into the group of its language.
 */
export const classes: ClassContent[] = [
  ...classesIn('en', [
    ...sleep,
    ...feelings,
    ...careAndSafety,
    ...feeding,
    ...pottyTraining,
    ...parenting,
    ...development,
  ]),
  ...classesIn('es', spanish),
].sort((a, b) => a.id - b.id);
