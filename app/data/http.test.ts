import { Http, provideSession, type Reply } from './http';

const answerBy = (answer: (path: string) => Promise<Response> | Response) =>
  jest.spyOn(global, 'fetch').mockImplementation(async (url) => answer(String(url).replace(/^.*v4.8\//, '')));

const ask = (path: string) => Http.get(path, {}, { reads: (answer) => answer });

const told = (status: number, text = '') => ({ status, text: async () => text }) as Response;

it('asks once for what several want, but again when a change may have made the answer old', async () => {
  const sent: string[] = [];
  const ends: (() => void)[] = [];
  answerBy((path) => {
    sent.push(path);
    return new Promise((resolve) => ends.push(() => resolve(told(200, '{}'))));
  });
  const answers = [ask('users/1/kids'), ask('users/1/kids')];
  answers.push(ask('classes/positions')); // stands in line behind what a screen waits for
  answers.push(Http.put('kids/1/milestones'));
  answers.push(ask('users/1/kids'), ask('classes/positions'));
  while (ends.length > 0) {
    for (const end of ends.splice(0)) end();
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  await Promise.all(answers);
  expect(sent).toEqual(['users/1/kids', 'kids/1/milestones', 'users/1/kids', 'classes/positions']);
});

it.each([
  ['gives way to a newer one', 200, 'new'],
  ['holds against a newer failure', 503, 'old'],
])('an answer that comes late %s', async (_, status, brought) => {
  const ends: ((answer: Response) => void)[] = [];
  answerBy((path) => (path === 'classes/bookmark' ? told(200) : new Promise((resolve) => ends.push(resolve))));
  const first = ask('users/1');
  await Http.put('classes/bookmark');
  const second = ask('users/1');
  ends[1]?.(told(status, '"new"'));
  await second;
  ends[0]?.(told(200, '"old"'));
  expect(await first).toMatchObject({ data: brought });
});

const ERRORS = '{"errors":[{"code":1002}]}';
const PAGE = '\n<!doctype html><title>Welcome to our network</title>';
const what = (reply: Reply) => (reply.ok ? 'taken' : reply.why);

/** The session has ended, goes on, or nobody can tell. */
const ACCOUNT = { ended: told(403), 'goes on': told(200, '{"data":{"id":1}}'), unknown: told(503) };

it.each<[status: number, text: string, account: keyof typeof ACCOUNT, becomes: ReturnType<typeof what>]>([
  [200, '', 'goes on', 'taken'],
  [200, 'OK', 'goes on', 'taken'],
  [200, PAGE, 'goes on', 'server'],
  [200, ERRORS, 'goes on', 'refused'],
  [400, '', 'goes on', 'refused'],
  [404, '{}', 'goes on', 'refused'],
  [403, PAGE, 'goes on', 'server'],
  [401, '{"errors":[{"code":"4001"}]}', 'goes on', 'signed-out'],
  [401, '{"errors":[{"code":5007}]}', 'ended', 'refused'],
  [401, '', 'ended', 'signed-out'],
  [403, '', 'ended', 'signed-out'],
  [403, ERRORS, 'ended', 'signed-out'],
  [403, ERRORS, 'goes on', 'refused'],
  [403, ERRORS, 'unknown', 'server'],
  [502, '{}', 'goes on', 'server'],
])('a change answered by %s "%s" while the session %s counts as %s', async (status, text, account, becomes) => {
  provideSession(() => ({ userId: 1, token: 'own' }));
  answerBy((path) => (path === 'users/1' ? ACCOUNT[account] : told(status, text)));
  expect(what(await Http.put('kids/1/milestones', {}, { token: 'own' }))).toBe(becomes);
});

it('tells no more than the kind of phone while it has no token', async () => {
  const sent = answerBy(() => told(200, '{}'));
  await ask('token');
  expect(sent).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.objectContaining({ headers: { 'User-Agent': 'iPhone' } }),
  );
});
