import { counted, failureText, plural, strings, switchLanguage, type TextKey, type TextValues } from './strings';
import { en } from './texts/en';
import { es } from './texts/es';

afterEach(() => switchLanguage('en'));

it.each<['en' | 'es', TextKey, TextValues, string]>([
  ['en', '236', {}, 'Yes'],
  ['es', '236', {}, 'Sí'],
  ['en', 'Continue', {}, 'CONTINUE'],
  ['en', 'continue', {}, 'Continue'],
  ['en', 'mon', {}, ' Monday'],
  ['es', 'today', {}, 'Para Hoy'],
  ['es', 'expectedDueDate', {}, 'Fecha probable de parto'],
  ['en', 'completionCountText', { count: 2, total: 5 }, '2 out of 5 activities done'],
  ['es', 'completionCountText', { count: 2, total: 5 }, '2 de 5 actividades completadas'],
  ['en', 'is_currently_shared_with', { gender: 'niña' }, 'Your child is currently\nbeing shared with…'],
  ['en', 'would_like_to_share', { name: '' }, ' would like to share'],
  ['en', 'would_like_to_share', { name: '$& Co' }, '$& Co would like to share'],
])('%s: %s with %j reads %j', (language, key, values, expected) => {
  switchLanguage(language);
  expect(strings(key, values)).toBe(expected);
});

it('counts one, none and many in both languages', () => {
  const shown = [1, 0, 2].map((count) => counted(count, 'activites'));
  expect(shown).toEqual(['1 activity', '0 activities', '2 activities']);
  expect(counted(1200, 'views', '1.2K')).toBe('1.2K views');
  switchLanguage('es');
  expect([counted(1, 'activites'), counted(5, 'activites'), plural('months')]).toEqual([
    '1 actividad',
    '5 actividades',
    'meses',
  ]);
});

it('ends the Spanish sharing title with the word for the child', () => {
  switchLanguage('es');
  expect(strings('is_currently_shared_with', { gender: 'niña' })).toMatch(/tu niña$/);
});

it.each([
  [7003, 'Old password and new password cannot be same'],
  ['401', 'Unauthorized'],
  [302, 'Something went wrong'], // a key, but no failure
  [418, 'Something went wrong'],
  [undefined, 'Something went wrong'],
])('explains failure %s as %j', (code, expected) => {
  expect(failureText(code)).toBe(expected);
});

it('keeps placeholders and leading blanks of the English texts in Spanish', () => {
  const placeholders = (text: string) => [...new Set(text.match(/%\{\w+\}/g))].filter((p) => p !== '%{gender}').sort();
  const english: Record<string, string> = en;
  const broken = Object.entries(es).filter(([key, text]) => {
    const original = english[key] ?? text;
    return String(placeholders(text)) !== String(placeholders(original)) || /^ /.test(text) !== /^ /.test(original);
  });
  expect(broken).toEqual([]);
});
