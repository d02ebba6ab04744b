import type { ClassChatMessage } from './chats';
import { chatRows, firstLimit, firstUnread, mergeMessages } from './messages';

const message = (id: number, utc_date_time = `2026-03-06 10:00:${id}`, deleted = 0) =>
  ({ id, utc_date_time, deleted, message: `text ${id}` }) as ClassChatMessage;

it.each([
  [0, 10],
  [3, 20],
  [10, 20],
  [11, 30],
  [15, 30],
  [30, 40],
])('with %d unread messages loads %d first', (unread, limit) => expect(firstLimit(unread)).toBe(limit));

it('takes the copy of the server, but keeps what was deleted here', () => {
  const known = [message(12), message(11, undefined, 1), message(10)];
  const loaded = [message(13), message(12, undefined, 1), message(11)];
  expect(mergeMessages(known, loaded).map(({ id, deleted }) => [id, deleted])).toEqual([
    [13, 0],
    [12, 1],
    [11, 1],
    [10, 0],
  ]);
});

it('marks the oldest unread message, and the oldest loaded one when there are more unread', () => {
  const loaded = [message(13), message(12), message(11)];
  expect([0, 2, 5].map((unread) => firstUnread(loaded, unread)?.id)).toEqual([undefined, 12, 11]);
});

it('puts days and the unread mark above their messages, by the days of UTC', () => {
  const messages = [
    message(13, '2026-03-07 09:00:00'),
    message(12, '2026-03-06 23:59:00'),
    message(11, '2026-03-06 02:00:00'),
  ];
  const keys = chatRows(messages, { id: 12, count: 2 }).map(({ key }) => key);
  expect(keys).toEqual(['13', '2026-03-07', '12', 'unread', '11', '2026-03-06']);
});
