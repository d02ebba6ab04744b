import type { Names } from './names';

export interface CategoryEntry {
  /** Its position in the table. */
  id: number;
  category: string;
  /** Activities carry the name in the language in which the catalogue was loaded. */
  language: Names;
  /** Short names for charts. */
  labellanguage: Names;
}

const entry = (id: number, en: string, es: string, shortEs = es): CategoryEntry => ({
  id,
  category: en,
  language: { en, es },
  labellanguage: { en, es: shortEs },
});

/** Entry 0 stands for all categories in filters; 1 to 7 are the areas of development. */
export const _wl_categories: readonly CategoryEntry[] = [
  entry(0, 'All Categories', 'Todas las categorías'),
  entry(1, 'Gross Motor', 'Motricidad Gruesa', 'Mot. Gruesa'),
  entry(2, 'Fine Motor', 'Motricidad Fina', 'Mot. Fina'),
  entry(3, 'Cognitive', 'Cognición'),
  entry(4, 'Speech', 'Lenguaje'),
  entry(5, 'Sensory', 'Sensorial'),
  entry(6, 'Self Care', 'Autonomía'),
  entry(7, 'Social - Emotional', 'Socio-Afectivo'),
  entry(8, 'Health & Nutrition', 'Salud y Nutrición'),
  entry(9, 'Parenting', 'Crianza'),
  entry(10, 'Light & Funny', 'Entretenimiento'),
];

export const activitiesCategory = _wl_categories.slice(1, 8).map(({ id, category }) => ({ name: category, id }));
