import { openApp as openTestApp } from '../../../test/openApp';
import { startSandbox, type TestSandbox } from '../../../test/sandbox';

const mockSheet = jest.fn<Promise<string | undefined>, [object]>();
jest.mock('../../platform/share', () => ({ openShareSheet: (thing: object) => mockSheet(thing) }));
const mockEvent = jest.fn();
jest.mock('../../platform/analytics', () => ({ sendEvent: (...event: unknown[]) => mockEvent(...event) }));

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

it.each([
  ['to a known app', async () => 'net.whatsapp.WhatsApp.ShareExtension', 'whatsApp', true],
  ['to another app', async () => 'com.example.mail', 'example.mail', true],
  ['with nobody', async () => undefined, undefined, true],
  ['without a sheet', () => Promise.reject(new Error('no sheet')), undefined, false],
])('reports an article that is shared %s', async (_, sheet, type, isReported) => {
  const app = openTestApp(sandbox);
  const { shareArticle } = require('./share') as typeof import('./share');
  const { Http } = require('../../data/http') as typeof import('../../data/http');
  const post = jest.spyOn(Http, 'post').mockResolvedValue({ ok: true, status: 500, data: {} });
  mockSheet.mockReset().mockImplementation(sheet);
  mockEvent.mockReset();
  app.dispatch({ type: 'LOGIN_SUCCESS', payload: { userId: 1, token: 'any' } });

  await app.dispatch(shareArticle(7));
  expect(mockSheet).toHaveBeenCalledWith(expect.objectContaining({ url: expect.stringMatching(/\/articles\/7\/$/) }));
  expect(post.mock.calls.map(([path, body]) => [path, body])).toEqual(
    type ? [['articles/share', { article_id: 7, type }]] : [],
  );
  expect(mockEvent.mock.calls.some(([, name]) => name === 'wl_share_article')).toBe(isReported);
  expect(app.getState().category.appState).toBe('active');
});
