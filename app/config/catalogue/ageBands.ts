import type { Names } from './names';

/** Bands of age, each with an activity that stands for it. */
export const monthsArray: readonly { value: number; language: Names }[] = [
  { value: 28, language: { en: '0-3 months old', es: '0-3 Meses de Edad' } },
  { value: 69, language: { en: '4-6 months old', es: '4-6 Meses de Edad' } },
  { value: 195, language: { en: '7-9 months old', es: '7-9 Meses de Edad' } },
  { value: 347, language: { en: '10-12 months old', es: '10-12 Meses de Edad' } },
  { value: 1043, language: { en: '13-15 months old', es: '13-15 Meses de Edad' } },
  { value: 1101, language: { en: '16-18 months old', es: '16-18 Meses de Edad' } },
  { value: 1183, language: { en: '19-21 months old', es: '19-21 Meses de Edad' } },
  { value: 1283, language: { en: '22 months and older', es: '22 Meses de Edad y Mayor' } },
];
