import { type Language, switchLanguage } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import { forgetContent } from '../../data/sync/sync';
import { myClasses } from '../attendedClasses/enrolments';
import { getSurveys } from '../onboarding/surveyActions';
import { updateLanguage } from './languageActions';

/**
 * Changes the language of the texts and forgets all content of the old one. The next `sync` fetches it anew, so one
 * has to follow.
 */
export const changeContentLanguage =
  (language: Language): AppThunk =>
  (dispatch) => {
    dispatch(updateLanguage(language));
    switchLanguage(language);
    dispatch(forgetContent());
    dispatch(myClasses(language));
    dispatch(getSurveys());
  };
