import { deviceLocale, switchLanguage } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import { onLanguageChange, updateIsDeviceLocale, updateLanguage } from '../../features/accounts/languageActions';

/** The device's language counts once, at the first start; afterwards the stored choice rules. */
export const chooseLanguage = (): AppThunk => (dispatch, getState) => {
  const { isDeviceLocale } = getState().language;
  if (!isDeviceLocale && deviceLocale().startsWith('es')) dispatch(updateLanguage('es'));
  const { language } = getState().language;
  switchLanguage(language);
  if (!isDeviceLocale) dispatch(updateIsDeviceLocale());
  dispatch(onLanguageChange(language));
};
