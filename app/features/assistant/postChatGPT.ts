import { encode } from 'html-entities';
import { strings } from '../../config/strings';
import { POST_CHAT_GPT, POST_CHAT_GPT_FAILED, POST_CHAT_GPT_SUCCESS } from '../../core/actionTypes';
import { report } from '../../core/analytics/report';
import { draftOf } from '../../core/store/form';
import { returnText } from '../../core/store/returnedText';
import { signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { record, text, wholeList, word } from '../../data/answers/readers';
import { failureSummary } from '../../data/failure';
import { Http, type Reply } from '../../data/http';
import { KeyValue } from '../../platform/keyValue';
import { selectedKid } from '../children/selectors';
import { type AiChatMessage, awaited, CONVERSATION_ID } from './conversation';
import { findSuggestedClasses, withShownClasses } from './suggestedClasses';

/** When its first message was sent, on the device's clock. */
export const CONVERSATION_START = 'chat_ai_id_time';

const TIMEOUT = 60_000;

interface ChatRequest {
  user_message: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  local_datetime: string;
}

interface ChatAnswer {
  chat_ai_id: string;
  /** The whole conversation, without the greeting. */
  data: AiChatMessage[];
}

const reads = record<ChatAnswer>({
  chat_ai_id: text,
  data: wholeList(record({ role: word<AiChatMessage['role']>(), content: text })),
});

/** The assistant's texts are markup, which a name must not become. */
export const greeting = ({ user }: RootState): string =>
  `${strings('hi')} ${encode(user.user.first_name ?? '')} - ${strings('im_zuvi_feel_free')}`;

/** In place of the answer that does not come. */
export const turnFailed = (why: 'ai_error' | 'network_error' = 'ai_error') =>
  ({ type: POST_CHAT_GPT_FAILED, payload: { role: 'assistant', content: strings(why) } }) as const;

const usableAnswer = (reply: Reply<ChatAnswer>): ChatAnswer | undefined =>
  reply.ok && reply.status === 200 && reply.data.data.length > 0 ? reply.data : undefined;

const reportFailure =
  (reply: Reply<ChatAnswer>, kidId?: number): AppThunk =>
  (dispatch) => {
    const ofKid = kidId === undefined ? {} : { kid_id: String(kidId) };
    if (reply.ok || ('status' in reply && reply.status < 300)) {
      dispatch(report('wl_ask_ai_high_traffic'));
      dispatch(report('wl_ask_ai_api_error', { ...ofKid, response_status: String(reply.status) }));
      return;
    }
    const { name, message } = failureSummary(reply);
    dispatch(report('wl_ask_ai_app_exception', { ...ofKid, response_status: `${name}, ${message}` }));
    dispatch(report('wl_ask_ai_high_traffic'));
  };

/** A question without an answer waits in its field again: the next answer takes the place of the whole conversation. */
export const returnQuestion =
  ({ content }: AiChatMessage): AppThunk =>
  (dispatch, getState) =>
    dispatch(returnText(draftOf('zuvi', selectedKid(getState())?.id), String(content)));

/** Gets the answer to a message. Once its conversation has ended, nothing of the answer is kept or shown. */
const ask =
  (message: AiChatMessage, request: ChatRequest, kidId?: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasEnded = () => awaited(getState().chatgpt) !== message;
    const id = await KeyValue.getItem(CONVERSATION_ID).catch(() => null);
    if (hasEnded()) return;

    const { userId, token } = signedIn(getState());
    const path = `users/${userId}/chatbot${kidId === undefined ? '' : `/${kidId}`}`;
    const body = { ...request, chat_ai_id: id ?? '' };
    const reply = await Http.post(path, body, { token, timeout: TIMEOUT, reads, arrived: null });
    if (hasEnded()) return;

    const answer = usableAnswer(reply);
    if (!answer) {
      dispatch(reportFailure(reply, kidId));
      const isCutOff = !reply.ok && reply.why === 'no-network';
      dispatch(turnFailed(isCutOff ? 'network_error' : 'ai_error'));
      dispatch(returnQuestion(message));
      return;
    }
    const begun = !id && { [CONVERSATION_START]: request.local_datetime };
    KeyValue.setMany({ [CONVERSATION_ID]: answer.chat_ai_id, ...begun }).catch(() => undefined);
    const messages = withShownClasses(answer.data, getState().chatgpt.chatgptData);
    const welcome: AiChatMessage = { role: 'assistant', content: greeting(getState()) };
    dispatch({ type: POST_CHAT_GPT_SUCCESS, payload: [welcome, ...messages] });
    if (messages.some(({ role }) => role === 'wl_classes')) dispatch(report('wl_ask_ai_wl_classes_show'));
    dispatch(findSuggestedClasses()); // on a slow connection their pictures would hold up the answer
  };

let lastTurn: Promise<void> = Promise.resolve();

/**
 * Shows the user's message and sends it. While an earlier one waits for its answer it only shows: sent at once it would
 * open a second conversation.
 */
export const postChatGPT =
  (kidId: number | undefined, request: ChatRequest): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const earlier = getState().chatgpt.chatgptLoading ? lastTurn : undefined;
    const message: AiChatMessage = { role: 'user', content: request.user_message, unanswered: true };
    dispatch({ type: POST_CHAT_GPT, payload: message });
    lastTurn = Promise.resolve(earlier).then(() => dispatch(ask(message, request, kidId)));
    return lastTurn;
  };
