import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { inData, wholeList } from '../../data/answers/readers';
import { type Failure, Http, type Reply } from '../../data/http';
import { withJustSaved } from '../../data/justSaved';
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

/**
 * How a queued request that changes a list of one child is laid over the server's children.
 *
 * @param kid whose list it is
 */
export const inKid = <C>(kid: (change: C) => number, lay: (there: KidAnswer, change: C) => KidAnswer) => ({
  kid,
  source: kidsSource,
  over: (kids: KidAnswer[], change: C) => kids.map((one) => (one.id === kid(change) ? lay(one, change) : one)),
});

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
