const { setInterval: repeat, clearTimeout: clear } = globalThis;

/** In milliseconds; so much passes at each look, about a thousand times a second. */
const STEP = 50;

interface Timer {
  due: number;
  every?: number;
  step: () => void;
}

const timers = new Map<unknown, Timer>();
let time = Date.now();
let asked = 0;

/** Nothing passes before an answer of the server has come: a busy machine must not make it late. */
function goOn() {
  if (asked > 0) return;
  const end = time + STEP;
  const due = [...timers].filter((timer) => timer[1].due <= end).sort((one, other) => one[1].due - other[1].due);
  for (const [key, timer] of due) {
    if (timers.get(key) !== timer) continue; // taken back by one before it
    time = Math.max(time, timer.due);
    if (timer.every === undefined) timers.delete(key);
    else timer.due = time + timer.every;
    timer.step();
  }
  time = end;
}

const start =
  (isRepeated: boolean) =>
  (step: (...values: unknown[]) => void, ms = 0, ...values: unknown[]) => {
    const key = { ref: () => key, unref: () => key, hasRef: () => true, refresh: () => key };
    timers.set(key, { due: time + ms, every: isRepeated ? Math.max(ms, 1) : undefined, step: () => step(...values) });
    return key;
  };

/** Lets time pass faster for all that follows in this file: what rests, hangs or is probed is soon over. */
export function hurry() {
  const stop = ((key: never) => timers.delete(key) || clear(key)) as typeof clearTimeout;
  Object.assign(globalThis, {
    setTimeout: start(false),
    setInterval: start(true),
    clearTimeout: stop,
    clearInterval: stop,
  });
  Date.now = () => time;
  repeat(goOn, 1);
}

/** Everybody sleeps for so long: what was due comes late, and once. */
export function sleep(ms: number) {
  time += ms;
}

/** A request to the server, whose answer takes no time. */
export async function ask(request: Promise<Response>): Promise<Response> {
  asked += 1;
  try {
    const answer = await request;
    const body = await answer.arrayBuffer();
    return new Response(body.byteLength > 0 ? body : null, answer);
  } finally {
    asked -= 1;
  }
}
