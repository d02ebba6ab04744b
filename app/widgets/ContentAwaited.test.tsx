/*
 * Draws ContentAwaited with a loader whose answer the test sets, then lets fake time pass so that
 * it asks again. After the last answer either the apology or the children must be on the screen,
 * never both.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { strings } from '../config/strings';
import type { ContentKind } from '../data/sync/contentKind';
import type { Loaded } from '../data/sync/loadKind';
import { ContentAwaited } from './ContentAwaited';
import { Text } from './texts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The value is read at each load, so a later change counts.
 */
let mockOutcome: Loaded = 'stored';
jest.mock('../data/sync/loadKind', () => ({ loadKind: () => async () => mockOutcome }));

const RETRY = 30_000;

// A second 'stored' in a row means that the content came and is still not drawn. A failure in
// between starts that count anew.
it.each<[string, Loaded[], boolean]>([
  ['goes on waiting while what has come is not drawn yet', ['stored'], false],
  ['says so when it comes, but still holds nothing', ['stored', 'stored'], true],
  ['says so when it cannot be had', ['failed'], true],
  ['waits again once it has come', ['failed', 'stored'], false],
])('%s', async (_, outcomes, isTold) => {
  jest.useFakeTimers();
  const state = { network: { isConnected: true }, language: { language: 'en' } };
  mockOutcome = outcomes[0] ?? mockOutcome;
  render(
    <Provider store={createStore(() => state, applyMiddleware(thunk))}>
      <ContentAwaited kind={{} as ContentKind}>
        <Text>On its way</Text>
      </ContentAwaited>
    </Provider>,
  );
  await act(async () => undefined);
  for (const next of outcomes.slice(1)) {
    mockOutcome = next;
    await act(() => jest.advanceTimersByTimeAsync(RETRY));
  }
  expect(screen.queryByText(strings('soryMessage')) !== null).toBe(isTold);
  expect(screen.queryByText('On its way') !== null).toBe(!isTold);
});
