import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { type Failure, Http, type Reply } from '../../data/http';
import { knowsAllTries, now } from '../../data/outbox/changes';
import type { KidAnswer } from './records';

/** The account's children as the server holds them at this moment, for a change that is laid over them. */
export const kidsOnServer = (): AppThunk<Promise<Reply<KidAnswer[]>>> => async (_, getState) => {
  const { userId, token } = signedIn(getState());
  const reply = await Http.get<{ data?: KidAnswer[] }>(`users/${userId}/kids`, {}, { token });
  return reply.ok ? { ...reply, data: reply.data.data ?? [] } : reply;
};

interface Answer {
  token: string;
  asked: number;
  reply: Promise<Reply<KidAnswer[]>>;
}

/** A bad moment may leave many marks in doubt: they share one answer. */
let last: Answer | undefined;

/**
 * A child as the server holds it now, for changes that may have arrived although their answer has not. A refusal to tell
 * is none of the change.
 */
export const kidOnServer =
  (kidId: number): AppThunk<Promise<{ kid?: KidAnswer; failure?: Failure }>> =>
  async (dispatch, getState) => {
    const { token } = signedIn(getState());
    if (last?.token !== token || !knowsAllTries(last.asked)) {
      last = { token, asked: now(), reply: dispatch(kidsOnServer()) };
    }
    const reply = await last.reply;
    if (reply.ok) return { kid: reply.data.find(({ id }) => id === kidId) };
    return { failure: reply.why === 'refused' ? { ok: false, why: 'timeout' } : reply };
  };
