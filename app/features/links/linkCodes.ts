import { DATE_FORMAT } from '../../config/constants';
import { dayjs } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { updateClassesAttributionsApi } from '../accounts/attribution';
import { updateTeacherCodeAttributes, updateUtmAttributes } from '../accounts/userActions';
import type { AttributionCode } from '../accounts/userRecords';

// A link can say which campaign or which instructor has brought the family here.

const campaignCode = (link: string): string => {
  const query = /\?([^?#]*)/.exec(link)?.[1] ?? '';
  return query.includes('utm') ? query : '';
};

/** "TR45", anywhere in the link. */
const instructorCode = (link: string): string => {
  const code = link.split('TR')[1]?.split(/[/?#]/)[0];
  return code ? `TR${code}` : '';
};

const dated = (code: string): AttributionCode => ({ code, create_utc_datetime: dayjs.utc().format(DATE_FORMAT) });

const withCode = (codes: AttributionCode[], code: string): AttributionCode[] =>
  codes.some((known) => known.code === code) ? codes : [...codes, dated(code)];

/** Keeps the link's code until somebody has signed up. */
export const recordLinkAttribution =
  (link: string): AppThunk =>
  (dispatch, getState) => {
    const { utmAttributes, teacherCodeAttribute } = getState().user;
    const campaign = campaignCode(link);
    const instructor = instructorCode(link);
    if (campaign) dispatch(updateUtmAttributes(withCode(utmAttributes, campaign)));
    else if (instructor) dispatch(updateTeacherCodeAttributes(withCode(teacherCodeAttribute, instructor)));
  };

/** Sends the link's code for the signed-in user. */
export const sendClassAttribution =
  (link: string): AppThunk =>
  (dispatch) => {
    const campaign = campaignCode(link);
    const instructor = instructorCode(link);
    if (campaign) dispatch(updateClassesAttributionsApi({ utm: [dated(campaign)], classes_teachers_code: '' }));
    else if (instructor)
      dispatch(updateClassesAttributionsApi({ utm: '', classes_teachers_code: [dated(instructor)] }));
  };
