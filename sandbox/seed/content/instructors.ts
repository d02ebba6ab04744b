/*
 * Expands a list of names and fields into full instructor profiles in two languages. The id comes
 * from the position in the list, and it decides the variations: who has a long bio, who has no
 * picture and how many classes are completed.
 */
import type { InstructorContent, Texts } from '../../content/types';

const FIELDS: Record<string, Texts> = {
  sleep: { en: 'Baby and toddler sleep', es: 'Sueño de bebés y niños' },
  speech: { en: 'Speech and language', es: 'Habla y lenguaje' },
  movement: { en: 'Movement and play', es: 'Movimiento y juego' },
  food: { en: 'Feeding and nutrition', es: 'Alimentación y nutrición' },
  family: { en: 'Family life', es: 'Vida familiar' },
};

/**
 * Append only, since classes and the group chat refer to instructors by position. The class list
 * needs all 24: its formula reaches up to 23, and one class names 24. The third value must be a
 * key of FIELDS, because the cast below hides a wrong one until reading its text throws on load.
 */
const NAMES: [firstName: string, lastName: string, field: string][] = [
  ['Emily', 'Carter', 'sleep'],
  ['Laura', 'Bennett', 'sleep'],
  ['Sofia', 'Ramirez', 'family'],
  ['Daniel', 'Kim', 'movement'],
  ['Hannah', 'Fischer', 'speech'],
  ['Olivia', 'Grant', 'food'],
  ['Lucas', 'Moreau', 'movement'],
  ['Priya', 'Shah', 'food'],
  ['Martha', 'Jensen', 'family'],
  ['Noah', 'Evans', 'speech'],
  ['Isabel', 'Torres', 'sleep'],
  ['Rachel', 'Cohen', 'family'],
  ['Victor', 'Hughes', 'movement'],
  ['Amelia', 'Novak', 'speech'],
  ['Grace', 'Okafor', 'food'],
  ['Samuel', 'Reed', 'family'],
  ['Julia', 'Santos', 'movement'],
  ['Claire', 'Dubois', 'speech'],
  ['Helen', 'Park', 'sleep'],
  ['Marco', 'Rinaldi', 'food'],
  ['Teresa', 'Vega', 'family'],
  ['Andrea', 'Luna', 'sleep'],
  ['Carmen', 'Ortega', 'food'],
  ['Walter', 'Quinn', 'movement'],
];

/**
 * Fixed counts below the formula's lowest result, which is 6.
 */
const COMPLETED: Record<number, number> = { 4: 4, 5: 5 };

const LONG_BIO: Texts = {
  en: 'She has worked with families for fifteen years, first in a clinic and then in their homes, has two children of her own, and knows what a short night feels like. In her classes there is time for every question.',
  es: 'Trabaja con familias desde hace quince años, primero en una clínica y después en sus casas, tiene dos hijos y sabe lo que es una noche corta. En sus clases hay tiempo para todas las preguntas.',
};

export const instructors: InstructorContent[] = NAMES.map(([firstName, lastName, field], at) => {
  const id = at + 1;
  const expertise = FIELDS[field] as Texts;
  const bio = {
    en: `<p>${firstName} ${lastName} teaches parents about ${expertise.en.toLowerCase()}.${id === 1 ? ` ${LONG_BIO.en}` : ''}</p>`,
    es: `<p>${firstName} ${lastName} enseña a padres y madres sobre ${expertise.es.toLowerCase()}.${id === 1 ? ` ${LONG_BIO.es}` : ''}</p>`,
  };
  // Without a fixed count, the formula gives 6 to 22: instructor 1 has 6 + 3 = 9 and instructor 6
  // has 6 + 18 % 17 = 7. The expertise object is shared by all instructors of a field, so changing
  // it on one changes the others.
  return {
    id,
    firstName,
    lastName,
    bio,
    degrees: { en: 'M.A. in Early Childhood Education', es: 'Máster en Educación Infantil' },
    expertise,
    picture: id !== 2 && id !== 3,
    completedClasses: COMPLETED[id] ?? 6 + ((id * 3) % 17),
  };
});
