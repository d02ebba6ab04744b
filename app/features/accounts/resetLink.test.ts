import { readResetLink } from './resetLink';

it.each([
  ['wiggleloom://resetpassword/abc/ana@example.test', { token: 'abc', email: 'ana@example.test' }],
  ['wiggleloom://resetpassword/abc/ana%2Bbaby%40example.test', { token: 'abc', email: 'ana+baby@example.test' }],
  ['wiggleloom://resetpassword/abc', { token: 'abc', email: '' }],
  ['wiggleloom://resetpassword', { token: '', email: '' }],
  ['wiggleloom://activities', undefined],
  ['https://web.example.test/resetpassword/abc/ana@example.test', undefined],
])('reads %s', (link, expected) => {
  expect(readResetLink(link)).toEqual(expected);
});
