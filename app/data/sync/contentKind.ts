import type { Language } from '../../config/strings';
import type { AnyAppAction, AppThunk, RootState } from '../../core/store/types';
import { type Failure, Http, type Reply } from '../http';
import { withPublicToken } from '../publicToken';
import { type Extent, extentOf } from './delta';

/** What a request names as held; without it the server sends everything. */
export interface Held {
  syncCount?: number;
  mdate?: string | number;
}

interface Body {
  data?: unknown[];
}

/** A list of the server that the app holds a copy of. */
export interface ContentKind<B extends Body = Body> {
  path: string;
  held(state: RootState, lang: Language): Held | Promise<Held>;
  everything: Held;
  /** How many records the server has. */
  count(body: B): number;
  /** How many records an answer holds, where that is not the length of its list. */
  size?(body: B): number;
  /** The answer names what was withdrawn. */
  listsWithdrawn?: true;
  /** Stores an answer. Comes to false when it could not be stored. */
  store(body: B, extent: Extent, lang: Language): AppThunk<unknown>;
  /** The action for an answer that cannot be used. */
  failed?(error: unknown): { type: string };
  /** A sync succeeds without it, and a full one leaves it out. */
  optional?: true;
  /** Asked for beside every sync, which does not wait for it. */
  beside?(): AppThunk<unknown>;
  /** What follows when a whole sync has been stored. */
  afterwards?(body: B, parent?: SyncParent): Promise<unknown>;
  /** Set by an update of the app, until everything has been loaded anew. */
  reloadFlag?: { isSet(state: RootState): boolean; clear(): AnyAppAction };
  /** What is held comes from an earlier version, and nothing of it can be shown. */
  isBroken?(state: RootState): boolean;
  /** What is held is so old that all content is loaded anew. */
  isOutdated?(state: RootState): boolean;
}

/** "forceSync": asked for by the user. */
export type SyncParent = 'forceSync';

/** An answer in hand, to be stored together with those of the other kinds. */
export interface Answer<B = Body> {
  /** Missing when the answer cannot be used. */
  body?: B;
  /** @returns whether the kind is up to date now */
  store: () => Promise<boolean>;
}

/** A request that the server did not answer, or refused. */
export class RequestFailed extends Error {
  constructor(readonly failure: Failure) {
    super(failure.why);
  }
}

const send =
  <B extends Body>(kind: ContentKind<B>, held: Held, lang: Language): AppThunk<Promise<Reply<B>>> =>
  async (dispatch) => {
    const reply = await dispatch(withPublicToken((token) => Http.get<B>(kind.path, { lang, ...held }, { token })));
    if (!reply.ok && !('status' in reply && reply.status < 300)) throw new RequestFailed(reply);
    return reply;
  };

const usable = <B extends Body>(reply: Reply<B>): B | undefined =>
  reply.ok && reply.status === 200 && Array.isArray(reply.data?.data) ? reply.data : undefined;

const extentIn = <B extends Body>(kind: ContentKind<B>, body: B, { syncCount = 0 }: Held) =>
  extentOf({
    sentCount: syncCount,
    size: kind.size?.(body) ?? body.data?.length ?? 0,
    count: kind.count(body),
    listsWithdrawn: kind.listsWithdrawn,
  });

const request =
  <B extends Body>(kind: ContentKind<B>, held: Held, lang: Language): AppThunk<Promise<Answer<B>>> =>
  async (dispatch, getState) => {
    let reply = await dispatch(send(kind, held, lang));
    let body = usable(reply);
    let extent = body && extentIn(kind, body, held);
    if (held.syncCount && extent === 'half') {
      // Records were withdrawn, but these few cannot be the whole list that is to take the place of the stored one.
      reply = await dispatch(send(kind, kind.everything, lang));
      body = usable(reply);
      extent = body && extentIn(kind, body, kind.everything);
    }

    const store = async () => {
      if (getState().language.language !== lang) return false; // asked for before a change of language
      if (body && extent) return (await dispatch(kind.store(body, extent, lang))) !== false;
      if (kind.failed) dispatch(kind.failed(reply.ok ? reply.data : reply));
      return kind.optional ?? false;
    };
    let stored: Promise<boolean> | undefined;
    return {
      body,
      store: () => {
        stored ??= store();
        return stored;
      },
    };
  };

const running = new Map<string, Promise<Answer>>();

/**
 * Asks for what has changed in a kind, or for all of it. Whoever asks for the same meanwhile gets the same answer, and
 * it is stored once. Fails by `RequestFailed`.
 */
export const ask =
  <B extends Body>(kind: ContentKind<B>, everything = false): AppThunk<Promise<Answer<B>>> =>
  async (dispatch, getState) => {
    const lang = getState().language.language;
    const held = everything ? kind.everything : await kind.held(getState(), lang);
    const key = `${kind.path} ${lang} ${held.syncCount ? 'changes' : 'everything'}`;
    const answer = running.get(key) ?? dispatch(request(kind, held, lang)).finally(() => running.delete(key));
    running.set(key, answer);
    return answer as Promise<Answer<B>>;
  };

/** Loads all of one kind anew. @returns the answer, once it has been stored */
export const reload =
  <B extends Body>(kind: ContentKind<B>): AppThunk<Promise<B | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(ask(kind, true));
      if (!answer.body || !(await answer.store())) return undefined;
      if (kind.reloadFlag) dispatch(kind.reloadFlag.clear());
      kind.afterwards?.(answer.body); // nobody waits for it
      return answer.body;
    } catch {
      return undefined;
    }
  };
