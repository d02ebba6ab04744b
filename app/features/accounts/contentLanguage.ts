import { type Language, switchLanguage } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { clearSyncState } from '../../data/sync/syncState';
import { myClasses } from '../attendedClasses/enrolments';
import { clearTopicTags } from '../classCatalogue/learnActions';
import { clearArticleIds } from '../feed/category';
import { clearMilestoneSyncValues } from '../milestones/catalogueActions';
import { getSurveys } from '../onboarding/surveyActions';
import { clearExerciseSyncValues } from '../program/exercisesActions';
import { clearMaterialsSyncValues } from '../program/materialsActions';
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
    dispatch(clearTopicTags());
    dispatch(clearArticleIds());
    dispatch(clearMilestoneSyncValues());
    dispatch(clearExerciseSyncValues());
    dispatch(clearMaterialsSyncValues());
    dispatch(clearSyncState());
    Database.clearDatabase();
    dispatch(myClasses(language));
    dispatch(getSurveys());
  };
