import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { userOf } from '../core/callers';
import { Refusal } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { newToken } from '../core/secrets';
import { filled, read, text } from '../core/shape';
import { openKid } from '../model/kids';

interface Message {
  role: 'user' | 'assistant' | 'wl_classes';
  content: string;
}

const ADVICE = '**Stay calm** [1]<br/>Write to support@example.test or see https://example.test/help';
const SUGGESTED_CLASSES = '1, 31,92,99999, 93';
/** What a careless or misled assistant could answer. */
const MARKUP = [
  '<script>document.title = "script"</script>',
  '<img src="x" onerror="document.title = \'picture\'">',
  '<a href="mailto:support@example.test?bcc=someone@example.test">Write to us</a>',
].join('<br/>');
const SLOW = 5000;

/** The assistant answers every message alike; words like "test:slow" bring the bad days. */
export function assistantRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  const conversations = new Map<string, { userId: number; messages: Message[] }>();

  const answer = async (request: FastifyRequest, userId: number) => {
    const sent = read(request.body, { chat_ai_id: text, user_message: filled });
    if (sent.user_message.includes('test:slow')) await wait(SLOW);
    if (sent.user_message.includes('test:500')) throw new Refusal(500, 500, 'a test asked for this answer');

    const known = conversations.get(sent.chat_ai_id);
    const isOwn = known?.userId === userId;
    const id = isOwn ? sent.chat_ai_id : newToken();
    const conversation = isOwn ? known : { userId, messages: [] };
    conversations.set(id, conversation);
    if (sent.user_message.includes('test:empty')) return { chat_ai_id: id, data: [] };

    const extra = sent.user_message.includes('test:markup') ? `${MARKUP}<br/>` : '';
    conversation.messages.push(
      { role: 'user', content: sent.user_message },
      { role: 'assistant', content: `${sent.user_message}<br/>${extra}${ADVICE}` },
      { role: 'wl_classes', content: SUGGESTED_CLASSES },
    );
    return { chat_ai_id: id, data: conversation.messages };
  };

  api.post('/users/:userId/chatbot', (request) => answer(request, userOf(request, sandbox).id));
  api.post('/users/:userId/chatbot/:kidId', (request) => answer(request, openKid(request, sandbox).caller.id));
}
