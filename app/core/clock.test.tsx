import { act, render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { useEachSecond, useMinute, useToday } from './clock';

let drawn = 0;

function Day() {
  drawn += 1;
  return <Text>{useToday()}</Text>;
}

const Minute = () => <Text>{new Date(useMinute()).getMinutes()}</Text>;
const Second = ({ runs }: { runs: boolean }) => <Text>{useEachSecond(() => new Date().getSeconds(), runs)}</Text>;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 57, 30) });
  drawn = 0;
});
afterEach(() => jest.useRealTimers());

it('draws the new minute at its start and the new day at midnight, and nothing else', () => {
  render(
    <>
      <Day />
      <Minute />
    </>,
  );
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText('58')).toBeTruthy();
  act(() => jest.advanceTimersByTime(60_000));
  expect(drawn).toBe(1);
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText('2026-03-11')).toBeTruthy();
  expect(drawn).toBe(2);
});

it('knows the new day when the app returns from the background', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<Day />);
  jest.setSystemTime(new Date(2026, 2, 12, 8, 0, 0));
  act(() => listen.mock.lastCall?.[1]('active'));
  expect(screen.getByText('2026-03-12')).toBeTruthy();
});

it('counts down by the second while it runs', () => {
  render(<Second runs />);
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText('32')).toBeTruthy();
  screen.rerender(<Second runs={false} />);
  expect(jest.getTimerCount()).toBe(0);
});
