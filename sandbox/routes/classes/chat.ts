import type { FastifyInstance, FastifyRequest } from 'fastify';
import { userOf } from '../../core/callers';
import { utcText } from '../../core/dates';
import { invalid, Refusal } from '../../core/refusal';
import type { Sandbox } from '../../core/sandbox';
import { filled, id, oneOf, read } from '../../core/shape';
import type { Account, ChatMessage } from '../../core/state';
import { enrolmentIn } from '../../model/classes/groups';

type ChatKind = ChatMessage['kind'];

const kind = oneOf('class', '1on1');

/** Talk in a class: everybody of the group together, and each parent alone with the instructor. */
export function classChatRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  const groupOf = (request: FastifyRequest) => {
    const account = userOf(request, sandbox);
    const { groupId } = read(request.params, { groupId: id });
    if (!enrolmentIn(sandbox, groupId, account)) throw invalid('only participants talk in a class');
    return { account, groupId };
  };

  const messages = (account: Account, groupId: number, of: ChatKind): ChatMessage[] =>
    sandbox.state.chats
      .filter((message) => message.groupId === groupId && message.kind === of)
      .filter(({ withUser }) => withUser === null || withUser === account.id)
      .sort((a, b) => b.id - a.id);

  const readKey = (account: Account, groupId: number, of: ChatKind) => `${account.id}:${groupId}:${of}`;

  const unread = (account: Account, groupId: number, of: ChatKind): number => {
    const seen = sandbox.state.chatsRead[readKey(account, groupId, of)] ?? 0;
    return messages(account, groupId, of).filter(
      (message) => message.id > seen && !message.deleted && message.userId !== account.id,
    ).length;
  };

  const markRead = (account: Account, groupId: number, of: ChatKind): void => {
    sandbox.state.chatsRead[readKey(account, groupId, of)] = messages(account, groupId, of)[0]?.id ?? 0;
    sandbox.changed();
  };

  api.get('/classes/:groupId/chats', (request) => {
    const { account, groupId } = groupOf(request);
    return {
      class: { count: unread(account, groupId, 'class') },
      '1on1': { count: unread(account, groupId, '1on1') },
    };
  });

  api.get('/classes/:groupId/chats/:kind', (request) => {
    const { account, groupId } = groupOf(request);
    const asked = read(request.params, { kind });
    const { offset, limit } = read(request.query, { offset: id, limit: id });
    // Polls ask for the newest message alone and leave the count as it is.
    if (limit > 1) markRead(account, groupId, asked.kind);
    return {
      data: messages(account, groupId, asked.kind)
        .slice(offset, offset + limit)
        .map((message) => ({
          id: message.id,
          user_id: message.userId,
          message: message.message,
          utc_date_time: message.date,
          deleted: message.deleted,
          classes_teacher_id: message.teacherId,
          first_name: message.firstName,
          last_name: message.lastName,
        })),
    };
  });

  api.post('/classes/:groupId/chats/:kind', (request) => {
    const { account, groupId } = groupOf(request);
    const asked = read(request.params, { kind });
    read(request.body, { message: filled });
    const { message } = request.body as { message: string };
    sandbox.state.chats.push({
      id: sandbox.nextId('chats'),
      groupId,
      kind: asked.kind,
      withUser: asked.kind === '1on1' ? account.id : null,
      userId: account.id,
      teacherId: null,
      firstName: account.firstName,
      lastName: account.lastName,
      message,
      date: utcText(sandbox.clock.now()),
      deleted: 0,
    });
    markRead(account, groupId, asked.kind);
    return {};
  });

  api.delete('/classes/:groupId/chats/:messageId', (request) => {
    const { account, groupId } = groupOf(request);
    const { messageId } = read(request.params, { messageId: id });
    const message = sandbox.state.chats.find(
      (candidate) => candidate.id === messageId && candidate.groupId === groupId,
    );
    if (!message) throw invalid('there is no such message');
    if (message.userId !== account.id) throw new Refusal(401, 1001, 'somebody else wrote the message');
    message.deleted = 1;
    return {};
  });
}
