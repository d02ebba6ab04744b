import { Linking } from 'react-native';
import { type LinkKind, openLink } from './openLink';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
beforeEach(() => open.mockClear());

it.each<[string | undefined, LinkKind[], boolean]>([
  ['https://a.example/b?c=1', [], true],
  [' HTTP://a.example ', [], true],
  ['mailto:help@a.example', ['mailto'], true],
  ['mailto:help@a.example', [], false],
  ['javascript:steal()', ['mailto', 'tel'], false],
  ['java\nscript:steal()', [], false],
  ['intent://a.example#Intent;end', [], false],
  ['wiggleloom://resetpassword', [], false],
  ['a.example', [], false],
  ['https:', [], false],
  [undefined, [], false],
])('opens %j, with %j expected: %s', async (address, expected, opens) => {
  expect(await openLink(address, expected)).toBe(opens);
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);
});
