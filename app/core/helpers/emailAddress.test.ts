import { endEditing, formateEmail, isValidAddress, looksLikeAddress } from './emailAddress';

it.each([
  ['ana@gmail.c', 'ana@gmail.com'],
  ['ana.cruz@example.c', 'ana.cruz@example.com'], // only the ending
  ['ana@example.con', 'ana@example.com'],
  ['ana@gamil.com', 'ana@gmail.com'],
  ['gamil@example.com', 'gamil@example.com'], // a name is nobody's slip
  ['ana@gamila.com', 'ana@gamila.com'],
  ['ana@uotlook.es', 'ana@outlook.es'],
  ['ana@example.ckn', 'ana@example.com'],
  ['ana@gmal.com', 'ana@gmail.com'],
  ['ana@hotmial.com', 'ana@hotmail.com'],
  ['Ana@Gmaill.com', 'Ana@gmail.com'],
  ['ana@mail.com', 'ana@mail.com'], // one letter from a commoner one, and real
  ['ana@gmall.gr', 'ana@gmall.gr'],
  // real addresses, each one letter from a better-known one
  ['ann@ge.com', 'ann@ge.com'],
  ['ann@ey.com', 'ann@ey.com'],
  ['ann@pwc.com', 'ann@pwc.com'],
  ['ann@gail.com', 'ann@gail.com'],
  ['ann@grail.com', 'ann@grail.com'],
  ['ann@cloud.com', 'ann@cloud.com'],
  ['ann@comcash.com', 'ann@comcash.com'],
  ['ann@yahoo.in', 'ann@yahoo.in'],
  ['ann@hotmail.se', 'ann@hotmail.se'],
  ['ana@code-org.test', 'ana@code-org.test'],
  ['ana', 'ana'],
  ['', ''],
])('leaves %j as %j', (typed, expected) => {
  expect(endEditing(typed)).toBe(expected);
});

it('cleans what was pasted with an address', () => {
  expect(formateEmail(' ,|ana @example.com.. ')).toBe('ana@example.com');
});

it.each([
  ['ana.cruz@example.co.uk', true, true],
  ['ana@example', false, false],
  ['ana@example.com.', false, false],
  ['an a@example.com', false, false],
  ['ana..cruz@example.com', false, true],
])('%j: looks like an address %j, is valid %j', (text, looks, valid) => {
  expect([looksLikeAddress(text), isValidAddress(text)]).toEqual([looks, valid]);
});

it('answers at once while a long name without "@" is typed', () => {
  const started = performance.now();
  looksLikeAddress('a'.repeat(5000));
  isValidAddress(`${'a.'.repeat(5000)}@${'a.'.repeat(5000)}`);
  expect(performance.now() - started).toBeLessThan(100);
});
