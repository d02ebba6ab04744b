import { getLocales } from 'expo-localization';

/** The device's language tag, such as "es-MX". */
export const systemLocale = (): string => getLocales()[0]?.languageTag ?? 'en';

/** Phones tell their screen readers by themselves. */
export const showLanguage = (_language: string): void => {};
