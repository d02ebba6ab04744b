import { DATE_FORMAT1 } from '../../config/constants';
import { formatDate } from '../../core/helpers/dates';
import { navigate, notePlace, pushScreen } from '../../core/navigation/service';
import type { AppThunk } from '../../core/store/types';
import { lastClassSaveId } from './learnActions';
import { loadClasses } from './loadClasses';
import type { OpenedClass } from './records';

/** Puts a class on top of the recently viewed ones. */
const noteViewedClass =
  ({ id, classes_topic_id, utc_date_time }: OpenedClass): AppThunk =>
  (dispatch, getState) => {
    const { learn, language } = getState();
    const entry = {
      ...learn.lastClass[id],
      id,
      date: formatDate(new Date(), DATE_FORMAT1),
      utc_date_time: utc_date_time || '',
      language: language.language,
      classes_topic_id,
    };
    dispatch(lastClassSaveId({ ...learn.lastClass, [id]: entry }));
  };

/**
 * Opens the page of a class from the catalogue.
 *
 * @param isSearchResult the record is the search's answer, which holds less than the app's own
 */
export const navigateToClassDetails =
  (classObj: OpenedClass, isSearchResult = false): AppThunk =>
  (dispatch) => {
    dispatch(noteViewedClass(classObj));
    pushScreen('ClassDetails', { class: classObj, isSearchResult });
  };

/** Opens the page of a class by its id. For a class that is private or unknown nothing happens. */
export const navigateToClass =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isStillHere = notePlace();
    const [found] = await dispatch(loadClasses(id ? [id] : []));
    if (found && isStillHere()) navigate('ClassDetails', { class: found });
  };
