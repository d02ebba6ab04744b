import type { FastifyInstance } from 'fastify';
import { dayText, fromUtcText } from './core/dates';
import { drawPicture } from './media/drawing';
import { startServer, stopServers } from './testServer';

afterEach(stopServers);

type Parts = Record<string, string | Buffer>;

/** As phones send the child form: the photo is always declared as PNG. */
async function sendForm(app: FastifyInstance, token: string, parts: Parts) {
  const form = new FormData();
  for (const [name, value] of Object.entries(parts)) {
    if (typeof value === 'string') form.append(name, value);
    else form.append(name, new Blob([new Uint8Array(value)], { type: 'image/png' }), 'AddChild1.png');
  }
  const encoded = new Response(form);
  const answer = await app.inject({
    method: 'POST',
    url: '/v4.8/kids',
    headers: { authorization: `Bearer ${token}`, 'content-type': encoded.headers.get('content-type') ?? '' },
    payload: Buffer.from(await encoded.arrayBuffer()),
  });
  return { status: answer.statusCode, body: answer.json() };
}

it('adds and edits a child with its photo, until there is no more room', async () => {
  const { app, asApp, call } = await startServer();
  const login = { email: 'parent@example.test', password: 'test1234', uuid: 'u', lang: 'en', auth0_verified: 0 };
  const { token } = (await asApp('POST', '/login', login)).body;
  const newest = async () => (await call(token, 'GET', '/users/1/kids')).body.data.at(-1);
  const born = { user_id: '1', dob: '2026-01-05', gender: 'male', duedate: '', role: 'Mother' };

  const photo = drawPicture('I am', 'Tim');
  expect((await sendForm(app, token, { ...born, name: 'Tim', image: photo })).status).toBe(201);
  const tim = await newest();
  expect(tim).toMatchObject({ id: 203, name: 'Tim', dob: '2026-01-05', image_exists_bool: 1, access_level: 1 });
  expect(tim.shared_users).toHaveLength(1);
  const headers = { authorization: `Bearer ${token}` };
  const url = `/v4.8/kids/203/image/${encodeURIComponent(tim.image_mdate)}`;
  expect((await app.inject({ url, headers })).rawPayload.equals(photo)).toBe(true);

  expect((await sendForm(app, token, { ...born, name: 'Tom', kid_id: '203' })).body).toEqual({});
  const tom = await newest();
  expect(tom).toMatchObject({ name: 'Tom', image_exists_bool: 1, image_mdate: tim.image_mdate });
  expect(tom.kids_mdate > tim.kids_mdate).toBe(true);

  const noPicture = await sendForm(app, token, { ...born, name: 'Tom', kid_id: '203', image: Buffer.from('<svg>') });
  expect(noPicture).toMatchObject({ status: 200, body: { errors: [{ code: 1002 }] } });
  expect((await sendForm(app, token, { ...born, name: 'Sixth' })).status).toBe(400);
});

it('keeps the program that was saved first', async () => {
  const parent = await (await startServer()).signIn('parent');
  for (const today of ['[]', '[3,17]', '[5]'])
    expect((await parent('PUT', '/kids/101/todayProgram', { tdate: '2026-03-10', today })).status).toBe(200);
  const { data } = (await parent('GET', '/users/1/kidsPrograms')).body;
  expect(data[101]).toEqual([{ tdate: '2026-03-10', today: '[3,17]' }]);
});

it('feeds every child in pages that end', async () => {
  const parent = await (await startServer()).signIn('parent');
  const today = dayText(fromUtcText('2026-03-10 17:00:00'));
  const feed = async (kid: number, days: number) => {
    const pages = [];
    for (let offset = 0; offset < 5; offset += 1) {
      const query = `days=${days}&offset=${offset}&pagecount=10&lang=en&devicedate=${today}`;
      pages.push((await parent('GET', `/kids/${kid}/myfeeds?${query}`)).body.data);
    }
    return pages;
  };
  const leo = await feed(101, 431);
  expect(leo.map((page) => page.length)).toEqual([10, 8, 10, 10, 0]);
  const items = leo.flat();
  expect(items.map(({ order }) => order)).toEqual(items.map((_item, at) => at + 1));
  expect(items.find(({ type }) => type === 'birthday').day).toBe(431 - 5);

  const unborn = (await feed(104, -60)).flat();
  expect(unborn.some(({ type }) => ['birthday', 'health_stats', 'reminder'].includes(type))).toBe(false);
  expect(unborn.filter(({ type }) => type === 'articles')).toHaveLength(9);
});
