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

it('says the same in other forms, where there are two by turns', async () => {
  const { signIn, control } = await startServer();
  const [parent, guest] = [await signIn('parent'), await signIn('guest')];
  const told = async (habit: string, ask: () => Promise<{ status: number; body: unknown }>) => {
    await control('habits', { [habit]: true });
    const answers = [await ask(), await ask()].map(({ status, body }) => `${status} ${JSON.stringify(body)}`);
    await control('habits', { [habit]: false });
    return answers.sort().join(' or ');
  };
  const kid = (read: (mia: { id: number; duedate: string; vitals: { weight: number }[] }) => unknown) => async () => {
    const { status, body } = await parent('GET', '/users/1/kids');
    return { status, body: read(body.data[1]) };
  };
  const save = () => parent('PUT', '/kids/101/materials', { preferences: '' });

  expect(
    await told(
      'gaps',
      kid(({ id, duedate }) => ({ id, duedate })),
    ),
  ).toBe('200 {"id":102,"duedate":null} or 200 {"id":102}');
  expect(
    await told(
      'text',
      kid(({ id, vitals }) => [id, vitals?.[0]?.weight]),
    ),
  ).toMatch(/^200 \["102","3.20"\] or/);
  expect(await told('plain', save)).toBe('200 "" or 200 "OK"');
  expect(await told('bare', () => guest('DELETE', '/kids/111'))).toBe('401 "" or 401 {}');
  await control('session', { user_id: 1 });
  expect(await told('forbidden', save)).toMatch(/^403 {"errors":.* or 403 {}$/);
});

it('keeps texts tidied, and some fields as they are', async () => {
  const { signIn, control } = await startServer();
  const parent = await signIn('parent');
  await control('habits', { tidy: true, fixed: true });
  const names = { first_name: ' Mary  Ann ', last_name: 'Other', email: 'parent@example.test', password: '' };
  expect((await parent('PUT', '/users', { ...names, user_id: 1, lang: 'en' })).status).toBe(200);
  await parent('POST', '/classes/103/chats/class', { message: "We don't " });
  const { first_name, last_name } = (await parent('GET', '/users/1')).body.data;
  const [{ message }] = (await parent('GET', '/classes/103/chats/class?offset=0&limit=1')).body.data;
  expect({ first_name, last_name, message }).toEqual({
    first_name: 'Mary Ann',
    last_name: 'Lopez',
    message: 'We don&#39;t',
  });
});
