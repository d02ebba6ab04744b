/*
 * Names the topics an article can carry, with a numeric id and a label in English and Spanish.
 */
import type { ArticleTagContent } from './types';

/**
 * Articles refer to these ids by number, so renumbering relabels them: tags [3, 5] reads as Food
 * and Health.
 */
export const articleTags: ArticleTagContent[] = [
  { id: 1, name: { en: 'Play', es: 'Juego' } },
  { id: 2, name: { en: 'Sleep', es: 'Sueño' } },
  { id: 3, name: { en: 'Food', es: 'Comida' } },
  { id: 4, name: { en: 'Feelings', es: 'Emociones' } },
  { id: 5, name: { en: 'Health', es: 'Salud' } },
  { id: 6, name: { en: 'Family', es: 'Familia' } },
];
