import { I18nManager } from 'react-native';
import { showLanguage, systemLocale } from '../platform/locale';
import { en } from './texts/en';
import { counted as englishCounted } from './texts/en/counted';
import { failures } from './texts/en/failures';
import { es } from './texts/es';
import { counted as spanishCounted } from './texts/es/counted';

export type Language = 'en' | 'es';
export type TextKey = `${keyof typeof en | keyof typeof es}`;
/** Keys of words that follow a number. `strings` does not take them, because they have two forms. */
export type CountedKey = keyof typeof englishCounted;
export type TextValues = Record<string, string | number | null | undefined>;

const english: Record<string, string> = en;
const spanish: Record<string, string> = es;

let locale = systemLocale();
const isSpanish = () => locale.startsWith('es');

export const isRTL = /^(he|ar)/.test(locale);
I18nManager.allowRTL(isRTL);
showLanguage(isSpanish() ? 'es' : 'en');

/** The language tag of the device until a language has been chosen, then that language. */
export const deviceLocale = (): string => locale;

/** Changes the language of all texts. Screens show it when they are next drawn. */
export function switchLanguage(language: Language): void {
  locale = language;
  showLanguage(language);
}

type Placeholders<T> = T extends `${string}%{${infer Name}}${infer Rest}` ? Name | Placeholders<Rest> : never;
/** The placeholders of a text. None when the key is not known in advance. */
type PlaceholdersOf<K extends TextKey> = TextKey extends K ? never : Placeholders<(typeof en)[K & keyof typeof en]>;
type ValuesFor<K extends TextKey> = [PlaceholdersOf<K>] extends [never]
  ? [values?: TextValues]
  : [values: Record<PlaceholdersOf<K>, TextValues[string]> & TextValues];

/** The text of a key in the current language. A placeholder whose value is missing or empty is left out. */
export function strings<K extends TextKey>(key: K, ...[values = {}]: ValuesFor<K>): string {
  const text = (isSpanish() ? spanish : english)[key] ?? '';
  return text.replace(/%\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''));
}

/**
 * "month" or "months", for a number that stands somewhere else. Phones have no `Intl.PluralRules`, and these two
 * languages do not need it.
 */
export const wordFor = (count: number, key: CountedKey) =>
  (isSpanish() ? spanishCounted : englishCounted)[key][count === 1 ? 'one' : 'other'];

/**
 * "1 review", "12 reviews"
 *
 * @param shown the number in another form, such as "1.2K"
 */
export const counted = (count: number, key: CountedKey, shown: string | number = count): string =>
  `${shown} ${wordFor(count, key)}`;

/** "months", for a heading or after a range. */
export const plural = (key: CountedKey): string => wordFor(2, key);

/** What to tell the user about a failure, by the server's error code or the HTTP status. */
export function failureText(code: string | number | null | undefined): string {
  const key = String(code);
  return strings(Object.hasOwn(failures, key) ? (key as TextKey) : 'something_went_wrong');
}
