import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { adAttributionToken } from '../../platform/adAttribution';
import { isIOS } from '../../platform/device';
import { updateTeacherCodeAttributes, updateUtmAttributes } from './userActions';
import type { AttributionCode } from './userRecords';

// Reports which campaign or instructor a family has come from. Nobody waits for these requests, and it does not matter
// if they fail.

/** On iOS: hands the server the token by which it learns of the advertisement that led here. */
export const updateAttributionIos = (): AppThunk<Promise<void>> => async (_, getState) => {
  if (!isIOS) return;
  const { token } = signedIn(getState());
  try {
    const iad_token = await adAttributionToken();
    await Http.post('marketing/attributionios', { iad_token }, { token, arrived: null });
  } catch {
    // the system gives no token, so there is nothing to report
  }
};

/** A kind without codes is sent as the empty text. */
interface ClassAttributions {
  utm: AttributionCode[] | '';
  classes_teachers_code: AttributionCode[] | '';
}

export const updateClassesAttributionsApi =
  (body: ClassAttributions): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    await Http.post('classes/classesusersattributes', body, { token, arrived: null });
  };

/** Sends the codes of links that were opened while nobody was signed in, once. */
export const validateClassAttribute = (): AppThunk => (dispatch, getState) => {
  const { utmAttributes, teacherCodeAttribute } = getState().user;
  if (utmAttributes.length === 0 && teacherCodeAttribute.length === 0) return;
  const classes_teachers_code = teacherCodeAttribute.length > 0 ? teacherCodeAttribute : '';
  dispatch(updateClassesAttributionsApi({ utm: utmAttributes.length > 0 ? utmAttributes : '', classes_teachers_code }));
  dispatch(updateUtmAttributes([]));
  dispatch(updateTeacherCodeAttributes([]));
};
