import type { RootState } from '../core/store/types';
import { type JustSavedState, justSaved, justSavedReducer, withJustSaved } from './justSaved';

const MINUTE = 60_000;
const KID = 7;
const ANN = { id: KID, name: 'Ann', role: 'Mother' };
const named = (from: string, to: string) => ({ of: 'kids', id: KID, from: { name: from }, to: { name: to } }) as const;
const deleted = { of: 'kids', id: KID } as const;
const made = { of: 'kids', id: KID, to: ANN } as const;
const IDA = { ...ANN, name: 'Ida' };

it.each([
  ['shows what was there before', [named('Ann', 'Ida')], [ANN], [IDA]],
  ['shows what was there two changes ago', [named('Ann', 'Eva'), named('Eva', 'Ida')], [ANN], [IDA]],
  ['shows the one in between, taken back since', [named('Ida', 'Ann'), named('Ann', 'Ida')], [ANN], [IDA]],
  ['knows it already', [named('Ann', 'Ida')], [IDA], [IDA]],
  ['shows what somebody else has entered', [named('Eva', 'Ida')], [ANN], [ANN]],
  ['still has what was deleted', [deleted], [ANN], []],
  ['lacks what was made', [made], [], [ANN]],
  ['still has what was deleted after it was made', [made, deleted], [ANN], []],
])('an answer that %s', (_, changes, told, shown) => {
  jest.useFakeTimers();
  const state = changes.reduce<JustSavedState | undefined>(
    (before, change) => justSavedReducer(before, justSaved(change)),
    undefined,
  );
  const read = () => withJustSaved('kids', told, ({ id }) => id, { justSaved: state } as RootState);
  expect(read()).toEqual(shown);
  jest.advanceTimersByTime(MINUTE);
  expect(read()).toEqual(told); // by now it is no old news
});
