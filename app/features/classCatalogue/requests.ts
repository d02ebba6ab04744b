import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { each, inData, list, number, record, text, wholeList } from '../../data/answers/readers';
import { type ClassRecord, classFields, type TeacherRecord, teacherRecord } from '../../data/database/records';
import { Http } from '../../data/http';
import { appVersion, platformOS } from '../../platform/device';
import { deviceModel, systemVersion } from '../../platform/model';

export interface Suggestion {
  user_message: string;
  /** For a wish about the dates of a class. */
  class_id?: string;
  type?: 'schedule';
}

export const postSuggestClass =
  (suggestion: Suggestion): AppThunk<Promise<Outcome>> =>
  async (_, getState) => {
    const body = {
      device_id: String(getState().device.device_id),
      app_version: appVersion,
      platform: platformOS,
      model: deviceModel,
      os_version: systemVersion,
      ...suggestion,
    };
    const reply = await Http.post('classes/suggestion', body, { token: signedIn(getState()).token, arrived: null });
    return reply.ok && (reply.status === 200 || reply.status === 201) ? 'SUCCESS' : 'FAILED';
  };

/** A class as the search finds it. */
export type FoundClass = Omit<ClassRecord, 'schedules' | 'sessions'> & {
  class_type: string;
  class_session_count: number;
  class_schedules_count: number;
  teacher_name: string;
  teacher_image: string;
};

const foundClass = record<FoundClass>({
  ...classFields,
  ...each(text, 'class_type', 'teacher_name', 'teacher_image'),
  ...each(number, 'class_session_count', 'class_schedules_count'),
});

/** After this time the classes of the app are searched instead. */
const PATIENCE = 8000;

export const searchClasses =
  (search: string): AppThunk<Promise<FoundClass[] | 'FAILED'>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const lang = getState().language.language;
    const options = { token, timeout: PATIENCE, reads: inData(wholeList(foundClass)) };
    const reply = await Http.get('classes/browse/keywords', { lang, search }, options);
    return reply.ok && reply.status === 200 ? reply.data : 'FAILED';
  };

/** Fetches instructors by their ids, "3,8"; null when there is none. */
export const getTeacher =
  (ids: string | number): AppThunk<Promise<TeacherRecord[] | null>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const reply = await Http.get('classes/teachers', { ids }, { token, reads: inData(list(teacherRecord)) });
    return reply.ok && reply.data.length > 0 ? reply.data : null;
  };
