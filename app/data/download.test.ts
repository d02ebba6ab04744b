import { Platform } from 'react-native';
import { download } from './download';

it.each([
  ['whole', '5', true],
  ['unpacked, without a length', undefined, true],
  ['broken off, which Android calls whole', '10', false],
])('takes a picture that came %s', async (_, length, isTaken) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const headers = new Headers(length ? { 'Content-Length': length } : {});
  const answer = { status: 200, headers, arrayBuffer: async () => new ArrayBuffer(5) };
  jest.spyOn(global, 'fetch').mockResolvedValue(answer as Response);
  expect((await download('https://pictures.example/1.png')) !== undefined).toBe(isTaken);
});
