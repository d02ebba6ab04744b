import type { BrowserContext } from 'playwright-core';

/** Gives every child of the saved state two years of history, as a family has that uses the app daily. */
export async function ageState(context: BrowserContext, url: string) {
  const page = await context.newPage();
  await page.route('**/*.js', (route) => route.abort()); // the app itself stays closed
  await page.goto(url);
  await page.evaluate(async () => {
    const open = indexedDB.open('state', 1);
    await new Promise((done) => {
      open.onsuccess = done;
    });
    const store = open.result.transaction('entries', 'readwrite').objectStore('entries');
    const read = <T>(key: string) =>
      new Promise<T>((done) => {
        const request = store.get(key);
        request.onsuccess = () => done(JSON.parse(request.result ?? '{}'));
      });
    const kids = await read<Record<string, unknown>>('root/kids/_wl_kids');
    const exercises = await read<{ id: number }[]>('root/exercises/_wl_exercises');
    const day = (ago: number) => new Date(Date.now() - ago * 86_400_000).toISOString().slice(0, 10);
    const ids = Array.isArray(exercises)
      ? exercises.map(({ id }) => id)
      : Array.from({ length: 900 }, (_, at) => at + 21);
    const history = Object.fromEntries(
      Object.keys(kids).map((kid) => [
        kid,
        Object.fromEntries(
          ids.slice(0, 730).map((id, at) => [
            id,
            {
              kid_id: Number(kid),
              content_id: id,
              f: at % 9 ? 0 : 1,
              fd: null,
              d: `${day(at + 7)},${day(at)}`,
              c: 2,
              a: 0,
              ad: '',
              h: 0,
              hd: '',
              n: '',
            },
          ]),
        ),
      ]),
    );
    await new Promise((done) => {
      store.put(JSON.stringify(history), 'root/kids/_wl_history').onsuccess = done;
    });
    open.result.close();
  });
  await page.close();
}
