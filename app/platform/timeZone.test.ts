import { reloadAppAsync } from 'expo';
import { AppState, Linking } from 'react-native';
import { launchLink, onLink } from './links';
import { followTimeZone } from './timeZone';

let mockZone = 'America/Los_Angeles';
jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => undefined) }));
jest.mock('expo-localization', () => ({ getCalendars: () => [{ timeZone: mockZone }] }));

it('starts anew in another time zone, but not where a link has just led, nor with the first link', async () => {
  const listeners: Record<string, (event: never) => void> = {};
  const listen = (name: string, listener: never) => {
    listeners[name] = listener;
    return { remove: () => undefined } as never;
  };
  jest.spyOn(AppState, 'addEventListener').mockImplementation(listen as never);
  jest.spyOn(Linking, 'addEventListener').mockImplementation(listen as never);
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('https://example.test/first');
  const save = jest.fn(async () => true).mockResolvedValueOnce(false);
  const comeBack = async () => {
    listeners.change?.('active' as never);
    await new Promise((resolve) => setTimeout(resolve, 1100));
  };
  onLink(() => undefined);
  followTimeZone(save);
  await comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();
  expect(await launchLink()).toBe('https://example.test/first');

  mockZone = 'America/New_York';
  const now = jest.spyOn(Date, 'now');
  listeners.url?.({ url: 'https://example.test/second' } as never);
  await comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();
  now.mockReturnValue(Date.now() + 60_000);
  await comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled(); // a form is open
  await comeBack();
  now.mockRestore();
  expect([save.mock.calls.length, jest.mocked(reloadAppAsync).mock.calls.length]).toEqual([3, 1]);
  expect(await launchLink()).toBeNull();
  expect(await launchLink()).toBe('https://example.test/first');
});
