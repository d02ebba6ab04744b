import type { Language } from '../strings';

/** What something is called in each language. */
export type Names = Record<Language, string>;
