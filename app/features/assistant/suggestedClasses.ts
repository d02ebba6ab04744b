import type { AppThunk } from '../../core/store/types';
import { loadClasses } from '../classCatalogue/loadClasses';
import type { JoinedClass } from '../classCatalogue/records';
import { type AiChatMessage, openSuggestion, SUGGESTED_CLASSES_FOUND } from './conversation';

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

export const shownClasses = ({ role, content }: AiChatMessage): JoinedClass[] =>
  role === 'wl_classes' && Array.isArray(content) ? content : [];

/** Each answer contains the whole conversation. Suggestions that are on screen keep their classes. */
export function withShownClasses(answer: AiChatMessage[], shown: AiChatMessage[]): AiChatMessage[] {
  const known = new Map(shown.filter((message) => shownClasses(message).length > 0).map((m) => [m.suggested, m]));
  return answer.map((message) => (message.role === 'wl_classes' && known.get(message.content as string)) || message);
}

/** Looks up the classes of all suggestions that do not show any. The texts around them can be read meanwhile. */
export const findSuggestedClasses = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const texts = getState().chatgpt.chatgptData.flatMap((message) => openSuggestion(message) ?? []);
  if (texts.length === 0) return;
  const found = await dispatch(loadClasses([...new Set(texts.flatMap(classIdsIn))]));
  const byId = new Map(found.map((record) => [record.id, record]));
  const classes = Object.fromEntries(texts.map((text) => [text, classIdsIn(text).flatMap((id) => byId.get(id) ?? [])]));
  dispatch({ type: SUGGESTED_CLASSES_FOUND, classes });
};
