/*
 * Builds the accounts that the sandbox starts with, by laying three layers over each other: a
 * blank account, the name and common values, and last the differences listed for that id. The hash
 * is computed on the first call and reused by later ones, while the account objects are built anew
 * each time.
 */
import { hashPassword } from '../core/secrets';
import type { Account } from '../core/state';
import { blankAccount } from '../model/accounts';

const PASSWORD = 'test1234';
const JOINED = '2024-03-01 10:00:00';
const ACCEPTED = 'Fri Mar 01 2024 10:05:00 GMT-0800';

/**
 * The position is the id, counted from 1. Add names at the end only: DIFFERENCES, the chat authors
 * and the seeded enrolments refer to accounts by number, such as 8 for Frank.
 */
const NAMES: [firstName: string, lastName: string, email: string][] = [
  ['Maria', 'Lopez', 'parent'],
  ['Ages', 'Miller', 'ages'],
  ['Grace', 'Guest', 'guest'],
  ['Tod', 'Walker', 'toddlers'],
  ['Olga', 'Older', 'older'],
  ['Erin', 'Early', 'early'],
  ['Emma', 'Empty', 'empty'],
  ['Frank', 'Family', 'family'],
  ['Carla', 'Giver', 'caregiver'],
  ['Henry', 'Helper', 'helper'],
  ['Anna', 'Adams', 'anna'],
  ['Ivan', 'Invited', 'invited'],
  ['Fiona', 'Full', 'full'],
  ['Paula', 'Pro', 'pro'],
  ['Peter', 'Profull', 'profull'],
  ['Esteban', 'Ruiz', 'es'],
  ['Mia', 'Member', 'member@code-org.test'],
  ['Sue', 'Single', 'member@sso-org.test'],
];

/** What tells an account from an ordinary one */
const DIFFERENCES: Record<number, Partial<Account>> = {
  1: {
    classesAttended: 3,
    bookmarkedArticles: [802, 850, 851],
    bookmarkedClasses: [
      { id: 13, date: '2024-05-02 10:00:00' },
      { id: 31, date: '2024-05-03 10:00:00' },
      { id: 91, date: '2024-05-04 10:00:00' },
    ],
  },
  4: { userTypes: [1, 2, 3, 4] },
  5: { classesAttended: 5 },
  7: { classesAttended: null, termsAccepted: null },
  14: { professional: { maxKids: 10 }, companyName: 'Little Steps Center' },
  15: { professional: { maxKids: 3 }, companyName: 'Full House Center' },
  16: { lang: 'es' },
  18: { password: null },
};

let passwordHash: string | undefined;

export function seedAccounts(): Account[] {
  // One hash for all: it is slow on purpose, and everybody knows the password.
  passwordHash ??= hashPassword(PASSWORD);
  // The differences must be spread last, so that the null password of account 18 and the null
  // termsAccepted of account 7 win. For an id without an entry the clone is undefined, which
  // spreads to nothing.
  return NAMES.map(([firstName, lastName, email], at) => ({
    ...blankAccount(at + 1, email.includes('@') ? email : `${email}@example.test`, JOINED),
    password: passwordHash ?? null,
    firstName,
    lastName,
    termsAccepted: ACCEPTED,
    ...structuredClone(DIFFERENCES[at + 1]), // accounts change, and begin anew
  }));
}
