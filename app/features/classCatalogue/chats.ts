import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { type Queued, queuedRequest } from '../../data/outbox/queuedRequest';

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

/** Messages, the newest first. */
export const getClassMessages =
  (groupId: number, kind: ChatKind, offset: number, limit: number): AppThunk<Promise<ChatRead<ClassChatMessage[]>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const path = `classes/${groupId}/chats/${kind}`;
    const reply = await Http.get<{ data?: ClassChatMessage[] }>(path, { offset, limit }, { token });
    if (!reply.ok || !isAccepted(reply) || !reply.data.data) return { message: 'FAILURE' };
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

export type ChatOutcome = 'SUCCESS' | 'FAILED' | Queued;

/** @param kind 0 for the chat with everybody, any other number for the one with the instructor */
export const addChat = queuedRequest({
  name: 'addChat',
  whenCutOff: 'report',
  send: (groupId: number, body: { message: string }, kind: number) => (_, getState) =>
    Http.post(`classes/${groupId}/chats/${kind === 0 ? 'class' : '1on1'}`, body, {
      token: signedIn(getState()).token,
    }),
  settle: (reply) => () => (isAccepted(reply) ? 'SUCCESS' : 'FAILED'),
});

export const deleteChat = queuedRequest({
  name: 'deleteChat',
  key: (groupId: number, messageId: number) => [groupId, messageId],
  whenCutOff: 'report',
  send: (groupId, messageId) => (_, getState) =>
    Http.delete(`classes/${groupId}/chats/${messageId}`, {}, { token: signedIn(getState()).token }),
  settle: (reply) => () => (reply.ok ? 'SUCCESS' : 'FAILED'),
});
