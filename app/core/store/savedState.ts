import { KeyValue } from '../../platform/keyValue';
import { tokenVault } from '../../platform/tokenVault';
import { isDraft } from './form';
import { nameChanges } from './olderRequests';
import type { RootState } from './types';

/**
 * The saved state. Each field of each slice is an entry of its own ("root/kids/kid"), so that a change writes only
 * what changed; entries that belong together are written together or not at all.
 */
const PREFIX = 'root/';
/** Where earlier versions kept the whole state in one text. */
const WHOLE = 'root';
const VERSION = { [`${PREFIX}version`]: '1' };
const SET_ASIDE = 'unreadable/';

type Slices = Record<string, Record<string, unknown>>;

/** Forms being edited, and nothing else, end with the run, unless they are drafts. */
const isSaved = (slice: string, field: string) => slice !== 'form' || isDraft(field);

/** Progress flags: after a close during a request they would block their screens for good. */
const PROGRESS: Record<string, string[]> = {
  login: ['loading'],
  user: ['addingUser', 'editingUser', 'updatingPassword', 'articleFavLoading', 'tipsFavLoading', 'feedVideoFavLoading'],
  logout: ['loggingOut'],
  resetPassword: ['loading'],
  addChild: ['loading', 'editingChild', 'deletingChild'],
  sharedUsers: ['addingInvitation'],
  reminders: ['savingReminder'],
  chatgpt: ['chatgptLoading'],
};

/** Before the second and the third try. */
const PAUSES = [100, 500];

/** A storage may be busy for a moment, and what cannot be read costs a family its sign-in and all that waits to be sent. */
async function patiently<T>(load: () => Promise<T>): Promise<T> {
  for (const pause of PAUSES) {
    try {
      return await load();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return load();
}

function parsed(text: string): { value: unknown } | undefined {
  try {
    return { value: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

/** An unreadable entry is kept under another name: the next save would overwrite it. */
async function setAside(name: string, text: string) {
  await KeyValue.setMany({ [`${SET_ASIDE}${name}`]: text, [name]: null }).catch(() => undefined);
}

/** Whose data these copies hold nobody can tell, so they go with whoever was signed in. */
export async function dropUnreadable() {
  const names = Object.keys(await KeyValue.getAll(SET_ASIDE));
  if (names.length > 0) await KeyValue.setMany(Object.fromEntries(names.map((name) => [name, null])));
}

async function readWhole(): Promise<Slices> {
  const text = await KeyValue.getItem(WHOLE);
  if (text === null) return {};
  const whole = parsed(text)?.value as Slices | undefined;
  if (!whole || typeof whole !== 'object') {
    await setAside(WHOLE, text);
    return {};
  }
  const slices = Object.entries(whole).map(([name, slice]) => [
    name,
    typeof slice === 'string' ? parsed(slice)?.value : slice, // each slice may be a text of its own
  ]);
  return Object.fromEntries(slices.filter(([, slice]) => slice && typeof slice === 'object'));
}

async function readEntries(): Promise<Slices> {
  const slices: Slices = {};
  for (const [name, text] of Object.entries(await KeyValue.getAll(PREFIX))) {
    const [slice, field] = name.slice(PREFIX.length).split('/');
    if (!slice || !field) continue;
    const read = parsed(text);
    if (!read) {
      await setAside(name, text);
      continue;
    }
    slices[slice] ??= {};
    slices[slice][field] = read.value;
  }
  return slices;
}

/** @returns whether the file still held the token itself, as earlier versions wrote it */
async function returnToken(slices: Slices): Promise<boolean> {
  const login = slices.login;
  const payload = login?.payload as { userId: number; token?: string } | '' | undefined;
  if (!tokenVault || !login || !payload) return false;
  if (payload.token) return true;
  const kept = await patiently(tokenVault.load).catch(() => undefined);
  login.payload = kept && kept.userId === payload.userId ? { ...payload, token: kept.token } : '';
  return false;
}

export interface SavedState {
  slices: Slices;
  /** The storage holds it in the present form; otherwise the next save writes everything anew. */
  current: boolean;
}

async function read(): Promise<SavedState> {
  const whole = await readWhole();
  const entries = await readEntries();
  const slices = { ...whole };
  // a full disk may have taken only some fields of the new form
  for (const [name, fields] of Object.entries(entries)) slices[name] = { ...whole[name], ...fields };
  nameChanges(slices);
  const tokenInFile = await returnToken(slices);
  for (const [slice, fields] of Object.entries(PROGRESS)) {
    const saved = slices[slice];
    if (saved) for (const field of fields) if (field in saved) saved[field] = false;
  }
  const current = Object.keys(entries).length > 0 && Object.keys(whole).length === 0 && !tokenInFile;
  return { slices, current };
}

/**
 * The saved slices, ready to be laid over the initial ones. Whatever cannot be read is left out. With a storage that
 * refuses altogether the app starts as on a first run.
 */
export const loadSavedState = (): Promise<SavedState> => patiently(read).catch(() => ({ slices: {}, current: false }));

const withoutToken = (payload: unknown) =>
  payload && typeof payload === 'object' ? { ...payload, token: undefined } : payload;

/** What differs between two states, as entries to write. */
function changedEntries(state: RootState, saved: Partial<RootState>): Record<string, string | null> {
  const entries: Record<string, string | null> = {};
  for (const [name, slice] of Object.entries(state) as [string, Record<string, unknown>][]) {
    const before = (saved as Slices)[name];
    if (slice === before) continue;
    for (const field of new Set([...Object.keys(slice), ...Object.keys(before ?? {})])) {
      if (!isSaved(name, field) || (before && slice[field] === before[field])) continue;
      const value = tokenVault && name === 'login' && field === 'payload' ? withoutToken(slice[field]) : slice[field];
      entries[`${PREFIX}${name}/${field}`] = value === undefined ? null : JSON.stringify(value);
    }
  }
  return entries;
}

async function keepToken(state: RootState, saved: Partial<RootState>) {
  const payload = state.login.payload;
  if (!tokenVault || payload === saved.login?.payload) return;
  if (payload) await tokenVault.save({ userId: payload.userId, token: payload.token });
  else await tokenVault.clear();
}

/** A full disk: what still fits is saved, the small entries first, since those hold what a parent just did. */
async function writeWhatFits(entries: Record<string, string | null>) {
  const bySize = Object.entries(entries).sort(([, a], [, b]) => (a?.length ?? 0) - (b?.length ?? 0));
  for (const [name, value] of bySize) await KeyValue.setMany({ [name]: value });
}

/** Writes what has changed since `saved`. Fails when something could not be written; the rest is. */
export async function writeState(state: RootState, saved: Partial<RootState>): Promise<void> {
  const entries = changedEntries(state, saved);
  if (Object.keys(entries).length === 0) return;
  const firstSave = Object.keys(saved).length === 0;
  const written = KeyValue.setMany(firstSave ? { ...VERSION, ...entries, [WHOLE]: null } : entries);
  await Promise.all([keepToken(state, saved), written.catch(() => writeWhatFits(entries))]);
}
