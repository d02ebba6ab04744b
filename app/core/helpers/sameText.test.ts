import { isSameText } from './sameText';

it.each([
  ['On our way', 'On our way ', true],
  ['Mary Ann', 'Mary  Ann', true],
  ['one two', 'one\ntwo', true],
  ['I don&#39;t &amp; can&#x27;t', "I don't & can't", true],
  ['Jos\u00e9', 'Jose\u0301', true],
  ['&amp;', '&amp;', true],
  ['Thanks', 'Thanks!', false],
  ['👍', '👎', false],
  ['&#99999999;', 'x', false],
])('"%s" is what was written as "%s": %s', (told, written, isSame) => {
  expect(isSameText(told, written)).toBe(isSame);
});
