import { strings } from '../../../config/strings';
import { isSameText } from '../../../core/helpers/sameText';
import { changeForm, clearForm, draftOf } from '../../../core/store/form';
import { returnText } from '../../../core/store/returnedText';
import { signedIn } from '../../../core/store/session';
import type { AppThunk } from '../../../core/store/types';
import { each, inData, number, orNull, record, text, wholeList } from '../../../data/answers/readers';
import { Http, type Reply } from '../../../data/http';
import { queuedRequest } from '../../../data/outbox/queuedRequest';
import { keyOf } from '../../../data/outbox/records';
import { brought, type Source, takeArrived } from '../../../data/outbox/sources';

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

const chatMessage = record<ClassChatMessage>({
  ...each(number, 'id', 'user_id', 'deleted'),
  ...each(text, 'message', 'utc_date_time', 'first_name', 'last_name'),
  classes_teacher_id: orNull(number),
});

/** Unread messages. */
export type ClassChatStatus = Record<ChatKind, { count: number }>;

const chatStatus = record<ClassChatStatus>(each(record({ count: number }), 'class', '1on1'));

export type ChatRead<T> = { message: 'SUCCESS'; data: T } | { message: 'FAILURE'; data?: undefined };

export const getChatStatus =
  (groupId: number): AppThunk<Promise<ChatRead<ClassChatStatus>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const reply = await Http.get(`classes/${groupId}/chats`, {}, { token, reads: chatStatus });
    return reply.ok ? { message: 'SUCCESS', data: reply.data } : { message: 'FAILURE' };
  };

const pathOf = (groupId: number, kind: ChatKind) => `classes/${groupId}/chats/${kind}`;

/** The id of the newest message of each conversation in the last answer, which may lack the user's own last ones. */
const newest = new Map<string, number>();

const readMessages =
  (groupId: number, kind: ChatKind, offset: number, limit: number): AppThunk<Promise<Reply<ClassChatMessage[]>>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    const path = pathOf(groupId, kind);
    const reply = await Http.get(path, { offset, limit }, { token, reads: inData(wholeList(chatMessage)) });
    if (reply.ok && offset === 0) newest.set(path, reply.data[0]?.id ?? 0);
    return reply;
  };

/** More messages than others write while one of the user's is in doubt. */
const LOOKED_THROUGH = 50;

/** The newest messages of a conversation. */
const conversation = (groupId: number, kind: ChatKind): Source<ClassChatMessage[]> => ({
  name: pathOf(groupId, kind),
  read: () => readMessages(groupId, kind, 0, LOOKED_THROUGH),
});

/** A message that has come back to its field as not sent leaves it once it is seen to have arrived. */
const leaveField =
  ({ groupId, kind, message }: OwnMessage): AppThunk =>
  (dispatch, getState) => {
    const field = draftOf('chat', groupId, kind);
    const written = getState().form[field]?.values.text ?? '';
    const rest = written.replace(message, '').trim();
    if (written.includes(message)) dispatch(rest === '' ? clearForm(field) : changeForm(field, { text: rest }));
  };

/** Puts a message back that could not be sent. */
export const returnToField = ({ groupId, kind, message }: OwnMessage) =>
  returnText(draftOf('chat', groupId, kind), message);

/** Messages, the newest first. */
export const getClassMessages =
  (groupId: number, kind: ChatKind, offset: number, limit: number): AppThunk<Promise<ChatRead<ClassChatMessage[]>>> =>
  async (dispatch) => {
    const asked = Date.now();
    const reply = await dispatch(readMessages(groupId, kind, offset, limit));
    if (!reply.ok) return { message: 'FAILURE' };
    const source = conversation(groupId, kind);
    for (const arrived of dispatch(takeArrived(source, reply.data))) dispatch(leaveField(arrived as OwnMessage));
    return { message: 'SUCCESS', data: dispatch(brought(source, reply.data, asked)) };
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

export interface OwnMessage {
  groupId: number;
  kind: ChatKind;
  message: string;
}

export const addChat = queuedRequest({
  name: 'addChat',
  key: ({ groupId, kind }: OwnMessage) => keyOf.chat(groupId, kind),
  each: true,
  awaited: true,
  source: ({ groupId, kind }) => conversation(groupId, kind),
  applyTo: null, // the chat draws what has not arrived below the others
  before:
    ({ groupId, kind }) =>
    async (dispatch) => {
      const known = newest.get(pathOf(groupId, kind));
      if (known !== undefined) return known;
      const reply = await dispatch(readMessages(groupId, kind, 0, 1));
      return reply.ok ? (reply.data[0]?.id ?? 0) : reply;
    },
  findCreated: (messages, { message }, { user, before, alike }) => {
    const last = Math.min(...[before, ...alike].map(Number));
    const since = before === undefined ? messages.slice(0, 1) : messages.filter(({ id }) => id > last);
    const own = since.filter((known) => known.user_id === user && isSameText(known.message, message));
    return own.length > alike.length ? {} : undefined;
  },
  send:
    ({ groupId, kind, message }) =>
    (_, getState) =>
      Http.post(pathOf(groupId, kind), { message }, { token: signedIn(getState()).token }),
  settle: (reply) => () => (reply.ok ? 'SUCCESS' : 'FAILED'),
  lost: ({ message }) => strings('not_saved_message', { message }),
});

interface MessageRemoval {
  groupId: number;
  kind: ChatKind;
  id: number;
}

export const deleteChat = queuedRequest({
  name: 'deleteChat',
  key: ({ groupId, id }: MessageRemoval) => keyOf.message(groupId, id),
  each: false,
  source: ({ groupId, kind }) => conversation(groupId, kind),
  fieldsOf: (messages, removal) => ({ deleted: messages.some(({ id, deleted }) => id === removal.id && deleted) }),
  applyTo: (messages, removal) =>
    messages.some(({ id, deleted }) => id === removal.id && !deleted)
      ? messages.map((message) => (message.id === removal.id ? { ...message, deleted: 1 } : message))
      : messages,
  send:
    ({ groupId, id }) =>
    (_, getState) =>
      Http.delete(`classes/${groupId}/chats/${id}`, {}, { token: signedIn(getState()).token }),
  settle: (reply) => () => (reply.ok ? 'SUCCESS' : 'FAILED'),
  lost: () => strings('not_saved_deletion'),
});
