import type { Language } from '../../config/strings';
import type { AppThunk } from '../../core/store/types';
import { failureSummary } from '../failure';
import { Http, type Reply } from '../http';
import { timesConnected } from '../outbox/connection';
import { withPublicToken } from '../publicToken';
import { rankOf } from '../requestRank';
import type { Body, ContentKind, Held, SyncParent } from './contentKind';
import { extentOf } from './delta';

/** "cut off": there was no connection. */
export type Loaded = 'stored' | 'failed' | 'cut off';

interface Options {
  /** All of the kind, not only what has changed. */
  everything?: boolean;
  parent?: SyncParent;
}

const send = <B extends Body>(
  { path, reads, shownBy }: ContentKind<B>,
  held: Held,
  lang: Language,
): AppThunk<Promise<Reply<B>>> =>
  withPublicToken((token) => Http.get(path, { lang, ...held }, { token, reads, rank: () => rankOf(shownBy) }));

const usable = <B extends Body>(reply: Reply<B>): B | undefined =>
  reply.ok && reply.status === 200 ? reply.data : undefined;

const extentIn = <B extends Body>(kind: ContentKind<B>, body: B, { syncCount = 0 }: Held) =>
  extentOf({
    sentCount: syncCount,
    size: kind.size?.(body) ?? body.data.length,
    count: kind.count(body),
    listsWithdrawn: kind.listsWithdrawn,
  });

const failed =
  (kind: ContentKind, reply: Reply): AppThunk<Loaded> =>
  (dispatch) => {
    if (kind.failed) dispatch(kind.failed(reply.ok ? reply.data : failureSummary(reply)));
    if (!reply.ok && reply.why === 'no-network') return 'cut off';
    const isAnswered = reply.ok || ('status' in reply && reply.status < 300);
    return isAnswered && kind.optional ? 'stored' : 'failed';
  };

const request =
  <B extends Body>(kind: ContentKind<B>, held: Held, lang: Language, parent?: SyncParent): AppThunk<Promise<Loaded>> =>
  async (dispatch, getState) => {
    let asked = held;
    let reply = await dispatch(send(kind, asked, lang));
    let body = usable(reply);
    if (held.syncCount && body && extentIn(kind, body, held) === 'half') {
      // Records were withdrawn, and the answer is too short to be the whole list that should replace the stored one.
      asked = kind.everything;
      reply = await dispatch(send(kind, asked, lang));
      body = usable(reply);
    }
    if (getState().language.language !== lang) return 'failed'; // asked for before a change of language
    if (!body) return dispatch(failed(kind, reply));
    if ((await dispatch(kind.store(body, extentIn(kind, body, asked), lang))) === false) return 'failed';
    if (!asked.syncCount && kind.reloadFlag?.isSet(getState())) dispatch(kind.reloadFlag.clear());
    kind.afterwards?.(body, parent);
    return 'stored';
  };

interface Running {
  loadsAll: Promise<boolean>;
  outcome: Promise<Loaded>;
}

const running = new Map<string, Running>();

/**
 * Asks for the changes of a kind, or for all of it, and stores the answer. Whoever asks for the same meanwhile waits
 * for the same answer; whoever wants the changes also waits for an answer with everything.
 */
export const loadKind =
  <B extends Body>(kind: ContentKind<B>, { everything, parent }: Options = {}): AppThunk<Promise<Loaded>> =>
  async (dispatch, getState) => {
    const lang = getState().language.language;
    const all = `${kind.path} ${lang} ${timesConnected()}`;
    const changes = `${all} changes`;
    const onItsWay = running.get(changes);
    if (onItsWay && (!everything || (await onItsWay.loadsAll))) return onItsWay.outcome;
    const allOnItsWay = running.get(all);
    if (allOnItsWay) return allOnItsWay.outcome;

    const key = everything ? all : changes;
    const held = Promise.resolve(everything ? kind.everything : kind.held(getState(), lang));
    const outcome = held
      .then((named) => dispatch(request(kind, named, lang, parent)))
      .finally(() => running.delete(key));
    running.set(key, { loadsAll: held.then(({ syncCount }) => !syncCount), outcome });
    return outcome;
  };
