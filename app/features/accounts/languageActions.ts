import type { Language } from '../../config/strings';
import { ON_LANGUAGE_CHANGE, UPDATE_IS_DEVICE_LOCALE, UPDATE_LANGUAGE } from '../../core/actionTypes';

/** Changes the language of the app. Call `switchLanguage`, too: it changes the texts. */
export const updateLanguage = (language: Language) => ({ type: UPDATE_LANGUAGE, language }) as const;
export const updateIsDeviceLocale = () => ({ type: UPDATE_IS_DEVICE_LOCALE, isDeviceLocale: true }) as const;

/** The language chosen in the account form; it becomes the app's when the form is saved. */
export const onLanguageChange = (language: Language) => ({ type: ON_LANGUAGE_CHANGE, language }) as const;
