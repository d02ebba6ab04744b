/*
 * Turns the written chat texts into stored messages of one group, with dates counted back from the
 * midnight that began the seed's UTC day. Group and private talk are dated separately, then joined
 * and numbered in one run, and the read marks are worked out from that numbering.
 */
import { groupChat, privateChat } from '../content/chats';
import { instructors } from '../content/instructors';
import type { ChatContent, InstructorContent } from '../content/types';
import { DAY, fromUtcText, HOUR, MINUTE, utcText } from '../core/dates';
import type { ChatMessage, State } from '../core/state';

/**
 * Group ids are classId * 100 + n, so this is the third group of class 1, where accounts 1, 8 and
 * 9 hold places.
 */
const GROUP = 103;
const TAUGHT_BY = 2;
const teacher = instructors.find(({ id }) => id === TAUGHT_BY) as InstructorContent;

const AUTHORS: Record<ChatContent['from'], Pick<ChatMessage, 'userId' | 'teacherId' | 'firstName' | 'lastName'>> = {
  Maria: { userId: 1, teacherId: null, firstName: 'Maria', lastName: 'Lopez' },
  Frank: { userId: 8, teacherId: null, firstName: 'Frank', lastName: 'Family' },
  Carla: { userId: 9, teacherId: null, firstName: 'Carla', lastName: 'Giver' },
  instructor: { userId: 9002, teacherId: TAUGHT_BY, firstName: teacher.firstName, lastName: teacher.lastName },
};

/** What account 1 has not read yet; none of it is its own. */
const UNREAD = { class: 3, '1on1': 15 };

export function seedChats(planted: number): Pick<State, 'chats' | 'chatsRead'> {
  const midnight = fromUtcText(`${utcText(planted).slice(0, 10)} 00:00:00`);
  const groupTalk = groupChat.flatMap((messages, dayAt) =>
    messages.map((content, at) => {
      // The last day of the group talk is yesterday: with three days, dayAt 2 gives midnight minus
      // one day.
      const day = midnight - (groupChat.length - dayAt) * DAY;
      // The second day's last message comes a minute before midnight.
      const isLate = dayAt === 1 && at === messages.length - 1;
      return { ...content, kind: 'class' as const, date: day + (isLate ? DAY - MINUTE : 9 * HOUR + at * 50 * MINUTE) };
    }),
  );
  const privateTalk = privateChat.map((content, at) => ({
    ...content,
    kind: '1on1' as const,
    date: midnight - DAY + 8 * HOUR + at * 20 * MINUTE,
  }));
  const chats = [...groupTalk, ...privateTalk].map(
    ({ from, kind, message, date, deleted }, at): ChatMessage => ({
      id: at + 1,
      groupId: GROUP,
      kind,
      withUser: kind === '1on1' ? 1 : null,
      ...AUTHORS[from],
      message,
      date: utcText(date),
      deleted: deleted ? 1 : 0,
    }),
  );
  // The marks are message ids, which works because the group talk is numbered first. With 10 group
  // and 20 private messages they are 7 and 15, leaving ids 8 to 10 and 16 to 30 unread.
  return {
    chats,
    chatsRead: {
      [`1:${GROUP}:class`]: groupTalk.length - UNREAD.class,
      [`1:${GROUP}:1on1`]: chats.length - UNREAD['1on1'],
    },
  };
}
