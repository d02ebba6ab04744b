import type { Language } from './strings';

export const languageArray: { value: Language; text: string }[] = [
  { value: 'en', text: 'English' },
  { value: 'es', text: 'Español' },
];

/** Row 0 is for classes that still go on. */
export const classType = [
  { id: 0, language: { en: 'Active Classes', es: 'Clases Activas' } },
  { id: 1, language: { en: 'Past Classes', es: 'Clases Tomadas' } },
];
