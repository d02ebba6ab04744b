import type { FastifyRequest } from 'fastify';
import type { Lang } from '../content/types';
import type { Catalogue, Contents, Entry, Kind } from '../core/catalogue';
import { serverText } from '../core/dates';
import { invalid } from '../core/refusal';
import { type Check, id, lang, optional, orEmpty, read, text } from '../core/shape';

/** The date of the client's last fetch: a date text, or the same instant in milliseconds; "" asks for everything. */
const lastFetch: Check<string> = (value, name) => {
  const given = text(value ?? '', name);
  if (given === '' || given === 'null') return '';
  if (/^\d{1,15}$/.test(given)) return serverText(Number(given));
  if (!/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(given)) throw invalid(`${name}: a date is expected`);
  return given;
};

export interface Delta<C> {
  lang: Lang;
  /** Records to send: the changed ones, or all */
  entries: Entry<C>[];
  isComplete: boolean;
  /** Of all live records, whatever is sent */
  count: number;
  lastDate: string;
  /** Withdrawn since the client's last fetch */
  hasWithdrawn: boolean;
}

/**
 * What a client lacks that holds `syncCount` records as of `mdate`. A client with more records than are live holds
 * withdrawn ones; kinds whose answers cannot name these are then sent whole.
 */
export function deltaFor<K extends Kind>(
  request: FastifyRequest,
  catalogue: Catalogue,
  kind: K,
  { namesWithdrawn = false } = {},
): Delta<Contents[K]> {
  const asked = read(request.query, { lang, syncCount: optional(orEmpty(id)), mdate: lastFetch });
  const live = catalogue.live(kind, asked.lang);
  const held = asked.syncCount || 0;
  const isComplete = held === 0 || asked.mdate === '' || (!namesWithdrawn && held > live.length);
  return {
    lang: asked.lang,
    entries: isComplete ? live : live.filter(({ date }) => date > asked.mdate),
    isComplete,
    count: live.length,
    lastDate: catalogue.lastDate(kind, asked.lang),
    hasWithdrawn: !isComplete && catalogue.withdrawnSince(kind, asked.mdate, asked.lang),
  };
}
