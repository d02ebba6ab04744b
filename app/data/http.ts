import { ANSWERS_WITHIN } from '../config/constants';
import { BASE_URL } from '../config/settings';
import type { Session } from '../core/store/session';
import { isBrokenOff } from '../platform/brokenOff';
import { appVersion, isIOS } from '../platform/device';
import type { Reader } from './answers/readers';
import { mayHaveEnded, type Refusal, replyOf, type Told } from './answers/reply';
import { isUnheard } from './failure';
import { hasEnded, lostAnswer } from './lostAnswer';
import { inOrder, type Rank } from './order';
import { requestRank } from './requestRank';

export interface Success<T> {
  ok: true;
  status: number;
  data: T;
}

export type Failure =
  | { ok: false; why: 'no-network' } // there was no connection, or it broke before the answer
  | { ok: false; why: 'timeout' }
  | { ok: false; why: 'aborted' } // given up by the app itself, at a logout
  | ({ ok: false; why: 'refused' | 'signed-out' | 'server'; status: number; body?: unknown } & Refusal);

export type Reply<T = unknown> = Success<T> | Failure;

export type Query = Record<string, string | number | boolean | null | undefined>;

export interface RequestOptions {
  /** The bearer token of this request; every caller hands over its own. Only who asks for one has none. */
  token?: string;
  /** Milliseconds until the request counts as failed. */
  timeout?: number;
  /** Asked until a read leaves. Without it the path decides. */
  rank?: () => Rank;
}

/** How the answer is brought into the app's own form. */
interface Reading<T> {
  reads: Reader<T>;
}

/**
 * A change that no queue looks after says how to find out whether it has arrived: a connection can break before the
 * answer. So nobody reads that it has failed when it has not, and the next try need not make it twice.
 */
interface ChangeOptions<T> extends RequestOptions {
  query?: Query;
  /** Looks for what it makes: the answer that it must have had, or nothing. Null: no answer tells, or nobody is told. */
  arrived?: (() => Promise<T | undefined>) | null;
  /** The status of its success, where that is not 200. */
  success?: number;
}

let watcher = { isConnected: () => true, heard: () => {}, cutOff: () => {} };

/** Tells whoever watches the connection of each answer, whatever it says, and of each request that has found none. */
export const watchRequests = (listener: typeof watcher) => {
  watcher = listener;
};

let session = (): Session | undefined => undefined;

/** @param own tells who is signed in */
export function provideSession(own: typeof session) {
  session = own;
}

const reads = new Map<AbortController, string | undefined>();

/** A read that a logout gives up. @returns what to call at its end */
export function beginRead(controller: AbortController, token: string | undefined): () => void {
  reads.set(controller, token);
  return () => {
    reads.delete(controller);
  };
}

function address(path: string, query: Query): string {
  const url = `${BASE_URL}/${path.replace(/^\/+/, '')}`;
  const values = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`);
  if (values.length === 0) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${values.join('&')}`;
}

function headersOf(options: RequestOptions, body: unknown): Record<string, string> {
  return {
    'User-Agent': isIOS ? 'iPhone' : 'Android',
    ...(options.token === undefined ? {} : { 'App-Version': appVersion }),
    ...(options.token ? { Authorization: `Bearer ${options.token}` } : {}),
    // a form writes its own type, with the boundary of its parts
    ...(body === undefined || body instanceof FormData ? {} : { 'Content-Type': 'application/json' }),
  };
}

/** The answer as it came, or why there is none. */
type Answer = Told | Failure;

async function exchange(url: string, init: RequestInit, controller: AbortController, ms: number): Promise<Answer> {
  if (controller.signal.aborted) return { ok: false, why: 'aborted' }; // while it waited for its turn
  let timedOut = false;
  const timer = setTimeout(() => {
    timedOut = true;
    controller.abort();
  }, ms);
  try {
    const response = await fetch(url, { ...init, signal: controller.signal });
    watcher.heard();
    const text = await response.text();
    if (isBrokenOff(response, controller.signal, text === '' ? 0 : undefined)) throw new Error('It has broken off.');
    return { status: response.status, text };
  } catch {
    if (timedOut) return { ok: false, why: 'timeout' };
    if (controller.signal.aborted) return { ok: false, why: 'aborted' };
    watcher.cutOff();
    return { ok: false, why: 'no-network' };
  } finally {
    clearTimeout(timer);
  }
}

interface Read {
  answer: Promise<Answer>;
  /** False while it waits for its turn: it will bring what is true then. */
  hasLeft: boolean;
  /** A change may have made its answer old: whoever asks from now on gets another one. */
  isOld: boolean;
  /** Has asked for the same after it. */
  next?: Read;
  /** The answer, once it is there. */
  came?: Answer;
}

/** Reads under way, by what they ask for. */
const asked = new Map<string, Read>();

const changes = new Map<string, number>();

/** Moves on with each change that a parent makes below a path such as "classes": what was read there before may be old. */
export const changesMade = (below: string) => changes.get(below) ?? 0;

function noteChange(path: string) {
  const [below = ''] = path.replace(/^\/+/, '').split('/');
  changes.set(below, changesMade(below) + 1);
  for (const read of asked.values()) read.isOld = read.hasLeft;
}

function read(url: string, rank: () => Rank, options: RequestOptions): Read {
  const controller = new AbortController();
  const endRead = beginRead(controller, options.token);
  const init = { headers: headersOf(options, undefined) };
  const own: Read = { hasLeft: false, isOld: false, answer: Promise.resolve({ ok: false, why: 'aborted' }) };
  const leave = () => {
    own.hasLeft = true;
    return exchange(url, init, controller, options.timeout ?? ANSWERS_WITHIN);
  };
  own.answer = inOrder(rank, leave).finally(endRead);
  return own;
}

/**
 * A refusal without a word of the token may mean that the session has ended, or that its user may not do this one thing:
 * the account tells.
 */
async function decided<T>(reply: Reply<T>, path: string, token: string | undefined): Promise<Reply<T>> {
  const signedIn = session();
  if (!mayHaveEnded(reply) || !signedIn || signedIn.token !== token) return reply;
  const account = `users/${signedIn.userId}`;
  if (path === account) return { ...reply, why: 'signed-out' };
  const told = await get(account, {}, { token });
  if (told.ok) return reply;
  return { ...reply, why: told.why === 'signed-out' ? told.why : 'server' };
}

/** What a read brings, or what one after it has brought already: so no older answer takes the place of a newer one. */
async function latestOf(own: Read): Promise<Answer> {
  let latest = await own.answer;
  own.came = latest;
  for (let { next } = own; next; next = next.next) {
    if (next.came && 'text' in next.came && next.came.status < 300) latest = next.came;
  }
  return latest;
}

async function get<T>(path: string, query: Query, options: RequestOptions & Partial<Reading<T>>): Promise<Reply<T>> {
  const url = address(path, query);
  const key = `${options.token} ${url}`;
  const last = asked.get(key);
  const own = last && !last.isOld ? last : read(url, options.rank ?? (() => requestRank('GET', path, query)), options);
  if (last && last !== own) last.next = own;
  asked.set(key, own);
  const came = await latestOf(own);
  if (asked.get(key) === own) asked.delete(key);
  return 'text' in came ? decided(replyOf(came, options.reads), path, options.token) : came;
}

/** A function is asked when the request leaves, which may be a while after it was made. */
type Content = object | (() => object);

async function change<T>(
  method: string,
  path: string,
  query: Query,
  content: Content | undefined,
  options: RequestOptions & Partial<Reading<T>>,
): Promise<Reply<T>> {
  const rank = () => requestRank(method, path, query);
  const send = () => {
    const body = typeof content === 'function' ? content() : content;
    const init = {
      method,
      headers: headersOf(options, body),
      body: body === undefined ? undefined : body instanceof FormData ? body : JSON.stringify(body),
    };
    return exchange(address(path, query), init, new AbortController(), options.timeout ?? ANSWERS_WITHIN);
  };
  const isOfParent = rank() === 'now';
  if (isOfParent) noteChange(path);
  const answer = await inOrder(rank, send);
  if (isOfParent) noteChange(path);
  return 'text' in answer ? decided(replyOf(answer, options.reads), path, options.token) : answer;
}

/** The changes whose last try has had no answer. The next one may be refused because of it. */
const inDoubt = new Set<string>();

/**
 * Sends a change, and tells the truth about it when its answer gets lost. Whoever sends one from a screen must still be
 * signed in at the end: what follows would else happen to the next user of the app.
 */
async function changeSurely<T>(
  method: string,
  path: string,
  content: Content | undefined,
  options: ChangeOptions<T> & Partial<Reading<T>>,
): Promise<Reply<T>> {
  const isSignedIn = () => options.token !== undefined && options.token === session()?.token;
  const wasSignedIn = isSignedIn();
  const reply = await sureAnswer<T>(method, path, content, options);
  const isOfScreen = options.arrived !== undefined; // the queue keeps what an ended session has sent
  return isOfScreen && wasSignedIn && !isSignedIn() ? { ok: false, why: 'aborted' } : reply;
}

async function sureAnswer<T>(
  method: string,
  path: string,
  content: Content | undefined,
  options: ChangeOptions<T>,
): Promise<Reply<T>> {
  const { query = {}, arrived, success = 200 } = options;
  const isKnownOffline = !watcher.isConnected();
  const reply = await change<T>(method, path, query, content, options);
  if (!arrived) return reply;
  const name = `${options.token} ${method} ${path}`;
  const wasInDoubt = inDoubt.delete(name);
  if (reply.ok || (!isUnheard(reply) && !wasInDoubt)) return reply;
  const data = await lostAnswer(arrived, hasEnded(reply) || isKnownOffline);
  if (data) return { ok: true, status: success, data };
  if (isUnheard(reply) || wasInDoubt) inDoubt.add(name);
  return reply;
}

/** Sends a change. Without a reader its status alone is read, whatever the answer says. */
interface Change {
  <T>(path: string, body: Content, options: ChangeOptions<T> & Reading<T>): Promise<Reply<T>>;
  (path: string, body?: Content, options?: ChangeOptions<unknown>): Promise<Reply>;
}

const sending = (method: string) =>
  ((path: string, body: Content = {}, options: ChangeOptions<unknown> = {}) =>
    changeSurely(method, path, body, options)) as Change;

/** The one client of the REST API. Every operation answers with a reply; none throws. */
export const Http = {
  /** Whoever asks for the same meanwhile gets the same answer. */
  get: <T>(path: string, query: Query, options: RequestOptions & Reading<T>) => get(path, query, options),

  post: sending('POST'),
  put: sending('PUT'),

  delete: (path: string, query: Query = {}, options: ChangeOptions<unknown> = {}) =>
    changeSurely('DELETE', path, undefined, { ...options, query }),

  /** Gives up the reads under way with this token, so that nothing of a signed-out account arrives any more. */
  abortReads(token: string) {
    for (const [controller, used] of reads) if (used === token) controller.abort();
  },
};
