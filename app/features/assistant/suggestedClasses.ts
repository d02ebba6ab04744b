import { report } from '../../core/analytics/report';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { joinClasses, teacherIdsOf } from '../classes/joinClasses';
import { fetchClassMissingIds, fetchTeacherMissingIds } from '../classes/missingRecords';
import type { JoinedClass } from '../classes/records';
import type { AiChatMessage } from './conversation';

/** "1, 31,92" as the server writes it; what is no number is left out. */
export const classIdsIn = (content: unknown): number[] => [
  ...new Set(
    String(content ?? '')
      .split(',')
      .map((part) => part.trim())
      .filter((part) => /^\d+$/.test(part))
      .map(Number),
  ),
];

/** The public classes among the ids, with all that their pages show. Only what this device lacks is fetched. */
const getClasses =
  (ids: number[]): AppThunk<Promise<JoinedClass[]>> =>
  async (_, getState) => {
    if (ids.length === 0) return [];
    const { token } = signedIn(getState());
    await fetchClassMissingIds(ids, await Database.getClassByIds(ids), token);
    const rows = await Database.getClassesInfoByIds(ids);
    const teachers = teacherIdsOf(rows);
    await fetchTeacherMissingIds(teachers, await Database.getTeachersByIds(teachers), token);
    const { learn, language } = getState();
    return joinClasses(rows, { topicTags: learn.topicTags, language: language.language });
  };

export const shownClasses = ({ role, content }: AiChatMessage): JoinedClass[] =>
  role === 'wl_classes' && Array.isArray(content) ? content : [];

/**
 * The messages of an answer with the classes that they suggest. An answer repeats the whole conversation, so the
 * classes on screen are taken from there, and the others are looked up together.
 */
export const processData =
  (messages: AiChatMessage[]): AppThunk<Promise<AiChatMessage[]>> =>
  async (dispatch, getState) => {
    const suggestions = messages.filter(({ role }) => role === 'wl_classes');
    if (suggestions.length === 0) return messages;
    const known = new Map(
      getState()
        .chatgpt.chatgptData.flatMap(shownClasses)
        .map((shown) => [shown.id, shown]),
    );
    const wanted = new Set(suggestions.flatMap(({ content }) => classIdsIn(content)));
    const found = await dispatch(getClasses([...wanted].filter((id) => !known.has(id))));
    for (const record of found) known.set(record.id, record);
    dispatch(report('wl_ask_ai_wl_classes_show'));
    return messages.map((message) =>
      message.role === 'wl_classes'
        ? { ...message, content: classIdsIn(message.content).flatMap((id) => known.get(id) ?? []) }
        : message,
    );
  };
