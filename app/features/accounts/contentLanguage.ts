import { type Language, switchLanguage } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import { forgetContent } from '../../data/sync/sync';
import { myClasses } from '../attendedClasses/enrolments';
import { getSurveys } from '../onboarding/surveyActions';
import { updateLanguage } from './languageActions';

/**
 * Changes the language of the texts and deletes all content in the old one. A `sync` must follow, which loads it again.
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
