import { I18nManager } from 'react-native';
import { systemLocale } from '../platform/locale';
import { en } from './texts/en';
import { failures } from './texts/en/failures';
import { es } from './texts/es';

export type Language = 'en' | 'es';
export type TextKey = `${keyof typeof en | keyof typeof es}`;
export type TextValues = Record<string, string | number | null | undefined>;

const english: Record<string, string> = en;
const spanish: Record<string, string> = es;

let locale = systemLocale();

export const isRTL = /^(he|ar)/.test(locale);
I18nManager.allowRTL(isRTL);

/** The device's locale tag until a language has been chosen, then that language. */
export const deviceLocale = (): string => locale;

/** Changes what later lookups give; screens show it when they draw again. */
export function switchLanguage(language: Language): void {
  locale = language;
}

/** The text of a key in the current language. A placeholder without a value is left out. */
export function strings(key: TextKey, values: TextValues = {}): string {
  const text = (locale.startsWith('es') ? spanish[key] : undefined) ?? english[key] ?? '';
  return text.replace(/%\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''));
}

/** What to tell the user about a failure, by the server's error code or the HTTP status. */
export function failureText(code: string | number | null | undefined): string {
  const key = String(code);
  return strings(Object.hasOwn(failures, key) ? (key as TextKey) : 'something_went_wrong');
}
