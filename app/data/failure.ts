import type { Failure } from './http';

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
