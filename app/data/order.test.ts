import { inOrder, type Rank, reorder } from './order';

jest.useFakeTimers();

const begun: string[] = [];
const ends: Record<string, () => void> = {};

function load(name: string, rank: Rank | (() => Rank)) {
  const rankNow = typeof rank === 'function' ? rank : () => rank;
  return inOrder(rankNow, () => {
    begun.push(name);
    return new Promise<void>((resolve) => {
      ends[name] = resolve;
    });
  });
}

const end = async (...names: string[]) => {
  for (const name of names) ends[name]?.();
  await jest.advanceTimersByTimeAsync(0);
};

const begunSince = () => begun.splice(0).join(' ');

afterEach(async () => {
  await end(...Object.keys(ends));
  await jest.advanceTimersByTimeAsync(60_000);
  await end(...Object.keys(ends));
  begunSince();
});

it('lets go first what a press waits for, then pictures in sight, then the next screens', async () => {
  load('login', 'now');
  load('article', 'last');
  load('activities', 'next');
  load('portrait', 'shown');
  load('family', 'now');
  expect(begunSince()).toBe('login family');
  await end('login');
  expect(begunSince()).toBe('');
  await end('family');
  expect(begunSince()).toBe('portrait');
  await end('portrait');
  expect(begunSince()).toBe('activities');
});

it('begins the last ones a few at a time, and only when it has been quiet', async () => {
  load('press', 'now');
  for (const name of ['a', 'b', 'c', 'd']) load(name, 'last');
  await end('press');
  expect(begunSince()).toBe('press');
  await jest.advanceTimersByTimeAsync(300);
  expect(begunSince()).toBe('a b c');
  load('next press', 'now');
  await end('a', 'b');
  expect(begunSince()).toBe('next press');
  await end('next press');
  await jest.advanceTimersByTimeAsync(300);
  expect(begunSince()).toBe('d');
});

it('brings forward what comes into sight', async () => {
  load('press', 'now');
  let rank: Rank = 'last';
  load('picture', () => rank);
  load('content', 'next');
  rank = 'now';
  reorder();
  expect(begunSince()).toBe('press picture');
});

it('is not held up for long by a server that does not answer', async () => {
  load('hanging', 'now');
  load('content', 'next');
  await jest.advanceTimersByTimeAsync(7999);
  expect(begunSince()).toBe('hanging');
  await jest.advanceTimersByTimeAsync(1);
  expect(begunSince()).toBe('content');
});
