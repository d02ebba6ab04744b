import isEqual from 'fast-deep-equal';
import type { QueueEntry, SentRequest } from './network';
import type { Fields } from './queuedRequest';
import { recipeOf } from './requests';
import { between, mayArriveAt } from './sent';

// What this phone has asked of a record lately is the record's thread: what has left, oldest first, then what waits. An
// answer may come from a copy of the server's that is some seconds old. Whoever reads one asks the thread, field by field:
// what stands there is old news, or somebody else has set it.

export type Thread = (SentRequest | QueueEntry)[];

/** For so long an answer that shows what stood there before counts as old news. */
const OLD_NEWS = 60_000;
/** Another phone may need so long from reading a record to saving it. */
const TWO_AT_ONCE = 10_000;
/** By then the other parent has seen what was saved here: what stands there as before is meant so. */
const TOO_LATE = 600_000;

const isSent = (request: SentRequest | QueueEntry): request is SentRequest => 'leftAt' in request;
const applied = <T>(there: T, request: QueueEntry, change = request.change): T => {
  const recipe = recipeOf(request);
  return recipe.source && recipe.applyTo ? recipe.applyTo(there, change) : there;
};

const fieldsIn = (there: unknown, request: QueueEntry): Fields => {
  const recipe = recipeOf(request);
  return (recipe.source && recipe.fieldsOf?.(there, request.change)) || {};
};

const allFields = (there: unknown, thread: Thread): Fields =>
  Object.assign({}, ...thread.map((request) => fieldsIn(there, request)));

/** The fields of a request's record as they stand there, and as they would with it. */
const withIt = (there: unknown, request: QueueEntry): Fields => fieldsIn(applied(there, request), request);

const setOf = (change: object) => (change as { set?: Fields }).set;

const withNames = (fields: Fields, isMeant: (name: string) => boolean): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => isMeant(name)));

/** What a request makes of the fields that it changes. */
function madeOf(there: unknown, request: QueueEntry): Fields {
  const set = setOf(request.change);
  return withNames(withIt(there, request), (name) => !set || name in set);
}

/** The fields that somebody else has set: they hold neither what this phone has sent nor what it knew before. */
export function setByOthers(there: unknown, thread: Thread): string[] {
  const sent = thread.filter(isSent);
  if (sent.length === 0 || sent.some(({ before }) => before === undefined)) return [];
  const now = allFields(there, thread);
  const ownStates = sent.flatMap((request) => [request.before as Fields, madeOf(there, request)]);
  return Object.keys(now).filter((name) => !ownStates.some((state) => isEqual(state[name], now[name])));
}

/** A request's change without the fields that others have set since; undefined when nothing is left of it. */
export function withoutOthers(there: unknown, request: QueueEntry, others: string[]): object | undefined {
  const set = setOf(request.change);
  const isOthers = (name: string) => others.includes(name);
  if (!set) return Object.keys(fieldsIn(there, request)).some(isOthers) ? undefined : request.change;
  const rest = withNames(set, (name) => !isOthers(name));
  const isEmptied = Object.keys(set).length > 0 && Object.keys(rest).length === 0;
  return isEmptied ? undefined : { ...request.change, set: rest };
}

/** Lays requests one after the other over an answer, but for what others have set since. */
function layOver<T>(there: T, requests: Thread, thread: Thread): T {
  const others = setByOthers(there, thread);
  // what has never left is the last word: it is still to be sent
  const hasLeft = (request: QueueEntry) =>
    thread.some((sent) => isSent(sent) && [sent.id, sent.entry].includes(request.id));
  return requests.reduce((told, request) => {
    const own = hasLeft(request) ? withoutOthers(there, request, others) : request.change;
    return own ? applied(told, request, own) : told;
  }, there);
}

/** An answer with what this phone has changed of a record and the answer may not know yet. */
export function withThread<T>(there: T, thread: Thread): T {
  const isNews = (request: SentRequest | QueueEntry) =>
    !isSent(request) || (request.takenAt !== undefined && between(request.takenAt, Date.now()) < OLD_NEWS);
  return layOver(there, thread.filter(isNews), thread);
}

/** What a try without an answer has left to do: nothing, since it has arrived; nothing, since others were later; the rest. */
export function leftToDo(there: unknown, entry: QueueEntry, thread: Thread): 'arrived' | 'overtaken' | object {
  const rest = withoutOthers(there, entry, setByOthers(there, thread));
  if (!rest) return 'overtaken';
  const wanted = withIt(there, { ...entry, change: rest });
  const recipe = recipeOf(entry);
  if (!recipe.source || !recipe.fieldsOf || !isEqual(fieldsIn(there, entry), wanted)) return rest;
  // there, back and there again: the answer may be older than the step back
  const isStepBack = (request: SentRequest | QueueEntry) =>
    isSent(request) && request.entry !== entry.id && !isEqual(withIt(there, request), wanted);
  return thread.some(isStepBack) ? rest : 'arrived';
}

/** An older request without an answer has reached the record after a newer one. */
const isLateTry = (there: unknown, sent: SentRequest[], name: string, asked: number) =>
  sent.some(
    (request) =>
      !request.isOver &&
      between(request.leftAt, asked) < TOO_LATE &&
      isEqual(withIt(there, request)[name], fieldsIn(there, request)[name]),
  );

/** The API takes the record whole: with its own change another phone has sent the rest as it was. */
function isCollision(last: SentRequest, taken: SentRequest[], now: Fields): boolean {
  const before = last.before as Fields | undefined;
  const isOurs = (name: string) => taken.some(({ change }) => name in (setOf(change) ?? {}));
  return (
    recipeOf(last).sendWhole !== undefined &&
    before !== undefined &&
    Object.keys({ ...before, ...now }).some((name) => !isOurs(name) && !isEqual(now[name], before[name]))
  );
}

interface Verdict {
  /** To be sent once more: another phone, or an older request, has undone it. */
  undone?: { request: SentRequest; change: object };
  /** All that is to come of these requests has come. */
  isOver: boolean;
}

/**
 * Looks whether what was taken last still holds.
 *
 * @param asked when the answer was asked for
 */
export function judge(there: unknown, sent: SentRequest[], asked: number): Verdict {
  const taken = sent.filter(({ takenAt }) => takenAt !== undefined);
  const last = taken.at(-1);
  const since = between(last?.takenAt ?? asked, asked);
  if (!last || since < TWO_AT_ONCE || sent.some((request) => mayArriveAt(asked, request))) return { isOver: false };

  const isOver = since > OLD_NEWS;
  if (last.isRepeated || recipeOf(last).each) return { isOver };
  const others = setByOthers(there, sent);
  const now = allFields(there, sent);
  const wanted = allFields(layOver(there, taken, sent), sent);
  const undone = Object.keys({ ...now, ...wanted }).filter(
    (name) =>
      !isEqual(now[name], wanted[name]) &&
      !others.includes(name) &&
      (isLateTry(there, sent, name, asked) || (since < TOO_LATE && isCollision(last, taken, now))),
  );
  if (undone.length === 0) return { isOver };
  const sets = taken.filter((request) => request.function === last.function).map(({ change }) => setOf(change));
  const set = withNames(Object.assign({}, ...sets), (name) => undone.includes(name));
  return { undone: { request: last, change: setOf(last.change) ? { ...last.change, set } : last.change }, isOver };
}
