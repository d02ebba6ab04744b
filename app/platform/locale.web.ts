/** The browser's language tag, such as "es-MX". */
export const systemLocale = (): string => navigator.language;
