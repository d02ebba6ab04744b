/*
 * Gathers the separate seeds into the one state the server starts from, all counted from the same
 * moment. Accounts come before shares, which look up their people there, and the last ids are read
 * from the finished records.
 */
import { dayText, HOUR, serverText } from '../core/dates';
import type { State } from '../core/state';
import { seedAccounts } from './accounts';
import { seedChats } from './chats';
import { seedGroups, seedHeldClasses, seedReviews } from './classes';
import { seedKids } from './kids';
import { seedShares } from './shares';
import { sources } from './sources';

/**
 * The 0 covers an empty list, where Math.max alone would give -Infinity.
 */
const lastId = (records: { id: number }[]) => Math.max(0, ...records.map(({ id }) => id));

/** The server's state as it begins; everything dated is counted from `planted`. */
export function plantState(planted: number): State {
  // An hour back, so that whatever changes after planting has a later date than the seed.
  const date = serverText(planted - HOUR);
  const accounts = seedAccounts();
  const kids = seedKids({ sources: sources(), today: dayText(planted), date });
  const shares = seedShares(accounts, date);
  const groups = seedGroups(planted);
  const { enrolments, positions } = seedHeldClasses(planted);
  const reviews = seedReviews(planted);
  const { chats, chatsRead } = seedChats(planted);
  // Classes with at least one group that has a real start; the set names a class once even if
  // several of its groups do. Each then gets its own change date below, as many seconds after
  // `date` as its id.
  const dated = new Set(groups.filter(({ starts }) => starts.some((start) => start !== null)).map((g) => g.classId));
  return {
    version: 1,
    planted,
    classDaysMoved: 0,
    publicToken: 1,
    lastDates: { kids: date, classes: serverText(planted) },
    lastIds: {
      accounts: lastId(accounts),
      kids: lastId(kids),
      shares: lastId(shares),
      vitals: lastId(kids.flatMap(({ vitals }) => vitals)),
      reminders: lastId(kids.flatMap(({ reminders }) => reminders)),
      enrolments: lastId(enrolments),
      reviews: lastId(reviews),
      chats: lastId(chats),
    },
    accounts,
    sessions: {},
    passwordResets: {},
    codes: {},
    devices: [],
    kids,
    shares,
    // The dates of classes belong to this seed, so a client that knows an older one must load them again.
    contentChanges: [...dated].map((id) => ({ kind: 'classes', id, date: serverText(planted - HOUR + id * 1000) })),
    counts: {},
    votes: [{ userId: 1, pollId: 2, optionId: 21 }],
    groups,
    enrolments,
    reviews,
    positions,
    chats,
    chatsRead,
    settings: {},
  };
}
