import { isNewer } from './appUpdate';

it.each([
  ['4.10.0', '4.9.2', true],
  ['4.8.2', '4.8.10', false],
  ['5', '4.8.1', true],
  ['4.8.1', '4.8.1', false],
  ['4.8', '4.8.1', false],
])('%s is newer than %s: %s', (version, than, newer) => {
  expect(isNewer(version, than)).toBe(newer);
});
