import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../../test/openApp';
import { DATE_FORMAT } from '../../config/constants';
import { formatDate } from '../../core/helpers/dates';
import type { KidRecord } from '../children/records';
import type { JoinedClass } from '../classCatalogue/records';
import type { AiChatMessage } from './conversation';

const sandbox = sandboxForTests();

const HOUR = 3_600_000;

const say = (user_message: string, local_datetime = '2026-03-10 10:00:00') => ({ user_message, local_datetime });

async function openApp() {
  const store = openTestApp(sandbox);
  const { KeyValue } = require('../../platform/keyValue') as typeof import('../../platform/keyValue');
  const app = {
    ...store,
    ...(require('./postChatGPT') as typeof import('./postChatGPT')),
    ...(require('./chatSession') as typeof import('./chatSession')),
    ...(require('./conversation') as typeof import('./conversation')),
    KeyValue,
    allClasses: () =>
      until(() =>
        store.getState().chatgpt.chatgptData.every((m: AiChatMessage) => m.role !== 'wl_classes' || m.suggested),
      ),
    /** The chat as "who: what", classes by their ids. */
    chat: () =>
      store
        .getState()
        .chatgpt.chatgptData.map(({ role, content }: AiChatMessage) =>
          Array.isArray(content)
            ? `${role}: ${content.map(({ id }: JoinedClass) => id)}`
            : `${role}: ${String(content).slice(0, 12)}`,
        ),
  };
  store.connect();
  await signIn(sandbox, app, 'parent');
  return app;
}

const GREETING = 'assistant: Hi  - I’m Zu';
const ERROR = 'assistant: I apologize,';
const texts = (text: string) => [
  `user: ${text}`,
  expect.stringContaining(`assistant: ${text}`),
  'wl_classes: 1, 31,92,999',
];
const answered = (text: string) => [...texts(text).slice(0, 2), 'wl_classes: 1,31,93'];

it('goes on in one conversation when the second message comes before the first answer', async () => {
  const app = await openApp();
  const first = app.dispatch(app.postChatGPT(104, say('one')));
  const second = app.dispatch(app.postChatGPT(104, say('two', '2026-03-10 10:00:05')));
  expect(app.chat()).toEqual(['user: one', 'user: two']);
  await first;
  expect(app.chat()).toEqual([GREETING, ...texts('one'), 'user: two']);
  expect(app.getState().chatgpt.chatgptLoading).toBe(true);
  await second;
  await app.allClasses();
  expect(app.chat()).toEqual([GREETING, ...answered('one'), ...answered('two')]);
  expect(app.getState().chatgpt.chatgptLoading).toBe(false);
  expect(await app.KeyValue.getItem('chat_ai_id_time')).toBe('2026-03-10 10:00:00');
});

it.each(['test:500', 'test:empty'])(
  'says under the message that no answer comes (%s), and sends the next',
  async (bad) => {
    const app = await openApp();
    const failing = app.dispatch(app.postChatGPT(undefined, say(bad)));
    const next = app.dispatch(app.postChatGPT(undefined, say('two')));
    await failing;
    expect(app.chat()).toEqual([`user: ${bad}`, ERROR, 'user: two']);
    await next;
    await app.allClasses();
    expect(app.chat()).toEqual([GREETING, ...answered('two')]);
  },
);

it('says that the connection is missing, not that too many ask', async () => {
  const app = await openApp();
  await sandbox.control('offline', { on: true });
  await app.dispatch(app.postChatGPT(undefined, say('one')));
  expect(app.chat()).toEqual(['user: one', 'assistant: No internet ']);
});

it('drops what arrives for a conversation that has ended, and does not wait for it', async () => {
  const app = await openApp();
  await sandbox.control('fail', { method: 'POST', path: '/users/*/chatbot/104', delay: 600 });
  const late = app.dispatch(app.postChatGPT(104, say('about Leo')));
  const unsent = app.dispatch(app.postChatGPT(104, say('also about Leo')));
  await new Promise((resolve) => setTimeout(resolve, 100));
  app.dispatch(app.endConversation());
  await app.dispatch(app.postChatGPT(103, say('about Mia')));
  const id = await app.KeyValue.getItem('chat_ai_id');
  await Promise.all([late, unsent]);
  await app.allClasses();
  expect(app.chat()).toEqual([GREETING, ...answered('about Mia')]);
  expect(await app.KeyValue.getItem('chat_ai_id')).toBe(id);
  expect((await sandbox.requests()).filter((path) => path.includes('chatbot'))).toHaveLength(2);
});

it('looks again at the next opening for suggested classes that could not be had', async () => {
  const app = await openApp();
  await sandbox.control('fail', { method: 'GET', path: '/classes', status: 503 });
  await app.dispatch(app.postChatGPT(104, say('one', formatDate(Date.now(), DATE_FORMAT))));
  await app.allClasses();
  expect(app.chat().at(-1)).toBe('wl_classes: ');
  await app.dispatch(app.openChat());
  await until(() => app.chat().at(-1) === 'wl_classes: 1,31,93');
});

it.each([
  ['goes on after three hours', 3 * HOUR, true],
  ['ends a moment later', 3 * HOUR + 1000, false],
  ['ends when the clock that ran ahead at its beginning is put right', -9000 * HOUR, false],
])('a conversation %s', async (_, age, goesOn) => {
  const app = await openApp();
  const now = Date.now() - (Date.now() % 1000);
  await app.dispatch(app.postChatGPT(104, say('one', formatDate(now - age, DATE_FORMAT))));
  await app.allClasses();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(await app.dispatch(app.openChat())).toBe(!goesOn);
  clock.mockRestore();
  expect(app.chat()).toHaveLength(goesOn ? 4 : 0);
  expect(Boolean(await app.KeyValue.getItem('chat_ai_id'))).toBe(goesOn);
});

it('begins a new conversation for another child, and goes on when the same one is refreshed', async () => {
  const app = await openApp();
  const { getKid } = require('../children/kidsActions') as typeof import('../children/kidsActions');
  const kid = (id: number, name: string) => ({ id, name, dob: '2025-01-10', duedate: '' }) as KidRecord;
  app.dispatch(getKid(kid(101, 'Leo')));
  await app.dispatch(app.postChatGPT(101, say('one')));
  app.dispatch(getKid(kid(101, 'Leon')));
  expect(app.chat()).toContain('user: one');
  app.dispatch(getKid(kid(102, 'Mia')));
  expect(app.chat()).toEqual([]);
  expect(await app.KeyValue.getItem(app.CONVERSATION_ID)).toBeNull();
});

it('answers a question that the app was closed over', async () => {
  const app = await openApp();
  const interrupted = { chatgptData: [{ role: 'user', content: 'one', unanswered: true }], chatgptLoading: false };
  app.dispatch({ type: 'STATE_LOADED', slices: { chatgpt: interrupted } });
  await app.dispatch(app.openChat());
  await until(() => app.getState().chatgpt.chatgptData.length === 2);
  expect(app.chat()).toEqual(['user: one', ERROR]);
});
