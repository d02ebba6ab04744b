/** The browser's language tag, such as "es-MX". */
export const systemLocale = (): string => navigator.language;

/** Screen readers choose their voice by the page's language. */
export function showLanguage(language: string): void {
  document.documentElement.lang = language;
}
