import { startServer, stopServers } from '../testServer';

afterEach(stopServers);

it('answers from an old copy, while changes are made on what is there now', async () => {
  const { signIn, control } = await startServer();
  const parent = await signIn('parent');
  await control('habits', { stale: 8000 });
  const shown: string[] = [];
  const save = async (preferences: string) => {
    await parent('PUT', '/kids/101/materials', { preferences });
    shown.push((await parent('GET', '/users/1/kids')).body.data[0].preferences);
    await control('advance', { ms: 5000 });
  };
  for (const text of ['{"12":"1"}', '{"12":"0"}', '{"15":"1"}', '{"15":"0"}']) await save(text);
  expect(shown).toEqual(['', '', '{"12":"1"}', '{"12":"0"}']);
});
