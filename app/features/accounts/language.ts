import type { Language } from '../../config/strings';
import { UPDATE_IS_DEVICE_LOCALE, UPDATE_LANGUAGE } from '../../core/actionTypes';

export interface LanguageState {
  /** The app's language. */
  language: Language;
  /** The device's language has been looked at, once, on the first start. */
  isDeviceLocale: boolean;
}

export type LanguageAction =
  | { type: typeof UPDATE_LANGUAGE; language: Language }
  | { type: typeof UPDATE_IS_DEVICE_LOCALE; isDeviceLocale: boolean };

const initialState: LanguageState = { language: 'en', isDeviceLocale: false };

export function language(state = initialState, action: LanguageAction): LanguageState {
  switch (action.type) {
    case UPDATE_LANGUAGE:
      return state.language === action.language ? state : { ...state, language: action.language };
    case UPDATE_IS_DEVICE_LOCALE:
      return state.isDeviceLocale === action.isDeviceLocale
        ? state
        : { ...state, isDeviceLocale: action.isDeviceLocale };
    default:
      return state;
  }
}
