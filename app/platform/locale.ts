import { getLocales } from 'expo-localization';

/** The device's language tag, such as "es-MX". */
export const systemLocale = (): string => getLocales()[0]?.languageTag ?? 'en';

/** Nothing to do: phones tell their screen readers the language. */
export const showLanguage = (_language: string): void => {};
