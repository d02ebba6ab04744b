import { attachmentsOf } from './attachments';

const read = (...texts: (string | object[])[]) =>
  attachmentsOf(texts.map((text) => ({ attachments: typeof text === 'string' ? text : JSON.stringify(text) })));

it('reads the attachments of all lessons and leaves out what is none', () => {
  const found = read(
    [{ url: 'plan.pdf', name: 'Plan' }, { name: 'no file' }, null as never],
    '',
    'not JSON',
    '{"url":"x"}',
    [{ url: 'a b.png' }],
  );
  expect(found.map(({ kind, name }) => [kind, name])).toEqual([
    ['pdf', 'Plan'],
    ['image', '...'],
  ]);
  expect(found[1]?.address).toMatch(/images\/classes\/sessions\/attachments\/a%20b\.png$/);
});

it.each([
  ['x'.repeat(34), 'x'.repeat(34)],
  ['x'.repeat(35), `${'x'.repeat(34)}...`],
  ['', '...'],
])('names %j as %j', (name, shown) => expect(read([{ url: 'a.pdf', name }])[0]?.name).toBe(shown));
