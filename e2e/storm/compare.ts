import { isDeepStrictEqual } from 'node:util';
import type { AppInBrowser } from '../harness';
import type { Notes } from './parent';

interface Kid {
  id: number;
  name: string;
  history: { content_id: number; d: string }[];
  milestones: { id: number; s: number; d: string }[];
  vitals: { date: string; weight: number }[];
  reminder: { id: number; state: number }[];
  preferences: string;
}

interface Named {
  id: number;
  title?: string;
  name?: string;
}

const POUND = 0.45359237;

/** The fields of the saved state, by slice and field. */
export function savedState(app: AppInBrowser): Promise<Record<string, Record<string, unknown>>> {
  return app.page.evaluate(async () => {
    const db = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('state');
      request.onsuccess = () => resolve(request.result);
    });
    const store = db.transaction('entries').objectStore('entries');
    const [keys, values] = [store.getAllKeys(), store.getAll()];
    await new Promise((resolve) => {
      values.onsuccess = resolve;
    });
    db.close();
    const slices: Record<string, Record<string, unknown>> = {};
    for (const [at, key] of keys.result.entries()) {
      const [root, slice = '', field = ''] = String(key).split('/');
      if (root !== 'root') continue;
      slices[slice] ??= {};
      slices[slice][field] = JSON.parse(values.result[at]);
    }
    return slices;
  });
}

/** What the server holds, as another phone of the parent's would see it. */
async function onServer(origin: string, email: string) {
  const ask = async (path: string, token: string, body?: object) => {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    const method = body ? 'POST' : 'GET';
    const answer = await fetch(`${origin}/v4.8/${path}`, { method, headers, body: body && JSON.stringify(body) });
    return answer.json();
  };
  const { token: open } = await ask('token', '');
  const credentials = { email, password: 'test1234', uuid: 'other', lang: 'en', auth0_verified: 0 };
  const { token, userId } = await ask('login', open, credentials);
  const classes = (await ask('classes/bookmark?lang=en', token)).data as { class_id: number }[];
  return {
    kids: (await ask(`users/${userId}/kids`, token)).data as Kid[],
    classes: ((await ask(`classes?ids=${classes.map(({ class_id }) => class_id)}`, token)).data ?? []) as Named[],
    messages: (await ask('classes/103/chats/class?offset=0&limit=200', token)).data as { message: string }[],
  };
}

const marks = (kid: Kid | undefined, titles: Map<number, string>, kind: string): string[] => {
  if (kind === 'milestone') return kid?.milestones.filter(({ s }) => s).map(({ id }) => titles.get(id) ?? '') ?? [];
  return kid?.history.filter(({ d }) => d !== '').map(({ content_id }) => titles.get(content_id) ?? '') ?? [];
};

/** @returns what differs between the parent's notes, the saved state and the server */
export async function differences(app: AppInBrowser, email: string, notes: Notes): Promise<string[]> {
  const saved = await savedState(app);
  const server = await onServer(app.sandbox.url, email);
  const months = saved.milestones?.milestones as { data: { data: Named[] }[] }[];
  const milestones = months.flatMap(({ data }) => data.flatMap((section) => section.data));
  const plain = (text = '') => text.replace(/\[\/?b\]/g, '').replace(/\s*\[.*?\]/g, '');
  const titles = {
    milestone: new Map(milestones.map(({ id, title }) => [id, plain(title)])),
    activity: new Map(((saved.exercises?.exercises ?? []) as Named[]).map(({ id, title }) => [id, plain(title)])),
  };
  const found: string[] = [];
  const compare = (what: string, noted: unknown, held: unknown) => {
    if (noted !== 'unsure' && noted !== held) found.push(`${what}: the parent saw ${noted}, the server has ${held}`);
  };

  for (const [key, noted] of notes) {
    const [first = '', kind = '', ...rest] = key.split(' ');
    const record = rest.join(' ');
    const kid = server.kids.find(({ name }) => name === first);
    if (first === 'message') {
      const times = server.messages.filter(({ message }) => message === `${kind} ${record}`).length;
      if (times > 1 || (noted === 'yes' && times === 0)) found.push(`${key}: ${times} times on the server`);
    } else if (first === 'class') {
      compare(key, noted, server.classes.some(({ title }) => title === `${kind} ${record}`.trim()) ? 'yes' : 'no');
    } else if (kind === 'growth') {
      const weight = kid?.vitals.at(-1)?.weight ?? 0;
      compare(key, noted, String(Math.round(weight / POUND)));
    } else if (kind === 'reminder') {
      if ((kid?.reminder.length ?? 0) > 1) found.push(`${key}: ${kid?.reminder.length} times on the server`);
      compare(key, noted, kid?.reminder[0]?.state === 1 ? 'yes' : 'no');
    } else {
      const held = marks(kid, titles[kind as keyof typeof titles], kind);
      compare(key, noted, held.includes(record) ? 'yes' : 'no');
    }
  }
  return [...found, ...savedDifferences(saved, server.kids)];
}

/** The lists that the app has saved of each child, against the server's. */
function savedDifferences(saved: Record<string, Record<string, unknown>>, kids: Kid[]): string[] {
  const list = (slice: string, field: string, id: number) =>
    Object.values((saved[slice]?.[field] as Record<number, object>)?.[id] ?? {});
  return kids.flatMap(({ id, name, history, milestones, vitals, reminder }) => {
    const ofMilestones = Object.entries((saved.kidsMilestones?.[id] as Record<number, { s: number; d: string }>) ?? {});
    const pairs: [what: string, here: unknown, there: unknown][] = [
      ['history', list('kids', '_wl_history', id), [...history].sort((a, b) => a.content_id - b.content_id)],
      [
        'milestones',
        ofMilestones.map(([milestone, { s, d }]) => [Number(milestone), Number(s), d]),
        milestones.map((entry) => [entry.id, entry.s, entry.d]).sort(([a], [b]) => Number(a) - Number(b)),
      ],
      ['growth', list('vitals', '_wl_vitals', id), vitals],
      ['reminders', list('reminders', '_wl_reminders', id), reminder],
    ];
    return pairs
      .filter(([, here, there]) => !isDeepStrictEqual(here, there))
      .map(([what, ...lists]) => `${name}'s ${what}: saved and on the server ${JSON.stringify(lists)}`);
  });
}
