import { KeyValue } from '../../platform/keyValue';
import { tokenVault } from '../../platform/tokenVault';
import { isDraft } from './form';
import { bringUpToDate, SAVED_VERSION, type Slices } from './savedSteps';
import type { RootState } from './types';

/**
 * The saved state. Each field of each slice is an entry of its own ("root/kids/kid"), so that only what has changed is
 * written. Entries that belong together are written together or not at all.
 */
const PREFIX = 'root/';
/** Where earlier versions kept the whole state in one text. */
const WHOLE = 'root';
const VERSION = `${PREFIX}version`;
const SET_ASIDE = 'unreadable/';

/** Everything is saved but forms that are no drafts. */
const isSaved = (slice: string, field: string) => slice !== 'form' || isDraft(field);

/**
 * Flags of requests under way. If the app is closed during one, its flag must not come back: it would block its screen
 * for ever.
 */
const PROGRESS: { [S in keyof RootState]?: (keyof RootState[S] & string)[] } = {
  login: ['loading'],
  user: ['addingUser', 'editingUser', 'updatingPassword', 'articleFavLoading', 'tipsFavLoading', 'feedVideoFavLoading'],
  logout: ['loggingOut'],
  forgotPassword: ['forgotPasswordLoading'],
  resetPassword: ['loading'],
  addChild: ['loading', 'isChildSaved', 'editingChild', 'editChildSuccess', 'deletingChild', 'deleteChildSuccess'],
  sharedUsers: ['addingInvitation'],
  reminders: ['savingReminder'],
  chatgpt: ['chatgptLoading'],
};

/** The slice and the field of an entry. A field's name may contain a "/". */
function placeOf(name: string) {
  const [slice, ...field] = name.slice(PREFIX.length).split('/');
  return [slice, field.join('/')] as const;
}

function parsed(text: string): { value: unknown } | undefined {
  try {
    return { value: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

/** Keeps an unreadable entry under another name, because the next save would overwrite it. */
async function setAside(name: string, text: string) {
  await KeyValue.setMany({ [`${SET_ASIDE}${name}`]: text, [name]: null }).catch(() => undefined);
}

/** Removes these copies when somebody signs out: nobody can tell whose data they hold. */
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

async function readEntries(entries: Record<string, string>): Promise<Slices> {
  const slices: Slices = {};
  for (const [name, text] of Object.entries(entries)) {
    const [slice, field] = placeOf(name);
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

/** @returns whether the token still stood in the file itself, where earlier versions wrote it */
async function returnToken(slices: Slices, isLastTry: boolean): Promise<boolean> {
  const login = slices.login;
  const payload = login?.payload as { userId: number; token?: string } | '' | undefined;
  if (!tokenVault || !login || !payload) return false;
  if (payload.token) return true;
  const kept = await tokenVault.load().catch((error) => {
    if (isLastTry) return undefined; // some phones never give access again: then the user has to sign in
    throw error;
  });
  login.payload = kept && kept.userId === payload.userId ? { ...payload, token: kept.token } : '';
  return false;
}

const copyOf = (slices: Slices): Slices =>
  Object.fromEntries(Object.entries(slices).map(([name, fields]) => [name, { ...fields }]));

export interface SavedState {
  /** The saved fields. Those that could not be read are missing. */
  slices: Slices;
  /** What the storage holds already in the form of this version. */
  held: Slices;
  /** It was saved by another version, or never. */
  isOther: boolean;
}

/** Fails if the storage cannot be reached: its content is not lost and must not be overwritten. */
export async function loadSavedState(isLastTry: boolean): Promise<SavedState> {
  const whole = await readWhole();
  const entries = await KeyValue.getAll(PREFIX);
  const slices = { ...whole };
  // a full disk may have taken only some fields of the new form
  for (const [name, fields] of Object.entries(await readEntries(entries))) slices[name] = { ...whole[name], ...fields };

  const isWhole = Object.keys(whole).length > 0;
  const held = isWhole ? {} : copyOf(slices);
  const version = Number(entries[VERSION] ?? 1);
  bringUpToDate(slices, version);
  const tokenInFile = await returnToken(slices, isLastTry);
  if (held.login && !tokenInFile) held.login.payload = slices.login?.payload;
  for (const [slice, fields] of Object.entries(PROGRESS)) {
    const saved = slices[slice];
    if (saved) for (const field of fields) if (field in saved) saved[field] = false;
  }
  return { slices, held, isOther: isWhole || version !== SAVED_VERSION || !(VERSION in entries) };
}

const withoutToken = (payload: unknown) =>
  payload && typeof payload === 'object' ? { ...payload, token: undefined } : payload;

/** The differences between two states, as entries to write. */
function changedEntries(state: Slices, saved: Slices): Record<string, string | null> {
  const entries: Record<string, string | null> = {};
  for (const name of new Set([...Object.keys(state), ...Object.keys(saved)])) {
    const slice = state[name] ?? {};
    const before = saved[name];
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

/**
 * For a full disk: writes what still fits, the small entries first, since those hold what a parent has just done.
 *
 * @returns the names of the others
 */
async function writeWhatFits(entries: Record<string, string | null>): Promise<string[]> {
  const bySize = Object.entries(entries).sort(([, a], [, b]) => (a?.length ?? 0) - (b?.length ?? 0));
  for (const [at, [name, value]] of bySize.entries()) {
    try {
      await KeyValue.setMany({ [name]: value });
    } catch {
      return bySize.slice(at).map(([left]) => left);
    }
  }
  return [];
}

/** The entry with the requests that wait for the server. */
export const WAITING = `${PREFIX}network/actionQueue`;
const SESSION = `${PREFIX}login/payload`;

/** Whether an entry exists nowhere else: the session, requests that wait for the server, and what is being typed. */
export const isPrecious = (name: string) => name === SESSION || name === WAITING || name.startsWith(`${PREFIX}form/`);

/**
 * In place of a value that could not be written. It differs from any other, so the next save writes the entry again.
 */
const UNKNOWN = {};

/**
 * What the storage holds after not all of a state could be written.
 *
 * @param left the names of the entries that are missing
 */
export function heldOf(state: RootState, left: string[]): Partial<RootState> {
  const held = { ...state } as unknown as Slices;
  for (const name of left) {
    const [slice, field] = placeOf(name);
    if (slice && field) held[slice] = { ...held[slice], [field]: UNKNOWN };
  }
  return held as Partial<RootState>;
}

/**
 * Writes what has changed since `saved`.
 *
 * @param isOther the storage holds the form of another version, which this one replaces
 * @returns the names of what could not be written
 */
export async function writeState(state: RootState, saved: Partial<RootState>, isOther: boolean): Promise<string[]> {
  const entries = changedEntries(state as unknown as Slices, saved as unknown as Slices);
  if (Object.keys(entries).length === 0 && !isOther) return [];
  const whole = isOther ? { ...entries, [VERSION]: String(SAVED_VERSION), [WHOLE]: null } : entries;
  const [left, token] = await Promise.all([
    KeyValue.setMany(whole).then(
      () => [],
      async () => [...(await writeWhatFits(entries)), ...(isOther ? [VERSION] : [])],
    ),
    keepToken(state, saved).then(
      () => [],
      () => [SESSION],
    ),
  ]);
  return [...left, ...token];
}
