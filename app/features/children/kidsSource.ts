import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, wholeList } from '../../data/answers/readers';
import { type Failure, Http, type Reply } from '../../data/http';
import { withJustSaved } from '../../data/justSaved';
import type { Fields } from '../../data/outbox/queuedRequest';
import { readNow, type Source } from '../../data/outbox/sources';
import { type KidAnswer, kidAnswer } from './records';

const reads = inData(wholeList<KidAnswer>(kidAnswer));

/** The user's children as the server holds them, with all their lists. A child that was just deleted here is gone. */
export const kidsSource: Source<KidAnswer[]> = {
  name: 'children',
  read: () => async (_, getState) => {
    const { userId, token } = signedIn(getState());
    const reply = await Http.get(`users/${userId}/kids`, {}, { token, reads });
    return reply.ok ? { ...reply, data: withJustSaved('kids', reply.data, ({ id }) => id, getState()) } : reply;
  },
};

interface InKid<C> {
  applyTo: (there: KidAnswer, change: C) => KidAnswer;
  fieldsOf: (there: KidAnswer, change: C) => Fields | undefined;
}

/**
 * How a queued request changes a list of one child: as in any recipe, but by the child alone.
 *
 * @param kid whose list it is
 */
export function inKid<C>(kid: (change: C) => number, { applyTo, fieldsOf }: InKid<C>) {
  const isMeant = (change: C) => (one: KidAnswer) => one.id === kid(change);
  return {
    kid,
    source: kidsSource,
    applyTo: (kids: KidAnswer[], change: C) => kids.map((one) => (isMeant(change)(one) ? applyTo(one, change) : one)),
    fieldsOf: (kids: KidAnswer[], change: C) => {
      const there = kids.find(isMeant(change));
      return there && fieldsOf(there, change);
    },
  };
}

/** For a request that takes a record of a child whole. Without access to the child there is nothing to send. */
export const ofKid =
  <D>(
    kids: KidAnswer[],
    kidId: number,
    send: (kid: KidAnswer) => AppThunk<Promise<Reply<D>>>,
  ): AppThunk<Promise<Reply<D>>> =>
  async (dispatch) => {
    const kid = kids.find(({ id }) => id === kidId);
    return kid ? dispatch(send(kid)) : { ok: false, why: 'refused', status: 401 };
  };

/** A child as the server holds it now, with what this phone has just sent. */
export const kidOnServer =
  (kidId: number): AppThunk<Promise<{ kid?: KidAnswer; failure?: Failure }>> =>
  async (dispatch) => {
    const reply = await dispatch(readNow(kidsSource));
    return reply.ok ? { kid: reply.data.find(({ id }) => id === kidId) } : { failure: reply };
  };
