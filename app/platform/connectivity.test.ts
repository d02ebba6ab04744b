import { BASE_URL, PROBE_URL } from '../config/settings';
import { probe } from './connectivity';

it.each([
  ['all answer', () => true, true],
  ['a network blocks the well-known address', (url: string) => !url.startsWith(PROBE_URL), true],
  ["the product's own server is down", (url: string) => !url.startsWith(BASE_URL), true],
  ['nobody answers', () => false, false],
])('%s', async (_, isReached, connected) => {
  globalThis.fetch = async (url) => {
    if (!isReached(String(url))) throw new TypeError('Failed to fetch');
    return new Response('');
  };
  expect(await probe()).toBe(connected);
});
