import {
  ADD_CHAT_GPT,
  POST_CHAT_GPT,
  POST_CHAT_GPT_CLEAR,
  POST_CHAT_GPT_FAILED,
  POST_CHAT_GPT_SUCCESS,
} from '../../core/actionTypes';
import type { AppThunk } from '../../core/store/types';
import { KeyValue } from '../../platform/keyValue';

export interface AiChatMessage {
  role: 'user' | 'assistant' | 'wl_classes';
  /** A text. That of "wl_classes" names classes by their ids, until the classes themselves stand here. */
  content: unknown;
  /** The text that the classes have replaced. */
  suggested?: string;
  /** The user's, without an answer so far. These stand at the end of the list, in the order in which they go out. */
  unanswered?: true;
}

export interface ChatGptState {
  chatgptData: AiChatMessage[];
  /** A message waits for its answer. */
  chatgptLoading: boolean;
}

export const SUGGESTED_CLASSES_FOUND = 'SUGGESTED_CLASSES_FOUND';

export type ChatGptAction =
  | { type: typeof ADD_CHAT_GPT | typeof POST_CHAT_GPT | typeof POST_CHAT_GPT_FAILED; payload: AiChatMessage }
  | { type: typeof POST_CHAT_GPT_SUCCESS; payload: AiChatMessage[] }
  | { type: typeof SUGGESTED_CLASSES_FOUND; classes: Record<string, object[]> }
  | { type: typeof POST_CHAT_GPT_CLEAR; payload?: string };

const initialState: ChatGptState = { chatgptData: [], chatgptLoading: false };

/** The message whose answer comes next. After a clear it is gone, and whatever arrives for it is late. */
export const awaited = ({ chatgptData }: ChatGptState) => chatgptData.find(({ unanswered }) => unanswered);

/** The list once the awaited message has got its answer; the later ones go on waiting below. */
function answered(state: ChatGptState, list: AiChatMessage[]): ChatGptState {
  const waiting = state.chatgptData.filter(({ unanswered }) => unanswered).slice(1);
  return { chatgptData: [...list, ...waiting], chatgptLoading: waiting.length > 0 };
}

function failed(state: ChatGptState, error: AiChatMessage): ChatGptState {
  const before = state.chatgptData.filter(({ unanswered }) => !unanswered);
  const message = awaited(state);
  return answered(state, [...before, ...(message ? [{ ...message, unanswered: undefined }] : []), error]);
}

/** The ids of suggested classes that are not on screen: not looked up yet, or nothing was found. */
export function openSuggestion({ role, content, suggested }: AiChatMessage): string | undefined {
  if (role !== 'wl_classes') return undefined;
  if (typeof content === 'string') return content;
  return Array.isArray(content) && content.length === 0 ? suggested : undefined;
}

const withClasses = (list: AiChatMessage[], found: Record<string, object[]>): AiChatMessage[] =>
  list.map((message) => {
    const suggested = openSuggestion(message);
    const classes = suggested === undefined ? undefined : found[suggested];
    return classes ? { ...message, content: classes, suggested } : message;
  });

export function chatgpt(state = initialState, action: ChatGptAction): ChatGptState {
  switch (action.type) {
    case ADD_CHAT_GPT:
      return { chatgptData: [...state.chatgptData, action.payload], chatgptLoading: false };
    case POST_CHAT_GPT:
      return { chatgptData: [...state.chatgptData, action.payload], chatgptLoading: true };
    case POST_CHAT_GPT_SUCCESS:
      return answered(state, action.payload);
    case POST_CHAT_GPT_FAILED:
      return failed(state, action.payload);
    case SUGGESTED_CLASSES_FOUND:
      return { ...state, chatgptData: withClasses(state.chatgptData, action.classes) };
    case POST_CHAT_GPT_CLEAR:
      return {
        chatgptData: action.payload ? [{ role: 'assistant', content: action.payload }] : [],
        chatgptLoading: false,
      };
    default:
      return state;
  }
}

/** Ends the conversation shown; a greeting begins the next one. */
export const clearChatGPT = (greeting?: string) => ({ type: POST_CHAT_GPT_CLEAR, payload: greeting }) as const;

/** Names the conversation to the server. Whoever ends a conversation removes it. */
export const CONVERSATION_ID = 'chat_ai_id';
/** Holds "true" once the user asked not to see the guidelines any more. */
export const GUIDELINES_HIDDEN = 'ai_guidelines_hide';

/** The assistant talks about one child: another child gets a new conversation. */
export const endConversation = (): AppThunk => (dispatch) => {
  KeyValue.removeItem(CONVERSATION_ID).catch(() => undefined);
  dispatch(clearChatGPT());
};

/** Deletes everything that a user has told the assistant, or asked it. */
export const forgetAssistant = (): AppThunk => (dispatch) => {
  dispatch(endConversation());
  KeyValue.removeItem(GUIDELINES_HIDDEN).catch(() => undefined);
};

export const addChatGPT = (message: AiChatMessage) => ({ type: ADD_CHAT_GPT, payload: message }) as const;
