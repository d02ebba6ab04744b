import type { Failure, Reply } from './http';

/** What may be stored or reported about a failure. Never the request: it may hold a password or a token. */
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

/** Nobody knows whether the request has arrived. */
export const isUnheard = (reply: Reply): boolean => !reply.ok && reply.why !== 'refused' && reply.why !== 'signed-out';

/** The server, or the connection to it, has a problem: the same request may succeed later. */
export const isNotYet = (reply: Reply): reply is Failure =>
  !reply.ok && (reply.why !== 'refused' || reply.status === 408 || reply.status === 429);
