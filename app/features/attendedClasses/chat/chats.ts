import { strings } from '../../../config/strings';
import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { Http, type Reply } from '../../../data/http';
import { queuedRequest } from '../../../data/outbox/queuedRequest';
import { keyOf } from '../../../data/outbox/records';

/** With everybody in a schedule group, or with the instructor alone. */
export type ChatKind = 'class' | '1on1';

export interface ClassChatMessage {
  id: number;
  user_id: number;
  message: string;
  /** UTC. */
  utc_date_time: string;
  deleted: number;
  /** Set on the instructor's messages. */
  classes_teacher_id: number | null;
  first_name: string;
  last_name: string;
}

/** Unread messages. */
export type ClassChatStatus = Record<ChatKind, { count: number }>;

export type ChatRead<T> = { message: 'SUCCESS'; data: T } | { message: 'FAILURE'; data?: undefined };

const isAccepted = (reply: Reply) => reply.ok && (reply.status === 200 || reply.status === 201);

export const getChatStatus =
  (groupId: number): AppThunk<Promise<ChatRead<ClassChatStatus>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const reply = await Http.get<ClassChatStatus>(`classes/${groupId}/chats`, {}, { token });
    return reply.ok && isAccepted(reply) ? { message: 'SUCCESS', data: reply.data } : { message: 'FAILURE' };
  };

const pathOf = (groupId: number, kind: ChatKind) => `classes/${groupId}/chats/${kind}`;

/** The id of the newest message of each conversation, until a message is added whose id is not known. */
const newest = new Map<string, number>();

/** Messages, the newest first. */
export const getClassMessages =
  (groupId: number, kind: ChatKind, offset: number, limit: number): AppThunk<Promise<ChatRead<ClassChatMessage[]>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const path = pathOf(groupId, kind);
    const reply = await Http.get<{ data?: ClassChatMessage[] }>(path, { offset, limit }, { token });
    if (!reply.ok || !isAccepted(reply) || !reply.data.data) return { message: 'FAILURE' };
    if (offset === 0) newest.set(path, reply.data.data[0]?.id ?? 0);
    return { message: 'SUCCESS', data: reply.data.data };
  };

/** The newest message of both chats; null unless both have answered. */
export const getClassChats =
  (groupId: number): AppThunk<Promise<Record<ChatKind, ClassChatMessage[]> | null>> =>
  async (dispatch) => {
    const [all, own] = await Promise.all([
      dispatch(getClassMessages(groupId, 'class', 0, 1)),
      dispatch(getClassMessages(groupId, '1on1', 0, 1)),
    ]);
    return all.data && own.data ? { class: all.data, '1on1': own.data } : null;
  };

/** How requests name the conversations: 0 for the one with everybody, any other number for the one with the instructor. */
export const chatKind = (index: number): ChatKind => (index === 0 ? 'class' : '1on1');

const postMessage =
  (groupId: number, body: { message: string }, kind: number): AppThunk<Promise<Reply>> =>
  (_, getState) =>
    Http.post(pathOf(groupId, chatKind(kind)), body, { token: signedIn(getState()).token });

/** More messages than others write while one of the user's is in doubt. */
const LOOKED_THROUGH = 50;

export const addChat = queuedRequest({
  name: 'addChat',
  key: (groupId: number, _body: { message: string }, kind: number) => keyOf.chat(groupId, chatKind(kind)),
  each: true,
  awaited: true,
  before: (groupId, _body, kind) => async (dispatch) => {
    const path = pathOf(groupId, chatKind(kind));
    if (!newest.has(path)) await dispatch(getClassMessages(groupId, chatKind(kind), 0, 1));
    return newest.get(path);
  },
  send: postMessage,
  sendAgain: (before, groupId, body, kind) => async (dispatch, getState) => {
    const { data } = await dispatch(getClassMessages(groupId, chatKind(kind), 0, LOOKED_THROUGH));
    if (!data) return { ok: false, why: 'timeout' };
    const { userId } = signedIn(getState());
    const own = data.filter(({ user_id }) => user_id === userId);
    const since = before === undefined ? own.slice(0, 1) : own.filter(({ id }) => id > Number(before));
    const isThere = since.some(({ message }) => message === body.message);
    return isThere ? { ok: true, status: 200, data: {} } : dispatch(postMessage(groupId, body, kind));
  },
  settle: (reply, groupId, _body, kind) => () => {
    newest.delete(pathOf(groupId, chatKind(kind)));
    return isAccepted(reply) ? 'SUCCESS' : 'FAILED';
  },
  lost: (_groupId, { message }) => strings('not_saved_message', { message }),
});

export const deleteChat = queuedRequest({
  name: 'deleteChat',
  key: (groupId: number, messageId: number) => keyOf.message(groupId, messageId),
  send: (groupId, messageId) => (_, getState) =>
    Http.delete(`classes/${groupId}/chats/${messageId}`, {}, { token: signedIn(getState()).token }),
  settle: (reply) => () => (reply.ok ? 'SUCCESS' : 'FAILED'),
  lost: () => strings('not_saved_deletion'),
});
