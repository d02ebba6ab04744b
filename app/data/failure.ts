import type { Failure, Reply } from './http';

/** What may be kept or told about a failure: never its request, which can hold a password or a token. */
export interface FailureSummary {
  name: Failure['why'];
  message: string;
  status?: number;
}

export function failureSummary(failure: Failure): FailureSummary {
  if (!('status' in failure)) return { name: failure.why, message: '' };
  const message = failure.userMessage ?? failure.internalMessage ?? '';
  return { name: failure.why, message, status: failure.status };
}

/** There was no word on the request itself: it may have arrived or not. */
export const isUnheard = (reply: Reply): boolean => !reply.ok && reply.why !== 'refused' && reply.why !== 'signed-out';

/** The server, or the way to it, is in trouble: the same request may be taken later. */
export const isNotYet = (reply: Reply): reply is Failure =>
  !reply.ok && (reply.why !== 'refused' || reply.status === 408 || reply.status === 429);
