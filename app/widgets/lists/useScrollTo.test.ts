import { createScrolling } from './useScrollTo';

/** A row of a phone that scrolls first and mounts afterwards what was drawn with the command. */
function phoneRow() {
  let end = 0;
  let at = 0;
  const moves = jest.fn();
  const scroll = (to: number) => {
    moves();
    const place = Math.min(to, end);
    if (place !== at) user(place);
  };
  const row = createScrolling('x', () => ({
    scrollTo: (to) => scroll((to as { x: number }).x),
    scrollToEnd: () => scroll(end),
  }));
  function user(to: number) {
    at = to;
    row.scrolled(to);
  }
  row.resized({ inView: 100, whole: 100 });
  return {
    row,
    moves,
    user,
    at: () => at,
    draw: (whole: number) => row.resized({ whole }),
    mount: (to: number) => (end = to),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each<[number | 'end', number]>([
  [400, 400],
  ['end', 500],
  [900, 500],
])('goes to %s as soon as it is mounted, and lets the user go on from there', (place, reached) => {
  const { row, moves, user, at, draw, mount } = phoneRow();
  row.goTo(place);
  draw(600);
  jest.advanceTimersByTime(30);
  expect([at(), row.isGoing()]).toEqual([0, true]);
  mount(500);
  jest.advanceTimersByTime(300);
  expect([at(), row.isGoing()]).toEqual([reached, false]);

  user(100);
  moves.mockClear();
  jest.runAllTimers();
  expect([at(), moves.mock.calls.length]).toEqual([100, 0]);
});

it('leaves a row to the finger that takes it on the way', () => {
  const { row, user, at, draw, mount } = phoneRow();
  row.goTo(400);
  draw(600);
  row.stop();
  user(200);
  mount(500);
  jest.runAllTimers();
  expect(at()).toBe(200);
});

it('stands at the end of what was drawn while its page was not in view', () => {
  const { row, at, draw, mount } = phoneRow();
  row.goTo('end');
  jest.runAllTimers();
  mount(500);
  draw(600);
  jest.runAllTimers();
  expect(at()).toBe(500);
});
