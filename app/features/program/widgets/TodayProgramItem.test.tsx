/*
 * Renders one program row inside a real store and compares what `stops()` returns with the texts
 * expected for it. Each case lays a few marks over an otherwise empty history entry, so the
 * wording depends on those marks and on the row's `time`.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { stops } from '../../../../test/stops';
import { noMarks } from '../../children/marks';
import type { HistoryEntry } from '../../children/records';
import type { ExerciseRecord } from '../exercises';
import { TodayProgramItem } from './TodayProgramItem';

jest.mock('expo-video', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const DAY = '2026-03-10';
const item = { id: 7, title: 'Peekaboo', title_es: '¿Dónde está?', category: 'Social' } as ExerciseRecord;

// A difficulty mark takes the place of the completed wording: `h: 1` together with `d: DAY` gives
// just "Too Difficult", while `d: DAY` alone gives "Completed, Just Right".
it.each<[marks: Partial<HistoryEntry>, time: 'past' | 'today', heard: string[]]>([
  [{}, 'today', ['Peekaboo']],
  [{ d: DAY }, 'today', ['Peekaboo, Completed, Just Right']],
  [{ a: 1 }, 'today', ['Peekaboo, Too Easy']],
  [{ h: 1, d: DAY }, 'today', ['Peekaboo, Too Difficult']],
  [{ d: DAY }, 'past', ['Peekaboo', 'Peekaboo']], // the second one is a checkbox
])('tells with its title how an activity went: %j', (marks, time, heard) => {
  const row = { item, time, tdate: DAY, minimized: false, entry: { ...noMarks(1, item.id), ...marks } };
  render(
    <Provider store={makeStore()}>
      <TodayProgramItem {...row} onPress={jest.fn()} onLongPress={jest.fn()} onTick={jest.fn()} />
    </Provider>,
  );
  expect(stops()).toEqual(heard);
});
