/*
 * Holds what two parents noted against three other views: the screens, the state the app keeps in
 * IndexedDB, and what the server answers to a separate login. `differences` loads the saved state
 * and the server's lists, and `reader` joins them, because the notes carry titles where several
 * server records carry ids that the saved content has to resolve. Each note then goes through that
 * lookup, and a second pass compares the lists saved per child. The result is readable lines, and
 * an empty list means agreement.
 */
import { isDeepStrictEqual } from 'node:util';
import type { AppInBrowser } from '../harness';
import type { Note } from './parent';

interface Kid {
  id: number;
  name: string;
  history: { content_id: number; d: string; f: number }[];
  milestones: { id: number; s: number; d: string }[];
  /**
   * An empty string is a measure that was not entered. Number('') is 0, which the growth lookup
   * turns into 'no'.
   */
  vitals: { date: string; weight: number | ''; height: number | '' }[];
  reminder: { id: number; state: number }[];
  /**
   * A JSON text, not an object. It may be empty, so it is parsed with '{}' as the fallback.
   */
  preferences: string;
}

interface Named {
  id: number;
  title?: string;
  name?: string;
}

interface Poll {
  poll: { options: { en: string; voted: number }[] };
}

type SavedState = Record<string, Record<string, unknown>>;

/**
 * Kilograms in a pound and, below, centimetres in an inch: the server's values are divided by
 * these to meet notes in lbs and in.
 */
const POUND = 0.45359237;
const INCH = 2.54;

/** The fields of the saved state, by slice and field. */
export function savedState(app: AppInBrowser): Promise<SavedState> {
  // Runs inside the page, so it can use nothing from this module, and its result has to be
  // serializable.
  return app.page.evaluate(async () => {
    const db = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('state');
      request.onsuccess = () => resolve(request.result);
    });
    const store = db.transaction('entries').objectStore('entries');
    // Both requests belong to one transaction and return key order, so position `at` in the keys
    // matches position `at` in the values.
    const [keys, values] = [store.getAllKeys(), store.getAll()];
    await new Promise((resolve) => {
      // Requests of a transaction finish in the order they were made: once the values are here,
      // the keys are too.
      values.onsuccess = resolve;
    });
    db.close();
    const slices: Record<string, Record<string, unknown>> = {};
    for (const [at, key] of keys.result.entries()) {
      // 'root/kids/_wl_history' becomes slice 'kids' and field '_wl_history'. Keys that do not
      // start with 'root' are passed over.
      const [root, slice = '', field = ''] = String(key).split('/');
      if (root !== 'root') continue;
      slices[slice] ??= {};
      slices[slice][field] = JSON.parse(values.result[at]);
    }
    return slices;
  });
}

/** What the server has, as another phone of this parent would get it. */
async function onServer(origin: string, email: string) {
  const ask = async (path: string, token: string, body?: object) => {
    const headers = { 'Content-Type': 'application/json', Habits: 'none', Authorization: `Bearer ${token}` };
    const method = body ? 'POST' : 'GET';
    const answer = await fetch(`${origin}/v4.8/${path}`, { method, headers, body: body && JSON.stringify(body) });
    return answer.json();
  };
  // The first token opens the login and the article request; the one from the login serves the
  // requests for this user.
  const { token: open } = await ask('token', '');
  const credentials = { email, password: 'test1234', uuid: 'other', lang: 'en', auth0_verified: 0 };
  const { token, userId } = await ask('login', open, credentials);
  // Bookmarks come as ids but notes hold titles, so a second request fetches the records: ids 3
  // and 7 are asked for as 'ids=3,7'.
  const classes = (await ask('classes/bookmark?lang=en', token)).data as { class_id: number }[];
  const articles = (await ask('articles/bookmark?lang=en', token)).data as { article_id: number }[];
  return {
    kids: (await ask(`users/${userId}/kids`, token)).data as Kid[],
    classes: ((await ask(`classes?ids=${classes.map(({ class_id }) => class_id)}`, token)).data ?? []) as Named[],
    articles: ((await ask(`sync_articles?ids=${articles.map(({ article_id }) => article_id)}`, open)).data ??
      []) as Named[],
    polls: (await ask('userpoll', token)).data as Poll[],
    messages: (await ask('classes/103/chats/class?offset=0&limit=200', token)).data as { message: string }[],
  };
}

type Server = Awaited<ReturnType<typeof onServer>>;

/**
 * Undefined counts as 'no', so a child that is not found needs no check of its own.
 */
const yes = (holds: boolean | undefined) => (holds ? 'yes' : 'no');

/** What the server has of each kind of entry, in the words of the parent's notes. */
function reader(server: Server, saved: SavedState) {
  // Groups hold sections and sections hold records, flattened below. Unlike the two lists after it
  // this one has no fallback: the app must have saved its milestones.
  const months = saved.milestones?.milestones as { data: { data: Named[] }[] }[];
  // The bold tags go first, without the space before them: 'Big [b]ball[/b] [2]' becomes 'Big ball
  // [2]' and then 'Big ball'. The second pattern alone would give 'Bigball'.
  const plain = (text = '') => text.replace(/\[\/?b\]/g, '').replace(/\s*\[.*?\]/g, '');
  const milestones = months.flatMap(({ data }) => data.flatMap((section) => section.data));
  const activities = (saved.exercises?.exercises ?? []) as Named[];
  const materials = (saved.materials?.materials ?? []) as Named[];
  /** Several records may have the same title. */
  const idsOf = (list: Named[], name: string) =>
    list.filter((record) => plain(record.title ?? record.name) === name).map(({ id }) => id);
  const isListed = (list: Named[], name: string) => yes(list.some(({ title }) => title?.trim() === name));

  // Keyed by the `kind` of a note. Answers use the same words as `seen`, plus 'twice' for a
  // duplicate; an unknown kind gives undefined.
  const kinds: Record<string, (name: string, kid?: Kid) => string | undefined> = {
    // A record alone is not enough: with `s` at 0 the milestone counts as not ticked.
    milestone: (name, kid) => yes(kid?.milestones.some(({ id, s }) => s && idsOf(milestones, name).includes(id))),
    activity: (name, kid) =>
      yes(kid?.history.some(({ content_id, d }) => d !== '' && idsOf(activities, name).includes(content_id))),
    'activity bookmark': (name, kid) =>
      yes(kid?.history.some(({ content_id, f }) => f === 1 && idsOf(activities, name).includes(content_id))),
    material: (name, kid) => {
      const ticks: Record<string, string> = JSON.parse(kid?.preferences || '{}');
      return yes(idsOf(materials, name).some((id) => ticks[id] === '1'));
    },
    growth: (name, kid) => {
      const [day, unit] = name.split(' ');
      const { weight, height } = kid?.vitals.find(({ date }) => date === day) ?? {};
      // A weight of 9.07 gives 19.996 and so '20', as the parent typed it. A missing day gives NaN
      // and an empty measure 0, and both end as 'no'.
      const measured = unit === 'lbs' ? Number(weight) / POUND : Number(height) / INCH;
      return measured ? String(Math.round(measured)) : 'no';
    },
    // A child is expected to have one reminder at most, so a second one is reported as a duplicate
    // whatever its state.
    reminder: (_, kid) => ((kid?.reminder.length ?? 0) > 1 ? 'twice' : yes(kid?.reminder[0]?.state === 1)),
    'class bookmark': (name) => isListed(server.classes, name.replace('My List: ', '')),
    'article bookmark': (name) => isListed(server.articles, name),
    vote: (name) => yes(server.polls.some(({ poll }) => poll.options.some(({ en, voted }) => en === name && voted))),
    message: (text) => {
      const times = server.messages.filter(({ message }) => message === text).length;
      return times > 1 ? 'twice' : yes(times === 1);
    },
  };
  // Notes of the family find no child here, which is fine because their kinds do not use one.
  return ({ of, kind, name }: Note) =>
    kinds[kind]?.(
      name,
      server.kids.find((kid) => kid.name === of),
    );
}

/**
 * Leaves out `seen`, so that notes of the same thing with different outcomes still match.
 */
const isSame = (a: Note, b: Note) => a.of === b.of && a.kind === b.kind && a.name === b.name;

/**
 * @param notes of this phone's parent
 * @param shown the notes with what its screens show in the end
 * @param others the notes of the other parent, who may have entered the same later
 * @returns what differs between the notes, the screens, the saved state and the server
 */
export async function differences(
  app: AppInBrowser,
  email: string,
  notes: Note[],
  shown: Note[],
  others: Note[],
): Promise<string[]> {
  const saved = await savedState(app);
  const server = await onServer(app.sandbox.url, email);
  const held = reader(server, saved);
  const found = notes.flatMap((note) => {
    // Undefined when the entry was out of view, and then the screen is not judged.
    const now = shown.find((other) => isSame(other, note))?.seen;
    // Either parent's last outcome may have won: 'yes' here and 'no' there allow both. An open
    // outcome adds undefined, which allows anything but 'twice'.
    const seen = [note, ...others.filter((other) => isSame(other, note))].map((entered) => entered.seen);
    if (note.kind === 'vote' && others.some(({ kind }) => kind === 'vote')) seen.push('no'); // the last vote counts
    const there = held(note);
    const isEntered = there !== 'twice' && (seen.includes(undefined) || seen.includes(there));
    if (isEntered && (now === undefined || now === there)) return [];
    const { of, kind, name } = note;
    return `${of}, ${kind} ${name}: the parents saw ${seen}, the screen shows ${now}, the server has ${there}`;
  });
  return [...found, ...savedDifferences(saved, server.kids)];
}

/** The lists that the app has saved of each child, against the server's. */
function savedDifferences(saved: SavedState, kids: Kid[]): string[] {
  // Object.values lists integer keys in ascending order, whatever the order of entry. The server's
  // history and milestones are sorted below to match.
  const list = (slice: string, field: string, id: number) =>
    Object.values((saved[slice]?.[field] as Record<number, object>)?.[id] ?? {});
  return kids.flatMap(({ id, name, history, milestones, vitals, reminder, preferences }) => {
    // Object.entries gives the ids as text. They become numbers again below, since the strict
    // comparison tells '1' from 1.
    const ofMilestones = Object.entries((saved.kidsMilestones?.[id] as Record<number, { s: number; d: string }>) ?? {});
    const ticks = (saved.kids?._wl_kids_material as Record<number, string>)?.[id];
    const pairs: [what: string, here: unknown, there: unknown][] = [
      ['history', list('kids', '_wl_history', id), [...history].sort((a, b) => a.content_id - b.content_id)],
      [
        'milestones',
        ofMilestones.map(([milestone, { s, d }]) => [Number(milestone), Number(s), d]),
        milestones.map((entry) => [entry.id, entry.s, entry.d]).sort(([a], [b]) => Number(a) - Number(b)),
      ],
      ['growth', list('vitals', '_wl_vitals', id), vitals],
      ['reminders', list('reminders', '_wl_reminders', id), reminder],
      ['materials', JSON.parse(ticks || '{}'), JSON.parse(preferences || '{}')],
    ];
    // The order of keys in an object does not matter to this comparison, but the order in an array
    // does.
    return pairs
      .filter(([, here, there]) => !isDeepStrictEqual(here, there))
      .map(([what, ...lists]) => `${name}'s ${what}: saved and on the server ${JSON.stringify(lists)}`);
  });
}
