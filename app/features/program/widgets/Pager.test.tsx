import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Pager } from './Pager';

jest.mock('../../../widgets/useSoon', () => ({ useSoon: () => true }));

const WIDTH = 300;
const PAGES = ['Monday', 'Tuesday', 'Wednesday'].map((label) => ({ key: label, label, content: <View /> }));

function Week({ onMove }: { onMove: (position: number) => void }) {
  const [position, setPosition] = useState(0);
  const move = (to: number) => {
    setPosition(to);
    onMove(to);
  };
  return <Pager pages={PAGES} position={position} onMove={move} />;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// What phones tell of a row: where a finger begins and ends, and each place on the way.
it.each<[string, (string | number)[]]>([
  ['takes the row while it still moves', ['begin', 150, 'end', 250, 'begin', 298, 330, 'end', 450, 600]],
  ['has let go before the first day is there', ['begin', 150, 'end', 250, 'begin', 270, 'end', 299, 400, 600]],
])('turns two days where the second swipe %s', (_, events) => {
  const onMove = jest.fn();
  render(<Week onMove={onMove} />);
  const pager = screen.root;
  fireEvent(pager, 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  const row = screen.UNSAFE_getByType(ScrollView);
  const layout = { width: WIDTH, height: 100 };
  fireEvent(row, 'layout', { nativeEvent: { layout } });
  fireEvent(row, 'contentSizeChange', 3 * WIDTH, 100);
  act(() => jest.runAllTimers());
  const { scrollTo } = row.instance as { scrollTo: jest.Mock };
  scrollTo.mockClear();

  for (const event of events) {
    if (typeof event === 'number') fireEvent(row, 'scroll', { nativeEvent: { contentOffset: { x: event, y: 0 } } });
    else fireEvent(row, event === 'begin' ? 'scrollBeginDrag' : 'scrollEndDrag');
    act(() => jest.advanceTimersByTime(30));
  }
  act(() => jest.runAllTimers());
  expect(onMove.mock.calls).toEqual([[1], [2]]);
  expect(scrollTo).not.toHaveBeenCalled();
});
