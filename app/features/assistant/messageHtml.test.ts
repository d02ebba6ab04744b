import type { AiChatMessage } from './conversation';
import { messageHtml } from './messageHtml';
import { classIdsIn } from './suggestedClasses';

const MAIL = '<a href="mailto:support@example.test">support@example.test</a>';

it.each<[string, AiChatMessage['role'], string, string]>([
  ['references go', 'assistant', 'Sleep [1] well [see\nhere]', 'Sleep  well [see\nhere]'],
  ['marked words are bold', 'assistant', '**Stay** calm, **you** too', '<b>Stay</b> calm, <b>you</b> too'],
  [
    'the first mention of the address is a link',
    'assistant',
    'support@example.test or support@example.test',
    `${MAIL} or support@example.test`,
  ],
  ['its dots are no wildcards', 'assistant', 'support@example-test', 'support@example-test'],
  ['a link to it stays one link', 'assistant', 'Write <a href="mailto:support@example.test">us</a>', `Write ${MAIL}`],
  [
    'nothing is added to the mail',
    'assistant',
    '<a href="mailto:support@example.test?bcc=eve@example.test">us</a>',
    MAIL,
  ],
  ['web links go with their text', 'assistant', 'See <a href="https://example.test">this</a>.', 'See .'],
  ['so do those never closed', 'assistant', 'See <A title=">" href="https://example.test">this', 'See '],
  [
    'what a parent types is no markup',
    'user',
    'is <average ok\n& <b>so</b>',
    'is &lt;average ok<br/>&amp; &lt;b&gt;so&lt;/b&gt;',
  ],
  ['a parent’s brackets over two lines stay', 'user', 'Since [May\nor June] she', 'Since [May<br/>or June] she'],
])('%s', (_, role, content, html) => {
  expect(messageHtml({ role, content })).toBe(html);
});

it('draws an answer at once, however many blanks a link of it holds', () => {
  const started = performance.now();
  expect(messageHtml({ role: 'assistant', content: `<a href=${' '.repeat(50_000)}x>us</a>` })).toBe('');
  expect(performance.now() - started).toBeLessThan(200);
});

it.each([
  ['1, 31,92', [1, 31, 92]],
  ['1,x, 2b,,1', [1]],
  [undefined, []],
])('%j names the classes %j', (content, ids) => {
  expect(classIdsIn(content)).toEqual(ids);
});
