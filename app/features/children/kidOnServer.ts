import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { type Failure, Http, type Reply } from '../../data/http';
import { knowsAllTries, now } from '../../data/outbox/changes';
import type { KidAnswer } from './records';

interface Answer {
  token: string;
  asked: number;
  reply: Promise<Reply<{ data?: KidAnswer[] }>>;
}

/** A bad moment may leave many marks in doubt: they share one answer. */
let last: Answer | undefined;

/**
 * A child as the server holds it now, for changes that may have arrived although their answer has not. A refusal to tell
 * is none of the change.
 */
export const kidOnServer =
  (kidId: number): AppThunk<Promise<{ kid?: KidAnswer; failure?: Failure }>> =>
  async (_, getState) => {
    const { userId, token } = signedIn(getState());
    if (last?.token !== token || !knowsAllTries(last.asked)) {
      last = { token, asked: now(), reply: Http.get(`users/${userId}/kids`, {}, { token }) };
    }
    const reply = await last.reply;
    if (reply.ok) return { kid: reply.data.data?.find(({ id }) => id === kidId) };
    return { failure: reply.why === 'refused' ? { ok: false, why: 'timeout' } : reply };
  };
