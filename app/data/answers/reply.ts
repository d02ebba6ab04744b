import type { Failure, Reply } from '../http';
import { maybe, number, type Reader, record, text } from './readers';

/** An answer as it came. */
export interface Told {
  status: number;
  text: string;
}

/** The first entry of an answer's `errors`. */
export interface Refusal {
  code?: number;
  userMessage?: string;
  internalMessage?: string;
}

const SESSION_ENDED = 4001;

/** A page instead of an answer comes from something on the way, such as the sign-in of a hotel's network. */
const isWebPage = (text: string) => /^\s*</.test(text);

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined; // a word such as "OK": its status tells
  }
}

const refusal = record<Refusal>({ code: maybe(number), userMessage: maybe(text), internalMessage: maybe(text) });

function refusalIn(body: unknown): Refusal | undefined {
  const { errors } = (body ?? {}) as { errors?: unknown };
  const [first] = Array.isArray(errors) ? errors : [];
  return first && refusal(typeof first === 'object' ? first : {});
}

/** @param reads of what a caller needs; without it the status alone tells of success */
export function replyOf<T>({ status, text: told }: Told, reads: Reader<T> | undefined): Reply<T> {
  if (isWebPage(told)) return { ok: false, why: 'server', status };
  const body = parsed(told);
  const refused = refusalIn(body);
  if (refused || status < 200 || status >= 300) {
    const hasEnded = status === 401 && refused?.code === SESSION_ENDED;
    return { ok: false, why: hasEnded ? 'signed-out' : status >= 500 ? 'server' : 'refused', status, body, ...refused };
  }
  try {
    return { ok: true, status, data: reads ? reads(body) : (undefined as T) };
  } catch {
    return { ok: false, why: 'server', status };
  }
}

/** A refusal that may be about the token. Servers tell by 403, or say no more than 401, that one no longer counts. */
export const mayHaveEnded = (reply: Reply): reply is Failure & { status: number } =>
  !reply.ok && reply.why === 'refused' && (reply.status === 403 || (reply.status === 401 && reply.code === undefined));
