/*
 * Expands short rows into shares of a child with another person. A row with an account's id
 * becomes an accepted share and takes the address from that account; a row with an address becomes
 * a waiting invitation without a user.
 */
import type { Access, Account, Flag, Share } from '../core/state';

/** Reports of milestones and activities, then access to milestones and growth, then the right to share */
type Rights = [Flag, Flag, 0 | 1 | 2, 0 | 1 | 2, Flag];

/** A number is the account that has accepted, a text the address of a waiting invitation. */
type Row = [kidId: number, senderId: number, person: number | string, level: Access['access_level'], rights: Rights];

/**
 * The sender is the child's owner in the table of children. Ids follow the place, 1 to 14, so a
 * row put in the middle renumbers the later ones.
 */
const ROWS: Row[] = [
  [111, 2, 3, 4, [0, 0, 0, 0, 0]],
  [112, 2, 3, 3, [0, 1, 0, 0, 0]],
  [113, 2, 3, 3, [1, 0, 1, 0, 0]],
  [114, 2, 3, 3, [0, 1, 2, 2, 0]],
  [115, 2, 3, 2, [1, 1, 1, 1, 1]],
  [151, 8, 9, 2, [1, 1, 2, 2, 0]],
  [151, 8, 10, 3, [1, 1, 1, 0, 1]],
  [151, 8, 'invited@example.test', 3, [0, 0, 2, 0, 0]],
  [153, 8, 11, 3, [1, 1, 1, 0, 0]],
  [153, 8, 'danny@example.test', 3, [0, 0, 2, 0, 0]],
  [123, 4, 'full@example.test', 3, [0, 0, 2, 0, 0]],
  [142, 6, 'profull@example.test', 2, [1, 1, 2, 2, 0]],
  [181, 14, 'invited@example.test', 2, [1, 1, 2, 2, 1]],
  [182, 14, 9, 2, [1, 1, 2, 2, 1]],
];

const ROLES: Record<number, string> = { 1: 'Other', 2: 'Grandmother', 3: 'Babysitter', 4: 'Other' };

/** Invited by address alone. */
const NAMELESS = 'invited@example.test';

const titled = (name: string) => `${name.charAt(0).toUpperCase()}${name.slice(1)}`;

export function seedShares(accounts: Account[], date: string): Share[] {
  return ROWS.map(([kidId, senderId, person, level, rights], at) => {
    // A text never equals a numeric id, so invitations find nobody. A number without an account
    // would also end as waiting, with the number itself as its address.
    const user = accounts.find(({ id }) => id === person);
    const email = user?.email ?? String(person);
    const [reportsMilestones, reportsActivities, milestones, vitals, sharing] = rights;
    return {
      id: at + 1,
      kidId,
      senderId,
      userId: user?.id ?? null,
      email,
      name: email === NAMELESS ? null : titled(email.split('@')[0] ?? ''),
      role: ROLES[level] ?? '',
      status: user ? 1 : 0,
      access: {
        access_level: level,
        access_reports_milestones: reportsMilestones,
        access_reports_activities: reportsActivities,
        access_content_milestones: milestones,
        access_content_vitals: vitals,
        access_sharing_kid: sharing,
      },
      changed: date,
    };
  });
}
