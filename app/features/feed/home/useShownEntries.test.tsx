import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { KidRecord } from '../../children/records';
import type { FeedEntry } from './feedRecords';
import { useShownEntries } from './useShownEntries';

const KID = { id: 1, access_level: 1, access_content_vitals: 2 } as KidRecord;
const TYPES = ['articles', 'health_stats', 'reminder', 'family_sharing', 'user_poll'];
const ENTRIES = TYPES.map((type) => ({ id: 7, type, day: 3, order: 1 }) as FeedEntry);

it.each<[string, object, Partial<KidRecord>, string[]]>([
  ['a new family', {}, {}, TYPES],
  ['reminders are set', { reminders: [{}] }, {}, ['articles', 'health_stats', 'family_sharing', 'user_poll']],
  ['the child is shared', { users: [{}, {}] }, {}, ['articles', 'health_stats', 'reminder', 'user_poll']],
  ['the poll is over', { polls: [] }, {}, ['articles', 'health_stats', 'reminder', 'family_sharing']],
  [
    'the owner has given no access to growth',
    {},
    { access_level: 3, access_content_vitals: 0 },
    ['articles', 'reminder', 'user_poll'],
  ],
])('shows what has a use when %s', (_, lists, access, shown) => {
  const { reminders, users, polls } = { reminders: [], users: [{}], polls: [{ id: 7 }], ...lists };
  const kid = { ...KID, ...access };
  const state = {
    kids: { kid, _wl_kids: { 1: kid } },
    reminders: { _wl_reminders: { 1: reminders } },
    sharedUsers: { _wl_shared_users: { 1: users } },
    user: { user: {}, userPollData: { data: polls } },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={createStore(() => state)}>{children}</Provider>
  );
  const { result } = renderHook(() => useShownEntries(ENTRIES, kid), { wrapper });
  expect(result.current.map(({ type }) => type)).toEqual(shown);
});
