import { DATE_FORMAT } from '../../config/constants';
import { report } from '../../core/analytics/report';
import { dayjs } from '../../core/helpers/dates';
import type { AppThunk } from '../../core/store/types';
import { KeyValue } from '../../platform/keyValue';
import { addChatGPT, awaited, CONVERSATION_ID, clearChatGPT } from './conversation';
import { CONVERSATION_START, greeting, returnQuestion, turnFailed } from './postChatGPT';
import { findSuggestedClasses } from './suggestedClasses';

const LIFETIME = 3 * 60 * 60 * 1000;

/** One that has yet to begin was begun while the clock ran ahead. */
const isExpired = (start: string | null) =>
  Math.abs(Date.now() - dayjs(start ?? '', DATE_FORMAT, true).valueOf()) > LIFETIME;

const read = (key: string) => KeyValue.getItem(key).catch(() => null);

const forgetConversation = () =>
  KeyValue.setMany({ [CONVERSATION_ID]: null, [CONVERSATION_START]: null }).catch(() => undefined);

/** The user begins anew. */
export const refreshChat = (): AppThunk => (dispatch, getState) => {
  dispatch(report('wl_ask_ai_refresh'));
  forgetConversation();
  dispatch(clearChatGPT(greeting(getState())));
};

/** The app was closed before the answer came, and it will not come any more. */
const endInterruptedTurns = (): AppThunk => (dispatch, getState) => {
  if (getState().chatgpt.chatgptLoading) return;
  for (let asked = awaited(getState().chatgpt); asked; asked = awaited(getState().chatgpt)) {
    dispatch(turnFailed());
    dispatch(returnQuestion(asked));
  }
};

/**
 * Continues the last conversation, or begins one.
 *
 * @returns whether it is so short that questions are suggested
 */
export const openChat = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  dispatch(report('wl_ask_ai_open'));
  const { length } = getState().chatgpt.chatgptData;
  const expired = isExpired(await read(CONVERSATION_START));
  dispatch(endInterruptedTurns()); // before a conversation of yesterday goes: its question waits in the field
  if (expired) {
    await forgetConversation();
    dispatch(clearChatGPT());
  }
  dispatch(findSuggestedClasses());
  const isNew = length === 0 && !(await read(CONVERSATION_ID));
  if (isNew) dispatch(addChatGPT({ role: 'assistant', content: greeting(getState()) }));
  return expired || isNew || length === 1;
};
