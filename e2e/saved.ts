import type { AppInBrowser } from './harness';

interface SavedPage {
  origins: { indexedDB?: { name: string; stores: { records: { key?: unknown; value?: unknown }[] }[] }[] }[];
}

/** What the app has saved on the device, without the content in its database. */
export async function savedEntries(app: AppInBrowser): Promise<[name: string, value: string][]> {
  const saved: unknown = await app.context.storageState({ indexedDB: true });
  const databases = (saved as SavedPage).origins.flatMap(({ indexedDB }) => indexedDB ?? []);
  const records = databases.find(({ name }) => name === 'state')?.stores[0]?.records ?? [];
  return records.map(({ key, value }) => [String(key), String(value)]);
}

/** The names of the entries that hold one of the texts. */
export const holding = async (app: AppInBrowser, ...texts: string[]) =>
  (await savedEntries(app)).filter(([, value]) => texts.some((text) => value.includes(text))).map(([name]) => name);

/** Waits until a text is saved: the app saves its changes a moment later, together. */
export const isSaved = (app: AppInBrowser, text: string) =>
  app.until(async () => (await holding(app, text)).length > 0, `"${text}" is saved`);

/** Opens the app as if it had been opened so many times before. */
export async function restartAfterRuns(app: AppInBrowser, runs: number) {
  await app.page.close();
  const page = await app.context.newPage();
  // a page that can reach the storage of the app; the app itself would count its start
  await page.goto(`${app.sandbox.url}/favicon.png`);
  await page.evaluate(`new Promise((done) => {
    const opening = indexedDB.open('state');
    opening.onsuccess = () => {
      const writing = opening.result.transaction('entries', 'readwrite');
      writing.objectStore('entries').put('${runs}', 'show_Rating_Alert_1st_Time');
      writing.oncomplete = () => done(opening.result.close());
    };
  })`);
  await page.close();
  await app.open();
}
